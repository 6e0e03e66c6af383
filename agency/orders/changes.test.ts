/*
 * Tests what becomes of an order when its issued flight tickets are changed or given back. A test
 * places an order, lets time pass until the tickets are issued, sends its request to the agency's
 * services and reads the order again for states and amounts. The helpers below take these steps; a
 * refund first asks what a ticket is worth, since only that amount is accepted. Account balances
 * are compared with ones read earlier in the same test.
 */
import { connection } from '../flights/connection';
import { day } from '../dates';
import { air, flightOrder } from '../flights/demoFlights';
import { testAgency } from '../testing';
import { deposit, later, monthly, orderDesk, personal, ticketsWithChange } from './orderDesk';
import { insurance } from './demoProducts';
import { OrderState } from './states';
import { Ticket } from './ticket';

const agency = testAgency();
const { balance, pay, place, read } = orderDesk(agency);
afterEach(() => jest.restoreAllMocks());

/**
 * Tests pick travellers by their place here: 0 and 1 are adults, 2 is the child.
 */
const people = ['ADT', 'ADT', 'CHD'].map((PassengerTypeCode, index) => ({
  PassengerName: `旅客${index}`,
  PassengerTypeCode,
}));

type Placed = Awaited<ReturnType<typeof place>>;

/** With all its tickets. */
async function issued(products: object[], more?: object) {
  const order = await place(products, more);
  later(10);
  // Orders on monthly terms get their tickets without this step; those that travellers pay
  // themselves wait for it.
  if ((await read(order)).IsPayable) await pay(order);
  later(60);
  return order;
}

const askRefund = (TicketNumber: string, PassengerType: string) =>
  agency.service('ASAirTicket.TravelSky.IBEPlus.IBEPlusAirTicketRefundCompute', {
    IATANumber: null,
    OfficeID: 'CAN001',
    OTCityCode: null,
    TicketRefundDetail: {
      TicketDetail: { RefundFormNo: null, ETicketType: 8, TicketNumber, PassengerType },
      PrinterNumber: 19,
      CreditCard: null,
    },
  }) as Promise<{ Code: number; RefundFormDetail: { RefundInfo: { AirlineRefund: number } } }>;

/** Gives tickets of the order's first product back, or of another one, for these amounts. */
async function giveBack(
  order: Placed,
  amounts: [ticket: string, amount: number][],
  product?: Awaited<ReturnType<typeof read>>['Orders'][number],
) {
  // A ticket issued for a change belongs to the derived order, so its refund has to name that one
  // instead of the first.
  const { OrderID, TransferOrderFormulaID, TransferOrderFormulaNr } =
    product ?? (await read(order)).Orders[0]!;
  // Amounts and ticket numbers are built from the same pairs, which keeps both lists in the same
  // order. The type is sent as ADT even for a child's ticket, and that is accepted.
  return agency.service('Ormida.CreateRefundNoteByPSOShortNr', {
    RefundAmounts: amounts.map(([, TicketTotalAmount]) => ({
      PassengerTypeCode: 'ADT',
      TicketTotalAmount,
    })),
    TicketNrs: amounts.map(([ticket]) => ticket).join(),
    TradeID: order.SOShortNr,
    OrderID,
    TransferOrderFormulaID,
    TransferOrderFormulaNr,
    AutoFlowNr: '1302',
    FlowRouteNr: '1',
    CheckCustomerDocStatus: '13',
  });
}

