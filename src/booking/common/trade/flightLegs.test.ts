/*
 * Checks how flight legs are numbered and named, what their fares come to, and what became of
 * single tickets. Every test builds orders with `flight`, passes them through `merged`, and hands
 * the whole list over together with one order or ticket, because leg numbers, refund fees and
 * fates depend on the other orders as well. In the merged list changes and refunds stand behind
 * what was booked, and orders with the same flights and origin are one, so the indexes used below
 * count merged orders, not the ones passed in.
 */
import { flightFares, flightLegs } from './flightLegs';
import { fateOf } from './ticketStates';
import { flight, merged } from './testOrders';

/**
 * Spread over a flight to make it a change or a refund; a test that needs another outcome
 * overrides StatusID.
 */
const change = { BusinessTypeID: 2, StatusID: 18 };
const refund = { BusinessTypeID: 4, StatusID: 20 };

test('changes and refunds have the number of their own flight, whatever was bought besides', () => {
  const orders = merged([
    { OrderType: 4, BusinessTypeID: 1, Intro: '航意险' },
    flight('P1', 'out', { 甲: 18 }),
    flight('P12', 'back', { 甲: 32 }),
    flight('P1.1', 'later', { 甲: 22 }, change),
    flight('P12.1', 'back', { 甲: 32 }, refund),
    flight('P7.1', 'out', { 乙: 22 }, change),
  ]);
  const legs = orders.flatMap((order) => flightLegs(orders, order));
  expect(legs.map(({ title }) => title?.leg)).toEqual([
    '第1段--原始单',
    '第2段--原始单',
    '第1段--换票单',
    '第2段--退票单',
    '第3段--换票单',
  ]);
});

test('the legs of one ticket count on, and a change has the number of its own leg', () => {
  // Each string is one leg: its first character is the city of departure, its second the city of
  // arrival.
  const ticket = (...ways: string[]) => ({
    Ticket: {
      Segments: ways.map((way) => {
        const [from, to] = way.split('').map((CityName) => ({ CityName }));
        return { DepartureCity: from, ArrivalCity: to, Flights: [{ FlightNumber: way }] };
      }),
    },
  });
  // P1 takes number 1 and the three legs of P2 take 2 to 4. The change P2.1 goes the way of P2's
  // third leg, so it is 4 again and not 5.
  const orders = merged([
    flight('P1', 'out', { 甲: 22 }, ticket('穗京')),
    flight('P2', 'out', { 甲: 32 }, ticket('京东', '东首', '首穗')),
    flight('P2.1', 'later', { 甲: 22 }, { ...change, ...ticket('首穗') }),
  ]);
  const legs = orders.flatMap((order) => flightLegs(orders, order));
  expect(legs.map(({ title }) => title!.leg.slice(0, 3))).toEqual([
    '第1段',
    '第2段',
    '第3段',
    '第4段',
    '第4段',
  ]);
});

test('a connection tells where and how long one waits; a flight without an arrival ends as it starts', () => {
  const airport = { AirportName: '武汉天河国际机场' };
  // Landing at 09:55 and leaving at 12:00 makes 2h5m. An arrival in the year 0001 counts as
  // unknown, and the departure stands in for it.
  const Flights = [
    { DepartureTime: '2027-03-01T08:00:00', ArrivalTime: '2027-03-01T09:55:00' },
    {
      DepartureTime: '2027-03-01T12:00:00',
      ArrivalTime: '0001-01-01T00:00:00',
      DepartureAirport: { ...airport, AirportCode: 'WUH' },
    },
  ];
  const orders = merged([flight('P1', 'out', { 甲: 22 }, { Ticket: { Segments: [{ Flights }] } })]);
  const [leg] = flightLegs(orders, orders[0]!);
  expect(leg!.title?.leg).toBe('第1段');
  expect(leg!.list[1]).toMatchObject({ ArrivalDate: '2027-03-01T12:00:00' });
  expect(leg!.list[1]!.IsTurn).toBe('经停  2h5m  中转地  武汉天河国际机场');
});

