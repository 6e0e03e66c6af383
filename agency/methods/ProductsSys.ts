import { cityOfAirport } from '../data/cities';
import { insuranceRates } from '../data/insurance';
import { scoresOf, travelProducts } from '../data/travelProducts';
import { visas } from '../data/visas';
import { daysBetween } from '../dates';
import { date, list, optional, record, text } from '../fields';
import { service, type Methods } from '../method';
import { listedProduct } from './SiteGroup';

export const ProductsSys: Methods = {
  /** Whatever goes with a journey: insurance, visas for its country, things to do in its city. */
  MultiProductsSearch: service(
    {
      OfficeID: optional(text),
      TravelStartDate: date,
      TravelEndDate: date,
      DestinationIataCode: optional(text),
      ProductCategoryID: optional(text),
      TrafficAir: record({
        Departures: list(text),
        Arrivals: list(text),
        DepartureDates: list(date),
      }),
    },
    ({ TravelStartDate, TravelEndDate, DestinationIataCode, TrafficAir }, sandbox) => {
      const city = cityOfAirport(DestinationIataCode ?? TrafficAir.Arrivals.at(-1) ?? '');
      const offers = travelProducts.filter((one) => one.city === city?.IATACode);
      return {
        Insurances: insuranceRates(daysBetween(TravelStartDate, TravelEndDate)),
        Visas: visas.filter(({ Country }) => Country === city?.CountryCode),
        ProductScores: offers.flatMap(scoresOf).map((score) => ({
          ...score,
          EffectiveStart: TravelStartDate,
          EffectiveEnd: TravelEndDate,
        })),
        ProductForAlls: offers.map((one) => listedProduct(one, sandbox)),
      };
    },
  ),
};