it('gives back what the rules of the fare leave, once, and for the amount that was named', async () => {
  const flights = air([[0, 5]], [0, 1, 2], 1);
  const order = await issued([{ ...flights, ...monthly }], { Passengers: people });
  const tickets = (await read(order)).Orders[0]!.Passengers.map(({ TicketNr }) => TicketNr);
  const worth = async (place: number) =>
    (await askRefund(tickets[place]!, people[place]!.PassengerTypeCode)).RefundFormDetail.RefundInfo
      .AirlineRefund;
  // A tenth of the fare stays with the airline; a child flies for half of it.
  const [adult, child] = [1280 * 0.9 + 50, 640 * 0.9 + 50];
  // The amount is right, but nobody has asked for it yet, so it is refused. The same amount goes
  // through below, once it was named.
  expect(await giveBack(order, [[tickets[0]!, adult]])).toMatchObject({ Code: -1 });
  // For the adult that is 1152 of the fare and 50 of taxes, 1202 together; for the child 576 and
  // 50, so 626. Taxes come back whole.
  expect([await worth(0), await worth(2)]).toEqual([adult, child]);
  // The child's ticket was asked for by now, but with another answer than the adult's 1202.
  expect(await giveBack(order, [[tickets[2]!, adult]])).toMatchObject({ Code: -1 });

  const picked: [string, number][] = [
    [tickets[0]!, adult],
    [tickets[2]!, child],
  ];
  expect(await giveBack(order, picked)).toEqual({ Code: 0, Msg: '' });
  // The tickets are no longer held after the first request, so repeating it finds none to give
  // back.
  expect(await giveBack(order, picked)).toMatchObject({ Msg: '所选旅客没有可以退的客票' });
  const [original, refund] = (await read(order)).Orders;
  // A refund is an order of its own with a negative total, here -1828, and lists just the two
  // tickets given back.
  expect(refund).toMatchObject({
    OrderID: `${original!.OrderID}.1`,
    BusinessTypeID: 4,
    StatusID: OrderState.refunding,
    TotalAmount: -(adult + child),
    Passengers: [{ TicketNr: tickets[0] }, { TicketNr: tickets[2] }],
  });
  later(60);
  const done = (await read(order)).Orders;
  expect(done[1]).toMatchObject({
    StatusID: OrderState.refunded,
    Passengers: [{ StatusID: Ticket.refunded }, { StatusID: Ticket.refunded }],
  });
  // The second adult was not part of the refund and keeps a valid ticket.
  expect(done[0]!.Passengers.map(({ StatusID }) => StatusID)).toEqual([
    Ticket.refunded,
    Ticket.holds,
    Ticket.refunded,
  ]);
});

/** Gives back the ticket that somebody holds by now; answers what comes back for it. */
async function giveBackHeld(order: Placed) {
  // Changes are appended to the order, so a search from the end finds the ticket issued for a
  // change before older ones that are still held.
  const held = (await read(order)).Orders.findLast(
    ({ Passengers: [one] }) => one!.StatusID === Ticket.holds,
  )!;
  const { TicketNr } = held.Passengers[0]!;
  const { AirlineRefund } = (await askRefund(TicketNr, 'ADT')).RefundFormDetail.RefundInfo;
  await giveBack(order, [[TicketNr, AirlineRefund]], held);
  later(60);
  await read(order);
  return AirlineRefund;
}

/**
 * The sequence number has to be one more than the number of changes and refunds that the first
 * product order already has.
 */
const change = async (order: Placed, ChangeSeqNr: number, wanted: object) =>
  agency.rest('ABIS.SalesOrderUpdate', {
    Action: 0,
    OriginalSOShortNr: order.SOShortNr,
    OriginalPSOShortNr: (await read(order)).Orders[0]!.OrderID,
    ChangeSeqNr,
    ProductSalesOrders: [wanted],
  });

it('changes an issued ticket once', async () => {
  const order = await place([{ ...air([[0, 5]], [0]), ...monthly }]);
  const wanted = air([[0, 9]], [0]);
  // Nothing is issued yet, so there is no ticket to change, although the sequence number is right.
  expect(await change(order, 1, wanted)).toMatchObject({ Msg: '所选旅客没有可以改签的客票' });
  later(60);
  // The ticket is held now, but no change exists yet, so 2 is ahead of the expected 1.
  expect(await change(order, 2, wanted)).toMatchObject({
    Msg: '该订单已有新的改签，请刷新后重试',
  });
  expect(await change(order, 1, wanted)).toMatchObject({
    Code: 0,
    Result: { SOShortNr: order.SOShortNr },
  });
  const [original, changed] = (await read(order)).Orders;
  const PSOShortNr = original!.OrderID;
  expect(changed).toMatchObject({
    OrderID: `${PSOShortNr}.1`,
    BusinessTypeID: 2,
    StatusID: OrderState.changing,
  });
  expect(await agency.rest('ABIS.PSODerivativeSeqNrByPSOID', { PSOShortNr })).toMatchObject({
    Result: { SeqNr: 1 },
  });
  // This time 2 is the right number. The refusal comes from the ticket, which is no longer held
  // while its change is under way.
  expect(await change(order, 2, wanted)).toMatchObject({ Msg: '所选旅客没有可以改签的客票' });
});

