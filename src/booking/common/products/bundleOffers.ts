import { answerOf } from '@/net/answers';
import {
  ProductInfo,
  type PPSalesUnit,
  type ProductScore,
  type TravelProduct,
} from '@/net/services/ProductInfo';
import { amount, code, listOrNone, number, record, whole, word } from '@/net/shapes';
import type { AirSummary } from '../flights';
import { flightsOf } from '../flights/flightsOf';

/** A package of a product, as it was chosen for an order. */
export interface SelectedPackage extends PPSalesUnit {
  Qty: number;
  /** "2027-01-30" */
  TravelDate: string;
}

/** A travel product that goes well with a flight, and why. */
export interface BundleOffer extends TravelProduct, Omit<ProductScore, 'ProductID'> {
  /** The package that was chosen with it, once one is. */
  RecommendSelected: SelectedPackage | null;
}

/** One that goes into the order. */
export type ChosenOffer = BundleOffer & { RecommendSelected: SelectedPackage };

/** Rules beyond it recommend nothing that goes with flights. */
const LAST_RULE = 4;

const Products = listOrNone(
  whole(
    record({ ID: number, Code: code, Name: word, LowestPrice: amount, RecommendLevel: amount }),
  ),
);
const Scores = listOrNone(
  record({
    ProductID: number,
    RecommendRuleID: number,
    RecommendRuleName: word,
    EffectiveStart: word,
    EffectiveEnd: word,
  }),
);

/** What goes well with a flight, by the rules that recommend it; each product once. */
export async function productsMultiSearch(
  { Segment, ...way }: AirSummary,
  signal: AbortSignal,
): Promise<BundleOffer[]> {
  const changes = flightsOf({ Segment }).slice(0, -1);
  const request = {
    DestinationIataCode: way.Arrival.airportCode,
    TrafficAir: {
      Airlines: [way.MarketingAirline],
      Departures: [way.Departure.airportCode],
      Transfers: changes.map(({ ArrivalInfo }) => ArrivalInfo.airportCode),
      Arrivals: [way.Arrival.airportCode],
      DepartureDates: [way.DepartureDate],
    },
    TravelStartDate: way.DepartureDate,
    TravelEndDate: way.ArrivalDate,
  };
  const reply = await answerOf(() => ProductInfo.productsMultiSearch(request, signal));
  const products = new Map(Products(reply.ProductForAlls).map((one) => [one.ID, one]));
  const offers = new Map<number, BundleOffer>();
  // One that several rules recommend has its place by the first, and what it says by the last.
  for (const { ProductID, ...score } of Scores(reply.ProductScores)) {
    const product = products.get(ProductID) as TravelProduct | undefined;
    if (product) offers.set(ProductID, { ...product, ...score, RecommendSelected: null });
  }
  return [...offers.values()]
    .filter(({ RecommendRuleID }) => RecommendRuleID <= LAST_RULE)
    .sort((one, other) => one.RecommendRuleID - other.RecommendRuleID);
}
