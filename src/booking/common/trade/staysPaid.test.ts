/*
 * Runs orders in the servers' shape through `readTrade` and `mergeTrade`, then compares the lines
 * that `staysPaid` makes of them.
 */
import { readTrade } from '@/net/services/Trade';
import { mergeTrade } from './mergedTrade';
import { staysPaid } from './staysPaid';

const train = (OrderID: string, TotalAmount: number, TicketPrice: number, BusinessTypeID = 1) => ({
  OrderID,
  OrderType: 3,
  BusinessTypeID,
  StatusID: 11,
  TotalAmount,
  EurailP2P: {
    Segments: [{ Trains: [{ TrainNumber: OrderID }] }],
    Expenses: [{ TicketPrice, PassengerQty: 2 }],
  },
});
const insurance = (StatusID: number) => ({
  OrderID: 'I1',
  OrderType: 4,
  BusinessTypeID: 1,
  StatusID,
});

// In the first case 1126 less 2 x 553 leaves ¥20. P1.1 has to stay out: with it 1726 would stand
// against tickets for 2306, and no fee would be named.
test.each([
  [
    'trains, one of which was changed',
    [train('P1', 1126, 553), train('P1.1', 600, 600, 2)],
    ['服务费 ¥20 不予退还'],
  ],
  ['insurance', [insurance(29)], ['保险不随票退还，如需退保请联系您的顾问']],
  ['insurance that was cancelled', [insurance(14)], []],
])('whoever gives tickets back reads what stays paid of %s', (_, Orders, lines) => {
  expect(staysPaid(mergeTrade(readTrade({ TradeID: 'T1', Orders })!))).toEqual(lines);
});
