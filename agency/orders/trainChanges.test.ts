/*
 * Buys train tickets at a test agency, then exchanges them or gives them back through the vendor's
 * calls, and checks the money and the state of the tickets. The tests start from `issued`, which
 * leaves an order with tickets in hand. They then move the clock with `later` or `untilBefore`,
 * because fees and refusals depend on the time left before departure. `change` takes two calls,
 * one to hold seats and one to confirm, while `giveBack` takes one.
 */
import { testAgency } from '../testing';
import type { TrainRecord } from '../trains/offers';
import { later, monthly } from './orderDesk';
import { on, people, trainDesk, withSeats } from './trainDesk';
import { OrderState } from './states';
import { Ticket } from './ticket';

const agency = testAgency();
const { issued, pay, read, trains } = trainDesk(agency);
afterEach(() => jest.restoreAllMocks());

type Placed = Awaited<ReturnType<typeof issued>>['order'];

/** Asks for a change and confirms it; answers what the vendor says. */
async function change(
  order: Placed,
  wanted: TrainRecord,
  date: string,
  who: number[],
  owed: number,
) {
  const OrderID = (await read(order)).Orders[0]!.OrderID;
  // The rest of the answer is kept apart from `Result`, so that a refusal can be handed back with
  // just its code and message.
  const { Result, ...answer } = await agency.rest('Train.ToChange', {
    order_id: `M${OrderID}`,
    merchant_order_id: OrderID,
    from_station_code: 'CAN',
    from_station_name: wanted.from_station,
    to_station_code: 'BJS',
    to_station_name: wanted.arrive_station,
    isChangeTo: '0',
    out_ticket_billno: `E${OrderID}`,
    change_train_no: wanted.train_code,
    change_from_time: `${date}T${wanted.from_time}`,
    change_to_time: `${date}T23:59:00`,
    seat_type: '3',
    change_seat_type: '3',
    callbackurl: 'https://example.com/Train/Applichange',
    ticketinfo: who.map((one) => ({
      user_name: people[one]!.PassengerName,
      user_ids: people[one]!.CertNr,
      old_ticket_no: `E${OrderID}`,
    })),
    ExpenseInfos: [
      {
        PassengerTypeCode: 'ADT',
        Qty: who.length,
        TicketPrice: owed / who.length,
        OtherFee: 0,
        TotalAmount: owed,
        CurrencyID: 4,
      },
    ],
  });
  const { ToChangeInfo, new_merchant_order_id } = Result as Record<string, { return_code: string }>;
  // A refusal by the vendor also comes with `Code: 0`, so only the return code tells whether there
  // are held seats to confirm.
  if (ToChangeInfo!.return_code !== '000') return answer;
  return agency.rest('Train.ConfirmChange', {
    order_id: `M${OrderID}`,
    new_merchant_order_id,
    callbackurl: 'https://example.com/Train/AppliComfigChange',
    ToChangeInfo,
    UseStatus: 1,
  });
}

const priceOf = ({ rz2 }: TrainRecord) => Number(rz2);

/** One that costs more or less than another, with seats for everybody. */
const priced = (all: TrainRecord[], than: TrainRecord, sign: number) =>
  all.find((one) => Number(one.rz2_num) > 7 && (priceOf(one) - priceOf(than)) * sign > 0)!;

it('has a dearer ticket paid before it is issued, and then gives the old price back', async () => {
  const { order, train } = await issued(on(20), 2);
  const wanted = priced(await trains(on(21)), train, 1);
  const before = (await read(order)).TotalAmount;
  expect(await change(order, wanted, on(21), [1], 0)).toMatchObject({
    Code: 0,
    Msg: expect.stringContaining('先支付'),
  });
  expect(await change(order, wanted, on(21), [1], priceOf(wanted))).toMatchObject({ Code: 0 });
  later(10);
  // The whole new price is due, not the difference, as the old ticket's price comes back only once
  // the new one is issued. With an old ticket at 800 and a new one at 900, 900 is due here, and
  // the total ends up 100 above what it was.
  expect(await read(order)).toMatchObject({ IsPayable: true, BalanceAmount: priceOf(wanted) });
  await pay(order);
  later(60);
  const difference = priceOf(wanted) - priceOf(train);
  expect(await read(order)).toMatchObject({
    TotalAmount: before + difference,
    ReceivedAmount: before + difference,
    Orders: [
      { Passengers: [{ StatusID: Ticket.holds }, { StatusID: Ticket.changed }] },
      {
        StatusID: OrderState.changed,
        TotalAmount: difference,
        Passengers: [{ Name: '乙', StatusID: Ticket.holds }],
      },
    ],
  });
});

