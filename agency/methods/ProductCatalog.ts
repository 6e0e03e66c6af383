/*
 * Gives the prices of one travel product for the days between two dates, as salesDays works them
 * out.
 */
import { salesDays, travelProducts } from '../data/travelProducts';
import { date, oneOf, optional, text } from '../fields';
import { service, type Methods } from '../method';
import { refuse } from '../refusal';

export const ProductCatalog: Methods = {
  /** What a product costs day by day. */
  PPSalesUnitByCondition: service(
    {
      ProductCode: text,
      TravelStartDate: date,
      TravelEndDate: date,
      DepartureCityCode: optional(text),
      TicketPackageID: oneOf(1),
    },
    ({ ProductCode, TravelStartDate, TravelEndDate }) => {
      // The product is looked up by its Code, not by the number that SiteGroup uses. An unknown
      // code is refused as no longer on sale, before any day is priced.
      const product = travelProducts.find(({ Code }) => Code === ProductCode);
      return {
        SalesDayItems: salesDays(product ?? refuse('该产品已下架'), TravelStartDate, TravelEndDate),
      };
    },
  ),
};