it('costs the difference and a fee, which travellers who pay themselves owe first', async () => {
  const legs: [number, number][] = [
    [0, 5],
    [1, 7],
  ];
  const order = await issued([{ ...air(legs, [0]), ...personal }]);
  // Only the way out moves, from day 5 to day 6; the way back on day 7 is not mentioned and has to
  // survive.
  await change(order, 1, air([[0, 6]], [0]));
  later(10);
  const trade = await read(order);
  // The twentieth part of that way's fare; the flight back stays on the ticket.
  const cost = 1280 / 20;
  // The new flight costs as much as the old one, so the 64 are the fee alone.
  expect(trade).toMatchObject({ IsPayable: true, BalanceAmount: cost, TotalAmount: 2730 + cost });
  expect(trade.Orders[1]).toMatchObject({
    StatusID: OrderState.awaitingPayment,
    Intro: '广州-北京-广州',
    TotalAmount: cost,
  });
  // Time alone does not confirm a change that is still to be paid.
  later(60);
  expect((await read(order)).Orders[1]!.StatusID).toBe(OrderState.awaitingPayment);
  await pay(order);
  later(60);
  expect((await read(order)).Orders).toMatchObject([
    { Passengers: [{ StatusID: Ticket.changed }] },
    { StatusID: OrderState.changed, Passengers: [{ StatusID: Ticket.holds }] },
  ]);
});

it('changes no ticket into one for another way', async () => {
  const order = await issued([{ ...air([[0, 5]], [0]), ...monthly }]);
  // The wanted flight leads from Beijing to Guangzhou, the ticket the other way round, so no way
  // of the ticket matches it.
  expect(await change(order, 1, air([[1, 6]], [0]))).toMatchObject({
    Msg: '改签不能更换出发或到达城市',
  });
});

it('costs no more when the first of two tickets for one way has the price of both', async () => {
  const [first, second] = ticketsWithChange(20);
  const order = await issued([first, second]);
  const [, other] = connection(['CAN', 'WUH', 'BJS'], 21);
  const wanted = flightOrder([other!], [0]);
  const { Orders } = await read(order);
  // The change helper sends the number of the first product order; here the second ticket is the
  // one to change.
  await agency.rest('ABIS.SalesOrderUpdate', {
    Action: 0,
    OriginalSOShortNr: order.SOShortNr,
    OriginalPSOShortNr: Orders[1]!.OrderID,
    ChangeSeqNr: 1,
    ProductSalesOrders: [wanted],
  });
  // The second ticket is worth half of what stands on the first. If that were 2000 with a fare of
  // 1900, a new ticket for 1100 would cost 100 more and a fee of 48.
  const difference = wanted.TotalAmount - first.TotalAmount / 2;
  const fee = Math.round(first.TicketExpenses[0]!.TicketPrice / 2 / 20);
  // Difference and fee are rounded apart, as changeTickets does it; rounding their sum could be
  // off by one.
  expect((await read(order)).Orders[2]!.TotalAmount).toBe(Math.round(difference) + fee);
});

it('leaves people their tickets when a change or a refund fails', async () => {
  const [changed, returned] = [5, 2].map((line) => ({ ...air([[line, 5]], [0]), ...personal }));
  const first = await issued([changed!]);
  await change(first, 1, air([[5, 9]], [0]));
  later(10);
  // The change is paid before it fails, so the test also covers money that has to come back.
  await pay(first);
  const second = await issued([returned!]);
  const { TicketNr } = (await read(second)).Orders[0]!.Passengers[0]!;
  const { AirlineRefund } = (await askRefund(TicketNr, 'ADT')).RefundFormDetail.RefundInfo;
  await giveBack(second, [[TicketNr, AirlineRefund]]);
  later(60);
  for (const [order, StatusID, price] of [
    [first, OrderState.changeFailed, changed!.TotalAmount],
    [second, OrderState.refundFailed, returned!.TotalAmount],
  ] as const) {
    // Total and received amount are both back at the first price: neither the paid fee nor the
    // refund leaves a trace in them.
    expect(await read(order)).toMatchObject({
      TotalAmount: price,
      ReceivedAmount: price,
      Orders: [{ Passengers: [{ StatusID: Ticket.holds }] }, { StatusID }],
    });
  }
});

it('holds the seats of a change that nobody pays for half an hour', async () => {
  const order = await issued([{ ...air([[0, 5]], [0]), ...personal }]);
  await change(order, 1, air([[0, 9]], [0]));
  // A little more than the half hour, which is 1800 seconds.
  later(1900);
  // The unpaid cost is no longer owed, and the old ticket is valid as before.
  expect(await read(order)).toMatchObject({
    BalanceAmount: 0,
    Orders: [{ Passengers: [{ StatusID: Ticket.holds }] }, { StatusID: OrderState.changeFailed }],
  });
});

