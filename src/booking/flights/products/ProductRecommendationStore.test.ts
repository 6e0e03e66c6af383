/*
 * Runs the store against a mocked ProductInfo, so that both the requests it sends and the choice
 * it ends up with can be checked. Before each test the mocks get the same days and packages;
 * `opened` then builds a store, opens it and waits for the days and the packages of the first one.
 * Where a test needs another answer, it replaces the one for the next request after opening. Dates
 * count from today in China, as the store does itself.
 */
import type { BundleOffer } from '@/booking/common/products/bundleOffers';
import { daysLater, timeInChina } from '@/i18n/times';
import { ProductInfo } from '@/net/services/ProductInfo';
import { ProductRecommendationStore } from './ProductRecommendationStore';

const midnight = (days: number) => `${daysLater(timeInChina(), days)}T00:00:00`;
const [today, tomorrow, last] = [0, 1, 2].map(midnight) as [string, string, string];

/**
 * `ID` decides whether an earlier snapshot belongs to this product; `EffectiveEnd` cuts off the
 * days after it.
 */
const boat = { ID: 1, Code: 'TP1', EffectiveEnd: last, RecommendSelected: null } as BundleOffer;
const castle = { ...boat, ID: 2, Code: 'TP2' };

const sale = (TravelDate: string, SalesPrice: number) => ({ TravelDate, SalesPrice, StockQty: 9 });
const unit = (Code: string, SalesPrice: number) => ({
  Code,
  SalesPrice,
  DisplayName: Code,
  PassengerTypeDisplayName: '成人',
  PolicyInfo: '',
});

const askDays = jest.spyOn(ProductInfo, 'getPPSalesUnitByCondition');
const askPackages = jest.spyOn(ProductInfo, 'getProductPricingByID');

// Clearing forgets the recorded calls but keeps implementations, so the usual answers are set anew
// here.
beforeEach(() => {
  jest.clearAllMocks();
  // Unsorted, with tomorrow twice: 100 has to win over 120. The day at 80 is the cheapest but lies
  // after `EffectiveEnd`, so it has to go.
  const SalesDayItems = [
    sale(tomorrow, 120),
    sale(today, 90),
    sale(tomorrow, 100),
    sale(last, 100),
    sale(midnight(3), 80),
  ];
  askDays.mockResolvedValue({ SalesDayItems });
  askPackages.mockImplementation(async (asked) => {
    // The day asked for becomes part of the codes, which shows what request a package came from.
    const day = asked?.TravelStartDate;
    const PPSalesUnits = [unit(`deck ${day}`, 210), unit(`cabin ${day}`, 90)];
    // The first sale ended yesterday; its package at 10 would lead the list if ended sales
    // counted.
    const PPProductSales = [
      { SaleEndDate: midnight(-1), PPSalesUnits: [unit('over', 10)] },
      { SaleEndDate: last, PPSalesUnits },
    ];
    return { Result: { PPProductSales } } as never;
  });
});

/** As the page has it, once everything is there. */
async function opened(...given: ConstructorParameters<typeof ProductRecommendationStore>) {
  const store = new ProductRecommendationStore(...given);
  store.open();
  await settled();
  return store;
}
/**
 * A timer fires only after the queued promise callbacks have run, and the mocked answers need
 * nothing more.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));
const codes = (store: ProductRecommendationStore) => store.PPSalesUnits.map(({ Code }) => Code);

test('each day is offered at its lowest price while the product can be used; what is cheapest comes first', async () => {
  const store = await opened(boat);
  expect(store.salesDayItems).toEqual([sale(today, 90), sale(tomorrow, 100), sale(last, 100)]);
  const day = today.slice(0, 10);
  expect(codes(store)).toEqual([`cabin ${day}`, `deck ${day}`]);
  expect(store.selected).toMatchObject({ Code: `cabin ${day}`, Qty: 1, TravelDate: day });
});

test('nobody is offered a day before the product can be used', async () => {
  await opened({ ...boat, EffectiveStart: tomorrow });
  // The start goes out with the zone of China added to it.
  const TravelStartDate = `${tomorrow}+08:00`;
  expect(askDays).toHaveBeenCalledWith(
    expect.objectContaining({ TravelStartDate }),
    expect.anything(),
  );
});

test('the prices of the chosen day show, whichever answer comes last', async () => {
  const store = await opened(boat);
  const answer = askPackages.getMockImplementation()!;
  let answerLate = () => {};
  const late = new Promise<void>((resolve) => (answerLate = resolve));
  // Holds back the next answer only, so the one for `last` overtakes the one for `tomorrow`.
  askPackages.mockImplementationOnce((...asked) => late.then(() => answer(...asked)));
  store.getProductPricingByID(tomorrow);
  // Asking for another day clears the packages at once, and with them the choice.
  expect(store.selected).toBeNull();
  store.getProductPricingByID(last);
  await settled();
  answerLate();
  await settled();
  expect(store.selected?.TravelDate).toBe(last.slice(0, 10));
});

test('a product opens again as it was left, another one anew', async () => {
  const first = await opened(boat);
  // The second package is the dearer one, so it cannot be mistaken for the one checked by default.
  first.pick(first.PPSalesUnits[1]!, 3);
  jest.clearAllMocks();

  const again = await opened(boat, first.snapshot);
  again.pick(again.PPSalesUnits[1]!, 4);
  await settled();
  expect(again.selected).toMatchObject({ Code: first.selected!.Code, Qty: 4 });
  expect(askDays).not.toHaveBeenCalled();
  expect(askPackages).not.toHaveBeenCalled();

  await opened(castle, first.snapshot);
  expect(askDays).toHaveBeenCalledWith(
    expect.objectContaining({ ProductCode: 'TP2' }),
    expect.anything(),
  );
});

test('prices that do not load change no earlier choice; a day without packages takes it away', async () => {
  const RecommendSelected = { ...unit('deck', 210), Qty: 2, TravelDate: tomorrow };
  const store = await opened({ ...boat, RecommendSelected });
  askPackages.mockResolvedValueOnce(null);
  store.getProductPricingByID(tomorrow);
  await settled();
  // A failed request falls back to the very object the product brought along; an empty answer is
  // no failure and leaves nothing to select.
  expect(store.selected).toBe(RecommendSelected);

  askPackages.mockResolvedValueOnce({ Result: { PPProductSales: [] } } as never);
  store.getProductPricingByID(tomorrow);
  await settled();
  expect(store.selected).toBeNull();
});
