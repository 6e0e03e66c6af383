/*
 * Checks how `productsMultiSearch` joins scores with products, sorts and filters them, and what it
 * asks the server, which a mock replaces.
 */
import { ProductInfo } from '@/net/services/ProductInfo';
import type { AirSummary } from '../flights';
import { productsMultiSearch } from './bundleOffers';

const at = (airportCode: string) => ({ airportCode });
const flight = (ArrivalInfo: object) => ({ Flight: { ArrivalInfo } });
const option = {
  Departure: at('CAN'),
  Arrival: at('LHR'),
  Segment: { SegmentCode: '', ClassAvail: [flight(at('IST')), flight(at('LHR'))] },
} as AirSummary;

test('offers come by their rules, each once; the last rule says why', async () => {
  const score = (ProductID: number, RecommendRuleID: number) => ({
    ProductID,
    RecommendRuleID,
    RecommendRuleName: `rule ${RecommendRuleID}`,
    EffectiveStart: '',
    EffectiveEnd: '',
  });
  const ask = jest.spyOn(ProductInfo, 'productsMultiSearch').mockResolvedValue({
    // One is recommended twice, one by a rule for other trips, and one isn't there.
    ProductScores: [score(1, 3), score(2, 4), score(3, 1), score(2, 1), score(4, 5), score(9, 1)],
    ProductForAlls: [1, 2, 3, 4].map((ID) => ({ ID, Name: `${ID}` }) as never),
  });
  const offers = await productsMultiSearch(option, new AbortController().signal);
  // Product 2 comes first under rule 4 and again under rule 1: it keeps its place before 3, and
  // the stable sort leaves it there. Rule 5 drops 4, and 9 has no product.
  expect(offers.map((one) => [one.ID, one.RecommendRuleName])).toEqual([
    [2, 'rule 1'],
    [3, 'rule 1'],
    [1, 'rule 3'],
  ]);
  // Of the flights to IST and LHR only the first ends in a change.
  expect(ask.mock.calls[0]![0].TrafficAir.Transfers).toEqual(['IST']);
});
