import type { AirSummary, Berth, PolicyBreach } from '@/booking/common/flights';
import type { CabinSelectProps } from '@/booking/common/screenProps';
import { FlightInfo } from '@/net/services/FlightInfo';
import { CAN, fare, LHR, option, segment } from '../dev/records';
import { IntlCabinChoiceStore } from './IntlCabinChoiceStore';
import { fetchTerms } from './requests';

jest.mock('@/net/Analytics', () => ({ analytics: jest.fn() }));
jest.mock('./requests');

const breach = (Id: string): PolicyBreach => ({ Id, SysKey: `Rule${Id}`, Value: '1', Text: Id });

const codes = { AgencyCode: 'CZA', AgencyRay: 'b', ABFareId: 'AB-2' };
const there = (Seats: string, more?: Partial<Berth>) =>
  option(
    [
      segment('CZ303', [CAN, 'T2', '2027-03-01 14:35:00'], [LHR, 'T4', '2027-03-01 20:05:00'], {
        Seats,
      }),
    ],
    '13h30m',
    [fare(1000, { Tax: 200, ...more })],
    codes,
  );
const back = (Seats: string) =>
  option(
    [
      segment('CZ304', [LHR, 'T4', '2027-03-06 22:05:00'], [CAN, 'T2', '2027-03-07 17:40:00'], {
        Seats,
      }),
    ],
    '11h35m',
    [fare(1000, { Tax: 200 })],
    codes,
  );

const storeOf = (journeys: AirSummary[][], agreed: PolicyBreach[][] = []) =>
  new IntlCabinChoiceStore({
    data: () => journeys.map((source, place) => ({ key: String(place), source })),
    param: { officeIds: [49], adultQty: 1, childQty: 1 } as CabinSelectProps['param'],
    selectedFlights: agreed.map((BreachPolicy) => ({
      ...there('A'),
      selectedCabin: fare(1, { BreachPolicy }),
    })),
  });

test('a journey shows its price with taxes and its fewest seats, and not at all without any', () => {
  const journeys = [
    [there('A'), back('2')],
    [there('A'), back('C')],
    [there('0'), back('A')],
    [there(''), back('3')],
  ];
  const rows = storeOf(journeys).getDataSource.map((row) => [row.fare.Price, row.fare.Seats]);
  expect(rows).toEqual([
    [1200, '2'],
    [1200, '3'],
  ]);
});

const office = (SalePrice: number, AgencyRay: string) => {
  const amounts = { SalePrice, Tax: 210, Total: SalePrice + 210 };
  return { Agency: 'CZA', AgencyRay, ...amounts, TicketDetails: [{ BasePrice: SalePrice }] };
};

test('an order takes the checked prices, the rules of the fare and what was agreed to be broken', async () => {
  const Pricings = [1080, 810].map((price, child) => ({
    PassengerType: child ? 'CHD' : 'ADT',
    MultiOffices: [office(1, 'a'), office(price, 'b')],
  }));
  const Result: object = { Status: 0, IntlSegments: [], Pricings };
  const verify = jest.spyOn(FlightInfo, 'verifyPrice').mockResolvedValue({ Result });
  jest.mocked(fetchTerms).mockResolvedValueOnce('不得退票').mockResolvedValueOnce(undefined);

  const journey = [there('A', { BreachPolicy: [breach('1')] }), back('A')];
  const store = storeOf([journey], [[breach('1'), breach('2')], []]);
  const check = () => store.verifyPrice(store.getDataSource[0]!, new AbortController().signal);
  const { selectedFlights } = await check();

  expect(verify.mock.calls[0]![0]).toMatchObject({ ABFareId: 'AB-2', AdultQty: 1, ChildQty: 1 });
  for (const { Pricings: lines, TotalPrice, selectedCabin, BerthList } of selectedFlights) {
    expect(lines!.map((one) => [one.PassengerType, one.Total])).toEqual([
      ['ADT', 1290],
      ['CHD', 1020],
    ]);
    expect([TotalPrice, selectedCabin!.Price, selectedCabin!.Rule]).toEqual([
      1290,
      1080,
      '不得退票',
    ]);
    expect(BerthList).toEqual([selectedCabin]);
  }
  const broken = selectedFlights.map((one) => one.selectedCabin?.BreachPolicy?.map(({ Id }) => Id));
  expect(broken).toEqual([['1', '2'], undefined]);

  const [again] = (await check()).selectedFlights;
  expect(again!.selectedCabin!.Rule).toBe('退改签条款以航空公司规定为准，详情请咨询旅行顾问');
});
