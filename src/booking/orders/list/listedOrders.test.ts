/*
 * Checks how raw server data becomes listed orders: broken entries are dropped or filled, trades
 * take the same form as advisers' orders, and a closed order loses what could be done with it.
 */
import { readTrades } from '@/net/services/Trade';
import { closed, listedOrderOf, readOrders } from './listedOrders';

it('orders show whatever they lack', () => {
  const broken = [
    null,
    {},
    { SOShortNr: 17, ProductSalesOrders: null, ServiceStaff: null },
    { SOShortNr: 'A1', ProductSalesOrders: [null, { PSOPassengers: [null, {}] }, 'x'] },
  ];
  // Of four entries only null falls out; the empty object stays with an empty number, and 17
  // becomes text.
  expect(readOrders(broken).map(({ SOShortNr }) => SOShortNr)).toEqual(['', '17', 'A1']);
  // Of the three products in A1 only the object is kept, and neither null nor the empty passenger
  // survives in it.
  expect(readOrders(broken)[2]!.ProductSalesOrders).toEqual([
    expect.objectContaining({ Intro: '', TotalAmount: 0, PSOPassengers: [] }),
  ]);
  // A trade has no order number of its own here, so its `TradeID` serves as both.
  expect(readTrades([null, { TradeID: 'T1' }]).map(listedOrderOf)).toEqual([
    expect.objectContaining({ SOShortNr: 'T1', TradeID: 'T1', ProductSalesOrders: [] }),
  ]);
  expect([readOrders(undefined), readTrades('x')]).toEqual([[], []]);
});

it('a booker’s order takes the form that advisers know, also once it is closed', () => {
  // The airline's code and the flight number are joined: CZ and 3101 give the `Carrier` CZ3101.
  const flight = { MarketingAirline: { Code: 'CZ' }, FlightNumber: '3101' };
  const [order] = readTrades([
    {
      TradeID: 'T1',
      IsPayable: true,
      IsAllowClose: true,
      Orders: [
        {
          OrderType: 8,
          Intro: '广州-北京',
          DepartureDate: '2027-03-04T08:00:00',
          StatusName: '待付款',
          Passengers: [{ Name: '张三' }],
          Ticket: { Segments: [{ Flights: [flight] }] },
        },
      ],
    },
  ]).map(listedOrderOf);
  const product = {
    ProductCategoryID: 8,
    Carrier: 'CZ3101',
    FirstDepartureDate: '2027-03-04T08:00:00',
    CustomerDocStatusCName: '待付款',
    PSOPassengers: [{ PassengerName: '张三' }],
  };
  expect(order!.ProductSalesOrders).toEqual([expect.objectContaining(product)]);
  // Closing sets the state, withdraws both permissions and renames the state in the product, whose
  // other values stay.
  expect(closed(order!, '已取消')).toMatchObject({
    StatusID: 14,
    IsAllowClose: false,
    IsPayable: false,
    ProductSalesOrders: [{ ...product, CustomerDocStatusCName: '已取消' }],
  });
});
