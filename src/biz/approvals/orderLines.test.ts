import type { Trade, TradeOrder } from '@/net/services/Trade';
import { orderLines, reasonsOf } from './orderLines';

const order = (traveller: string, TotalAmount: number, breach?: string, Intro = '广州-上海') =>
  ({
    OrderType: 8,
    Intro,
    DepartureDate: '2027-01-05T08:30:00',
    TotalAmount,
    TravelPurpose: '拜访客户',
    ContrContent: breach,
    ContrReason: breach && '客户改期',
    Policy: { IsContrPolicy: !!breach },
    Passengers: [{ Name: traveller }],
  }) as TradeOrder;

test('travellers on one flight are one line, with the price and the breaches of all', () => {
  const orders = [
    order('陈立群', 1230.1),
    order('高明', 1230.2, '未选最低价'),
    order('陈立群', 40, undefined, '保险'),
  ];
  const lines = orderLines(orders).map(({ order: first, TotalAmount, ...line }) => ({
    ...line,
    text: `${first.Intro} ${TotalAmount}`,
  }));
  expect(lines).toEqual([
    {
      text: '广州-上海 2460.3',
      travellers: ['陈立群', '高明'],
      breaksPolicy: true,
      breaches: ['未选最低价'],
    },
    { text: '保险 40', travellers: ['陈立群'], breaksPolicy: false, breaches: [] },
  ]);
  expect(reasonsOf({ Orders: orders } as Trade)).toEqual({
    purpose: '拜访客户',
    breaksPolicy: true,
    excuse: '客户改期',
  });
});
