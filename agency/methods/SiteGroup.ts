/*
 * Shows the travel products in lists, in detail, with the packages of a day and as short offers.
 * All of it is derived from the same catalogue on each request, and nothing is written back. The
 * form that listedProduct gives a product, without its city and rules, is also used by the search
 * in ProductsSys, so a change to it shows in both places.
 */
import {
  findProduct,
  packagesOn,
  productDetail,
  travelProducts,
  type TravelProduct,
} from '../data/travelProducts';
import { day } from '../dates';
import { anything, date, ids, optional, text, whole } from '../fields';
import { rest, type Methods } from '../method';
import { page } from '../paging';
import type { Sandbox } from '../sandbox';

/** A product as lists show it, with its picture. */
export const listedProduct = (
  { city: _city, rules: _rules, ...product }: TravelProduct,
  { siteUrl }: Sandbox,
) => ({
  ...product,
  LogoFileName: `${siteUrl}/products/${product.ID}`,
});

/**
 * The higher level comes first: for levels 3 and 5 the difference is 2, which puts the 5 in front.
 * Equal levels give 0, so the later CreateDate decides, compared as text. It is used with
 * toSorted, which leaves the catalogue in its own order; the short offers below depend on that.
 */
const byRecommendation = (a: TravelProduct, b: TravelProduct) =>
  b.RecommendLevel - a.RecommendLevel || b.CreateDate.localeCompare(a.CreateDate);

/** Travel products: tickets, boat trips and tours. */
export const SiteGroup: Methods = {
  ProductByConditionGet: rest(
    { PageSize: whole, PageCount: whole, OrderBy: optional(text) },
    ({ PageSize, PageCount }, sandbox) => ({
      RowCount: travelProducts.length,
      ProductLists: page(travelProducts.toSorted(byRecommendation), PageSize, PageCount).map(
        (one) => listedProduct(one, sandbox),
      ),
    }),
  ),

  ProductByIDGet: rest({ ProductID: ids }, ({ ProductID }, { siteUrl }) => {
    // ProductID is turned into a number, since findProduct looks for one.
    const detail = productDetail(findProduct(Number(ProductID)));
    const picture = `<img src="${siteUrl}/products/${detail.ID}">`;
    // The picture is added to the end of the intro in a new object, so the intro does not grow
    // with repeated requests.
    return { ProductDetail: { ...detail, Intro: detail.Intro + picture } };
  }),

  /** The packages of one day. */
  ProductPricingByID: rest(
    { ProductID: ids, TravelStartDate: date, TravelEndDate: date, ProductCode: optional(text) },
    ({ ProductID, TravelStartDate }) => ({
      PPProductSales: packagesOn(findProduct(Number(ProductID)), TravelStartDate),
    }),
  ),

  /** Offers for a short time: three of the products at a lower price. */
  SecondKillByConditionGet: rest(
    { StartDate: date, OwnerTypeID: whole, OwnerCode: anything },
    () => {
      // The first three in the order of the catalogue, not by recommendation. All ids come from
      // the position, so the second offer has 101, 201 and 301, and moving products in the
      // catalogue changes which product an id means. The price is 70 percent of the lowest one,
      // rounded to a whole number: 999 becomes 699.
      const SecondKillLists = travelProducts.slice(0, 3).map((product, index) => ({
        ID: 100 + index,
        DisplayName: `限时抢购：${product.Name}`,
        StartDate: day(0),
        EndDate: day(2),
        SKDetails: [
          {
            ID: 200 + index,
            SKPID: 300 + index,
            ProductID: product.ID,
            SecondKillSalesPrice: Math.round(product.LowestPrice * 0.7),
          },
        ],
      }));
      return { RowCount: SecondKillLists.length, SecondKillLists };
    },
  ),
};
