/*
 * Places train orders that should be turned down, that should fail later or that should succeed,
 * and checks what becomes of them. Orders are built by `seats` from a train on offer, with single
 * fields replaced to provoke a refusal, and are read again after the clock has moved on.
 */
import { testAgency } from '../testing';
import { later, monthly } from './orderDesk';
import { on, people, seats, trainDesk, withSeats } from './trainDesk';
import { OrderState } from './states';

const { place, read, trains } = trainDesk(testAgency());
afterEach(() => jest.restoreAllMocks());

const trainOf = ({ Orders }: Awaited<ReturnType<typeof read>>, place = 0) =>
  (Orders[place] as unknown as { EurailP2P: { Segments: { Trains: { Seat: string }[] }[] } })
    .EurailP2P.Segments[0]!.Trains[0]!;

it.each<[why: string, change: object, detail: object, Msg: RegExp]>([
  ['no fee', { TotalAmount: 1 }, {}, /不符/],
  ['the times of another day', {}, { DepartureDate: `${on(20)}T04:04` }, /开车，请重新查询/],
  ['another class at the price of this one', {}, { CabinClass: '一等座' }, /一等座现为/],
  ['a train that nobody knows', {}, { TrainNr: 'G9' }, /已停售/],
])('takes no order with %s', async (_why, change, detail, Msg) => {
  const date = on(20);
  // `detail` goes into the train's own entry, while `change` is spread last so that it replaces
  // the total already worked out.
  const order = { ...seats(withSeats(await trains(date)), date, 1, detail), ...change };
  expect(await place([order])).toMatchObject({ Code: -1, Msg: expect.stringMatching(Msg) });
});

it.each([
  ['two seats for three', 2, 3, OrderState.reservationFailed],
  ['two seats for two', 2, 2, OrderState.awaitingPayment],
  ['the last one, which somebody else gets', 1, 1, OrderState.reservationFailed],
])('%s', async (_why, left, count, StatusID) => {
  const order = seats(withSeats(await trains(on(20)), left), on(20), count);
  const placed = await place([order], { Passengers: people.slice(0, count) });
  // Placing succeeds even where seats are lacking; the failure shows only after this wait, and
  // then nothing is due.
  later(10);
  const BalanceAmount = StatusID === OrderState.reservationFailed ? 0 : order.TotalAmount;
  expect(await read(placed)).toMatchObject({ BalanceAmount, Orders: [{ StatusID }] });
});

it('seats people where they asked, or at least together', async () => {
  const train = withSeats(await trains(on(20)));
  const seated = async (Seat: string) => {
    const order = seats(train, on(20), 2, { Seat });
    const placed = await place([{ ...order, ...monthly }], { Passengers: people.slice(0, 2) });
    const asked = trainOf(await read(placed)).Seat;
    later(100);
    return [asked, trainOf(await read(placed)).Seat];
  };
  const [asked, given] = await seated('1F2C');
  expect([asked, given]).toEqual(['1F,2C', expect.stringMatching(/^\d\dF号,\d\dC号$/)]);
  // The `\1` demands the same digits for both seats: `07A号,07B号` fits, `07A号,08B号` does not.
  expect(await seated('')).toEqual(['', expect.stringMatching(/^(\d\d)A号,\1B号$/)]);
});