test('ticket and tax are those of all who travel, and add up to the price beside them', () => {
  const people = (...Types: string[]) =>
    Types.map((Type, ID) => ({ ID, Index: ID, Name: `${ID}`, Type, StatusID: 22 }));
  const Expenses = [
    { TicketPrice: 3000, Tax: 500, PassengerTypeCode: 'ADT' },
    { TicketPrice: 1500, Tax: 400, PassengerTypeCode: 'CHD' },
  ];
  const Ticket = { Segments: [{ Flights: [{ FlightNumber: '1' }] }], Expenses };
  // Two adults and a child: tickets are 3000 + 1500 + 3000 = 7500, taxes 500 + 400 + 500 = 1400,
  // together the 8900 of the order.
  const abroad = {
    OrderType: 9,
    TotalAmount: 8900,
    Ticket,
    Passengers: people('ADT', 'CHD', 'ADT'),
  };
  const orders = merged([flight('P1', 'out', {}, abroad)]);
  expect(flightFares(orders, orders[0]!)).toMatchObject([
    { Price: 8900, ExtraPrice: '票价:¥7500  税费:¥1400' },
  ]);

  // Both orders have the same flight and become one, so the price is 3500 twice and the tax 500
  // twice.
  const atHome = { ...flight('P1', 'out', { 甲: 22 }), TotalAmount: 3500, Ticket };
  const others = merged([atHome, { ...atHome, OrderID: 'P2' }]);
  expect(flightFares(others, others[0]!)).toMatchObject([
    { Price: 7000, ExtraPrice: '机建+燃油费:¥1000' },
  ]);
});

test('a refund costs what is kept of the tickets given back, each at the price of its traveller', () => {
  const Expenses = [
    { TicketPrice: 1000, Tax: 50, OtherFee: 10, PassengerTypeCode: 'ADT' },
    { TicketPrice: 500, Tax: 0, OtherFee: 10, PassengerTypeCode: 'CHD' },
  ];
  const priced = (order: ReturnType<typeof flight>) => ({
    ...order,
    Ticket: { ...order.Ticket, Expenses },
    Passengers: order.Passengers.map((one) => ({
      ...one,
      Type: one.Name === '乙' ? 'CHD' : 'ADT',
    })),
  });
  // 乙 has the child's ticket of 500 without tax. Of that 450 comes back, so 50 is kept; OtherFee
  // does not count towards the price of a ticket.
  const orders = merged([
    priced(flight('P1', 'out', { 甲: 22, 乙: 32 }, { TotalAmount: 1570 })),
    flight('P1.1', 'out', { 乙: 32 }, { ...refund, TotalAmount: -450 }),
  ]);
  expect(flightFares(orders, orders[0]!)).toMatchObject([{ Price: 1570 }]);
  expect(flightFares(orders, orders[1]!)).toMatchObject([{ ExtraPrice: '退票费', Price: 50 }]);

  // An amount of 0 must not be read as if the whole 1050 were kept: a refund that failed costs
  // nothing.
  const failed = { ...refund, StatusID: 49, TotalAmount: 0 };
  const others = merged([
    priced(flight('P1', 'out', { 甲: 22 })),
    flight('P1.1', 'out', { 甲: 22 }, failed),
  ]);
  expect(flightFares(others, others[1]!)).toMatchObject([{ Price: 0 }]);

  // Both refunds have the same flight and become one order at index 1. The failed attempt must not
  // hide the one that succeeded: 1050 - 950 = 100.
  const again = merged([
    priced(flight('P1', 'out', { 甲: 32 })),
    flight('P1.1', 'out', { 甲: 22 }, failed),
    flight('P1.2', 'out', { 甲: 32 }, { ...refund, TotalAmount: -950 }),
  ]);
  expect(flightFares(again, again[1]!)).toMatchObject([{ Price: 100 }]);
  expect(fateOf(again, again[0]!.Passengers[0]!)).toMatchObject({ state: '退款完成' });
});