it('charges a change to the account that was chosen for it, which also has it back', async () => {
  const order = await issued([{ ...air([[0, 5]], [0]), ...monthly }]);
  const [account, quota] = (await balance('C5001')) as [number, number];
  const cost = 1280 / 20;
  await change(order, 1, { ...air([[0, 9]], [0]), ...deposit });
  // The deposit pays at once, before the change is confirmed, and the monthly quota is not
  // touched.
  expect(await balance('C5001')).toEqual([account - cost, quota]);
  later(60);
  expect(await read(order)).toMatchObject({ IsPayable: false, BalanceAmount: 0 });
  const refund = await giveBackHeld(order);
  // The refund is split by who paid: the account has its 64 back, the quota gets the rest. Of 1202
  // that would be 1138.
  expect(await balance('C5001')).toEqual([account, quota + refund - cost]);
});

it('lets people pay for a change themselves, although their company has paid for the ticket', async () => {
  const order = await issued([{ ...air([[0, 5]], [0]), ...monthly }]);
  const before = await balance('C5001');
  const cost = 1280 / 20;
  await change(order, 1, { ...air([[0, 9]], [0]), ...personal });
  later(10);
  // The order shows the traveller's way of paying while the change is owed. The company's 1330
  // already count as received.
  expect(await read(order)).toMatchObject({
    IsPayable: true,
    PaymentMethodID: 1,
    BalanceAmount: cost,
    ReceivedAmount: 1330,
    TotalAmount: 1330 + cost,
  });
  await pay(order);
  later(60);
  // Once the change is paid, the order shows the company's way of paying again.
  expect(await read(order)).toMatchObject({
    IsPayable: false,
    PaymentMethodID: 5,
    BalanceAmount: 0,
    ReceivedAmount: 1330 + cost,
    Orders: [{}, { StatusID: OrderState.changed }],
  });
  expect(await balance('C5001')).toEqual(before);
  // What the traveller has paid for the change goes back to the traveller.
  const [, quota] = before as [number, number];
  const refund = await giveBackHeld(order);
  expect((await balance('C5001'))[1]).toBe(quota + refund - cost);
});

it('gives nobody money for a coupon, whichever ticket it was used for', async () => {
  const SalesOrderAdvanceCashCoupon = { CashCouponNr: '5520000001', CashCouponAmount: 30 };
  const flights = { ...air([[0, 5]], [0, 1]), ...personal, SalesOrderAdvanceCashCoupon };
  const order = await issued([flights], { Passengers: people });
  const { Passengers } = (await read(order)).Orders[0]!;
  const worth = await Promise.all(
    Passengers.map(async ({ TicketNr }) => (await askRefund(TicketNr, 'ADT')).RefundFormDetail),
  );
  const full = 1280 * 0.9 + 50;
  // The coupon of 30 is taken off the first ticket alone, which leaves 1172 and 1202. Taken off
  // both, it would cost the travellers 60.
  expect(worth.map((one) => one.RefundInfo.AirlineRefund)).toEqual([full - 30, full]);
});

it('insures the days on which somebody still travels', async () => {
  // One traveller flies on day 5, the other on day 7, each with a product order of his own, so
  // that either can be changed alone.
  const flights = [5, 7].map((days, who) => ({ ...air([[0, days]], [who]), ...monthly }));
  const InsuranceExpenses = [{ UnitPrice: 90, Qty: 2, TotalAmount: 180 }];
  const products = [...flights, { ...insurance(5, 7, 2), InsuranceExpenses }];
  const order = await issued(products, { Passengers: people.slice(0, 2) });
  const insured = async () => {
    const { Insure } = (await read(order)).Orders.find((one) => one.Insure)!;
    return [Insure!.EffectiveStart, Insure!.EffectiveEnd].map((time) => time.slice(0, 10));
  };
  expect(await insured()).toEqual([day(5), day(7)]);
  await change(order, 1, air([[0, 6]], [0]));
  later(60);
  // The first traveller now leaves on day 6, and nobody travels on day 5 any more.
  expect(await insured()).toEqual([day(6), day(7)]);
  // This gives back the changed ticket, as it is the last one held; only the flight on day 7
  // remains.
  await giveBackHeld(order);
  expect(await insured()).toEqual([day(7), day(7)]);
});
