/*
 * Checks how insurances and visas are fitted to a journey: which days and places count, how rows
 * become priced plans, how an earlier choice is recognised, and how ticks survive a change of
 * travellers. The journey and visa tests share three flights, from Guangzhou by Shanghai to Tokyo
 * and back.
 */
import { demoFlight } from '@/booking/common/dev/demoFlight';
import type { VisaSelection } from '@/booking/common/order/addOns';
import type { Passenger } from '@/booking/common/travellers/travellers';
import type { InsuranceProduct, VisaProduct } from '@/net/services/ProductInfo';
import {
  domesticSelection,
  insuredTravellers,
  isPlanOf,
  planSelection,
  plansOf,
  type InsurancePlan,
} from './insurance';
import { firstPlace, firstPlaceAbroad, travelDays } from './journey';
import { isVisaOf, visaSelection } from './visas';

const place = (cityCode: string, isDomestic = false) => ({
  cityCode,
  cityName: cityCode,
  isDomestic,
});
const [guangzhou, shanghai] = [place('CAN', true), place('SHA', true)];
const [hongKong, tokyo] = [place('HKG'), place('TYO')];
/**
 * Blank days are filtered out and there are no arrivals, so days and places have to come from the
 * flights.
 */
const application = { departureDates: ['', '', ''] };
const flights = [
  demoFlight(guangzhou, shanghai, '2027-03-01'),
  demoFlight(shanghai, tokyo, '2027-03-02'),
  demoFlight(tokyo, guangzhou, '2027-03-06'),
];

test("days and places are those of the search, or else of an application's flights", async () => {
  const searched = { departureDates: ['2027-02-01'], arrivals: [shanghai, hongKong, tokyo] };
  // A single searched day is both first and last; the flights' days in March are not mixed in.
  expect(travelDays(searched, flights)).toEqual(['2027-02-01', '2027-02-01']);
  expect(firstPlace(searched, flights)).toBe('SHA');
  // Shanghai comes first but is at home, so the next arrival counts.
  expect(await firstPlaceAbroad(searched, flights)).toBe('HKG');

  // Applications take flights one by one, not always in their order.
  expect(travelDays(application, flights.toReversed())).toEqual(['2027-03-01', '2027-03-06']);
  expect(firstPlace(application, flights)).toBe('SHA');
  // Without arrivals the city table decides, so it has to list Shanghai as at home, and Tokyo not.
  expect(await firstPlaceAbroad(application, flights)).toBe('TYO');
  expect(await firstPlaceAbroad(application, flights.slice(0, 1))).toBeUndefined();
});

test('the insurance at home is paid for each leg', () => {
  const insured = { days: ['2027-02-27', '2027-03-02'], travellers: 3 } as const;
  // Two legs at the settings' price of 20 make 40. The last two days of February and the first two
  // of March make 4.
  expect(domesticSelection(2, insured)).toMatchObject({
    AdultPrice: 40,
    ChildPrice: 40,
    VendorUnitPrice: 2.5,
    DayQty: 4,
    PassengersQty: 3,
  });
});

/**
 * The cost defaults to a tenth of the premium, so a child's premium of 0 also means a cost of 0,
 * which drops the plan.
 */
const row = (plan: string, InsuredType: string, Premium: number, Cost = Premium / 10) =>
  ({ ProductCode: '2101', PlanCode: plan, InsuredType, Premium, Cost }) as InsuranceProduct;

test('insurance abroad has a price for children, and its plan tells it from another at that price', () => {
  const plans = plansOf([
    row('D', 'IND', 200),
    row('D', 'CHD', 100),
    row('only adults', 'IND', 10),
    row('nothing for children', 'IND', 20),
    row('nothing for children', 'CHD', 0),
    row('A', 'CHD', 50),
    row('A', 'IND', 100),
    row('C', 'IND', 100),
    row('C', 'CHD', 60),
  ]);
  expect(plans.map((one) => [one.PlanCode, one.ChildPremium])).toEqual([
    ['A', 50],
    ['C', 60],
    ['D', 100],
  ]);
  const days = ['2027-03-01', '2027-03-01'] as const;
  // This is plan C. Plan A costs adults the same 100, so only the plan code tells them apart.
  const earlier = planSelection(plans[1]!, { days, travellers: 1 });
  expect(earlier).toMatchObject({ DayQty: 1, ChildPrice: 60, VendorUnitChildPrice: 6 });
  expect(plans.filter((one) => isPlanOf(one, earlier))).toEqual([plans[1]]);
  const dearer: InsurancePlan = { ...plans[1]!, Premium: 101 };
  expect(isPlanOf(dearer, earlier)).toBe(false);
});

test('a traveller keeps his ticks leg by leg; who has joined since has none', () => {
  const [first, second] = ['1', '2'].map((PersonCode) => ({ PersonCode }) as Passenger);
  // Only the first traveller was there, and only on leg 0. He stands second in the new list, which
  // shows that position doesn't matter.
  const before = [[{ ...first!, group: 0, checked: true }]];
  const legs = insuredTravellers([second!, first!], 2, before);
  expect(legs.map((leg) => leg.map(({ checked }) => checked))).toEqual([
    [false, true],
    [false, false],
  ]);
});

// One or two legs take the first landing, three take the last.
test.each([
  [1, '2027-03-01'],
  [2, '2027-03-01'],
  [3, '2027-03-06'],
])('with %i legs a visa is for the landing on %s', (legs, day) => {
  const visa = { GoodCode: 'VJP', VisaTypeCode: 'L1' } as VisaProduct;
  const { OutCertDate, PassengersQty } = visaSelection(visa, flights.slice(0, legs), 4);
  expect([OutCertDate.slice(0, 10), PassengersQty]).toEqual([day, 4]);
});

test('a visa of another kind is another one', () => {
  const earlier = { ProductCode: 'VJP', VisaType: 'L2' } as VisaSelection;
  const kinds = ['L1', 'L2'].map((VisaTypeCode) => ({ GoodCode: 'VJP', VisaTypeCode }));
  expect(kinds.map((kind) => isVisaOf(kind as VisaProduct, earlier))).toEqual([false, true]);
});