it('pays the difference to a cheaper ticket back, but for the fee on it', async () => {
  const { order, train } = await issued(on(10), 1);
  const wanted = priced(await trains(on(9)), train, -1);
  const before = (await read(order)).TotalAmount;
  expect(await change(order, wanted, on(9), [0], 0)).toMatchObject({ Code: 0, Msg: '' });
  later(60);
  // Five per cent of the difference is kept as a fee: a ticket that is 100 cheaper brings back 95.
  const back = (priceOf(train) - priceOf(wanted)) * 0.95;
  expect((await read(order)).TotalAmount).toBeCloseTo(before - back);
  expect((await read(order)).BalanceAmount).toBe(0);
  // The passenger's ticket on the first order has been changed by now, so that order has none left
  // to change a second time.
  expect(await change(order, wanted, on(9), [0], 0)).toMatchObject({
    Msg: expect.stringMatching(/没有可以改签/),
  });
});

/** Goes to so many hours before a train leaves. */
const untilBefore = (hours: number, date: string, { from_time }: TrainRecord) =>
  later((Date.parse(`${date}T${from_time}+08:00`) - Date.now()) / 1000 - hours * 3600);

// The rows stand close to the limits: 47 and 49 hours on either side of 48, and half an hour just
// under 35 minutes. Minus one hour is an hour after departure. Without a message the change has to
// go through.
it.each([
  [47, 1, /48 小时内只能改签票面日期/],
  [47, 0, undefined],
  [49, 1, undefined],
  [0.5, 0, /不足 35 分钟/],
  [-1, 1, /已开出/],
])('%s hours before it leaves, a ticket for %s days later', async (hours, days, Msg) => {
  const { order, train } = await issued(on(10), 1);
  const date = on(10 + days);
  // Searching from the end gives the last train with seats, where `issued` took the first, so a
  // change on the same day gets another train as long as two have seats.
  const wanted = withSeats((await trains(date)).toReversed());
  // The amount must match exactly what the vendor works out, or the change is refused for its
  // price: all of a dearer ticket, nothing for one that costs the same or less.
  const price = priceOf(wanted) > priceOf(train) ? priceOf(wanted) : 0;
  untilBefore(hours, on(10), train);
  const answer = await change(order, wanted, date, [0], price);
  expect(answer).toMatchObject({ Code: 0, Msg: Msg ? expect.stringMatching(Msg) : '' });
});

async function giveBack(order: Placed, who: number[], kind: '1' | '3' = '1') {
  // This is the first booking's number for both kinds; the vendor finds the changed tickets from
  // it when the kind is '3'.
  const { OrderID } = (await read(order)).Orders[0]!;
  return agency.rest('Train.RefundTicketV2', {
    order_id: `M${OrderID}`,
    merchant_order_id: OrderID,
    comment: '火车票退款',
    refund_picture_url: null,
    refund_result_url: 'https://example.com/Train/RefundResult',
    refund_type: 'part',
    refund_order_type: kind,
    refundinfo: who.map((one) => ({
      bx: 'false',
      ticket_type: 0,
      id_type: 2,
      user_ids: people[one]!.CertNr,
      user_name: people[one]!.PassengerName,
    })),
  });
}

it.each([
  [361, 1],
  [359, 0.95],
  [47, 0.9],
  [23, 0.8],
])('%s hours before it leaves, so much of a ticket goes back: %s', async (hours, share) => {
  // Twenty days ahead leaves room to move forward to 361 hours, a little over fifteen days, before
  // departure.
  const { order, train } = await issued(on(20), 2);
  untilBefore(hours, on(20), train);
  expect(await giveBack(order, [1])).toMatchObject({ Code: 0, Result: { return_code: '000' } });
  const again = { Code: 0, Msg: '所选旅客没有可以退的车票', Result: { return_code: '101' } };
  // No time has passed since the first request, so a ticket counts as given back from the moment
  // the request is accepted, not when the refund is done.
  expect(await giveBack(order, [1])).toMatchObject(again);
  later(60);
  const [booked, refund] = (await read(order)).Orders;
  expect(booked!.Passengers.map(({ StatusID }) => StatusID)).toEqual([
    Ticket.holds,
    Ticket.refunded,
  ]);
  expect(refund).toMatchObject({ StatusID: OrderState.refunded, BusinessTypeID: 4 });
  // A refund is an order with a negative total. It is a share of the ticket price alone, without
  // the booking fee of 10: at 359 hours a ticket of 800 gives -760.
  expect(refund!.TotalAmount).toBeCloseTo(-priceOf(train) * share);
});

it('takes back what a ticket was changed to, for its own price', async () => {
  const { order, train } = await issued(on(20), 2, monthly);
  const wanted = priced(await trains(on(19)), train, -1);
  await change(order, wanted, on(19), [0], 0);
  later(60);
  expect(await giveBack(order, [0])).toMatchObject({ Result: { return_code: '101' } });
  expect(await giveBack(order, [0], '3')).toMatchObject({ Result: { return_code: '000' } });
  const [, changed, refund] = (await read(order)).Orders;
  expect(refund!.OrderID).toBe(`${changed!.OrderID}.1`);
  // The cheaper ticket's own price counts, not the first one's, and nothing is kept because
  // departure is still more than fifteen days off.
  expect(refund!.TotalAmount).toBe(-priceOf(wanted));
});
