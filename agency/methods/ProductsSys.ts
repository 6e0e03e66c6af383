import { cityOfAirport, type City } from '../data/cities';
import { insuranceRates } from '../data/insurance';
import { scoresOf, travelProducts } from '../data/travelProducts';
import { visas } from '../data/visas';
import { dayOf, daysBetween } from '../dates';
import { date, list, optional, record, text } from '../fields';
import { airlinesFrom } from '../flights/airlines';
import { homeOf } from '../flights/network';
import { service, type Methods } from '../method';
import { listedProduct } from './SiteGroup';

/** Airlines sell what there is to do in their own country themselves. */
const isAtHomeIn = (airline: string, city: City) => airlinesFrom(homeOf(city)).includes(airline);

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
        Airlines: optional(list(text)),
        Transfers: optional(list(text)),
        Departures: list(text),
        Arrivals: list(text),
        DepartureDates: list(date),
      }),
    },
    ({ TravelStartDate, TravelEndDate, DestinationIataCode, TrafficAir }, sandbox) => {
      const city = cityOfAirport(DestinationIataCode ?? TrafficAir.Arrivals.at(-1) ?? '');
      const isOffered = !TrafficAir.Airlines?.some((code) => city && isAtHomeIn(code, city));
      const offers = travelProducts.filter((one) => isOffered && one.city === city?.IATACode);
      return {
        Insurances: insuranceRates(daysBetween(TravelStartDate, TravelEndDate)),
        Visas: visas.filter(({ Country }) => Country === city?.CountryCode),
        ProductScores: offers.flatMap(scoresOf).map((score) => ({
          ...score,
          // Once he is there, for as long as most people stay.
          EffectiveStart: dayOf(TravelEndDate),
          EffectiveEnd: dayOf(TravelEndDate, 14),
        })),
        ProductForAlls: offers.map((one) => listedProduct(one, sandbox)),
      };
    },
  ),
};