test('a refund after a change that failed is about the ticket that was kept', () => {
  const priced = (order: ReturnType<typeof flight>, TicketPrice: number) => ({
    ...order,
    Ticket: { ...order.Ticket, Expenses: [{ TicketPrice, Tax: 50 }] },
  });
  // The failed change has a dearer ticket of 2050. Reckoning from that one would give 1100; the
  // ticket that was kept gives 1050 - 950 = 100.
  const orders = merged([
    priced(flight('P1', 'out', { 甲: 32 }), 1000),
    priced(flight('P1.1', 'later', { 甲: 0 }, { ...change, StatusID: 48 }), 2000),
    flight('P1.2', 'out', { 甲: 32 }, { ...refund, TotalAmount: -950 }),
  ]);
  expect(flightFares(orders, orders[2]!)).toMatchObject([{ Price: 100 }]);
});

test('whoever changes twice holds the newest ticket, also where somebody else had its flight first', () => {
  // P1.1 and P1.2.1 have the same flight and become one order, which stands before P1.2. So the
  // way of 甲 from P1 over P1.2 to P1.2.1 shows in the order numbers, not in the places in the
  // list.
  const orders = merged([
    flight('P1', 'out', { 甲: 18, 乙: 18 }),
    flight('P1.1', 'later', { 乙: 22 }, change),
    flight('P1.2', 'back', { 甲: 18 }, change),
    flight('P1.2.1', 'later', { 甲: 22 }, change),
  ]);
  const tickets = orders.flatMap(({ Passengers }) => Passengers);
  const held = tickets.filter((one) => !fateOf(orders, one)?.hasLeft);
  expect(held.map(({ OrderID }) => OrderID)).toEqual(['P1.1', 'P1.2.1']);
});

test('travellers of one flight pay by their own class', () => {
  const inClass = (OrderID: string, CabinLevel: string, TotalAmount: number) => {
    const order = flight(OrderID, 'out', { [OrderID === 'P1' ? '甲' : '乙']: 22 }, { TotalAmount });
    const [way] = order.Ticket.Segments;
    return { ...order, Ticket: { Segments: [{ Flights: [{ ...way!.Flights[0], CabinLevel }] }] } };
  };
  // The class plays no part in merging, so both orders become one and the fares have to tell them
  // apart again.
  const orders = merged([inClass('P1', 'Y', 800), inClass('P2', 'C', 2400)]);
  expect(orders).toHaveLength(1);
  expect(flightFares(orders, orders[0]!)).toMatchObject([
    { CabinName: '经济舱', Price: 800 },
    { CabinName: '商务舱', Price: 2400 },
  ]);
});

// Each pair holds the state of a change order and that of the ticket in it; the pairs become P1.1,
// P1.2 in turn.
test.each([
  ['nothing has happened', [], undefined],
  ['a change is under way', [[17, 0]], { state: '改签中', hasLeft: false }],
  ['it was changed', [[18, 22]], { state: '改签成功', hasLeft: true }],
  ['the change failed', [[48, 0]], { state: '改签失败', hasLeft: false }],
  ['the second change succeeded', [[48, 0], [18, 22]], { state: '改签成功', hasLeft: true }], // prettier-ignore
  ['the second change is under way', [[48, 0], [17, 0]], { state: '改签中', hasLeft: false }], // prettier-ignore
  ['it was changed after a change that was given up', [[14, 0], [18, 22]], { state: '改签成功', hasLeft: true }], // prettier-ignore
])('a ticket tells what became of it when %s, and only to its own traveller', (_, later, fate) => {
  // The attempts share one flight and so become one order, in which a fruitless attempt gives way
  // to a later one. 乙 is in none of them, so his ticket has no fate.
  const orders = merged([
    flight('P1', 'out', { 甲: 22, 乙: 22 }),
    ...later.map(([StatusID, ticket], place) =>
      flight(`P1.${place + 1}`, 'later', { 甲: ticket! }, { ...change, StatusID }),
    ),
  ]);
  const [first, second] = orders[0]!.Passengers;
  if (fate) expect(fateOf(orders, first!)).toMatchObject(fate);
  else expect(fateOf(orders, first!)).toBeUndefined();
  expect(fateOf(orders, second!)).toBeUndefined();
});
