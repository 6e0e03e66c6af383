/*
 * Checks the texts made of a travel policy and of an approval rule by comparing whole lines, in
 * Chinese and once in English. The language is shared by all tests here, so one that switches it
 * relies on the reset after each test.
 */
import { en_US, setLocale, zh_CN } from '@/i18n/locale';
import { approvalLines, policyTexts } from './policyTexts';

afterEach(() => setLocale(zh_CN));

it('tells every limit of a policy, 0 among them', () => {
  // An `ArriveTimeEnd` without a start gives no line, and of the two city limits only the first is
  // told: 600, not 500.
  const blocks = policyTexts({
    PolicyDomestic: {
      LatestBooking: 0,
      TimeLowTicket: 60,
      TicketDiscountUpperLimit: 8,
      HighestCabin: 'P',
      AgreementAirline: true,
      DepartureTimeStart: '08:00',
      DepartureTimeEnd: '12:00',
      ArriveTimeEnd: '14:00',
    },
    PolicyDomesticTrain: { ExpreeTrainClassLimit: 'rz2', BerthClassLimit: 'none' },
    PolicyHotel: {
      ConfigCityPriceLimits: [
        { Cities: [{ Name: '北京' }, { Name: '上海' }], Price: 600 },
        { Cities: [{ Name: '广州' }], Price: 500 },
      ],
      OtherCityPriceLimit: 400,
      StarLimit: 0,
    },
  });
  expect(blocks).toEqual([
    {
      title: '国内机票差旅政策',
      lines: [
        '最晚提前预订时间:0天',
        '航班价格前后60分钟内是最低',
        '机票价格在8折以内',
        '最高舱位限制:高端经济舱',
        '协议航空公司优先',
        '起飞时间 08:00-12:00内最低航班',
      ],
    },
    { title: '火车票差旅政策', lines: ['快车等座最高限制:二等座', '卧铺最高限制:不可乘坐卧铺'] },
    {
      title: '酒店差旅政策',
      lines: [
        '指定酒店价格限制:北京 上海 ,价格最高:600元/间/夜',
        '其他城市酒店价格最高限制:400元/间/夜',
        '酒店星级限制:不限星级',
      ],
    },
  ]);
});

it('leaves out what a policy does not limit', () => {
  expect(policyTexts(undefined)).toEqual([]);
  // `false` and `undefined` both mean no limit, and a train section without keys brings no title
  // either.
  const nothing = { AgreementAirline: false, HighestCabin: undefined };
  expect(policyTexts({ PolicyDomestic: nothing, PolicyDomesticTrain: {} })).toEqual([]);
  setLocale(en_US);
  // 'X' gets no cabin name of its own, so the fallback text takes its place.
  expect(policyTexts({ PolicyInternational: { HighestCabin: 'X' } })).toEqual([
    { title: 'Policy of international flight', lines: ['The higtest Class cabin limit:Unlimited'] },
  ]);
});

it('reads payment by the company under both of its names', () => {
  const line = ['公司现结需要审批 '];
  expect(approvalLines({ CompanyPayment: true, NoNeed: false })).toEqual(line);
  expect(approvalLines({ CompanyCashAccount: true })).toEqual(line);
});
