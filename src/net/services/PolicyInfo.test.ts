/*
 * Checks how the rules of a travel policy become lines of text, and how stars, seats and cabins
 * get their names. One table runs shared sections through `getPolicyDetail` for each kind of
 * booking; the tests after it cover the name lookups and the switch to English. The language is
 * shared state, so it is put back after each test.
 */
import { en_US, setLocale, zh_CN } from '@/i18n/locale';
import { CabinInfo } from './CabinInfo';
import { PolicyInfo, type PolicyKind, type PolicySection } from './PolicyInfo';

afterEach(() => setLocale(zh_CN));

/**
 * Sets every flight rule, so a missing line points at its rule. `OnlyDirectFlight` gives a line
 * for kind 1 alone.
 */
const flights: PolicySection = {
  HighestCabin: 'Y',
  TicketDiscountUpperLimit: 8,
  DepartureTimeStart: '08:00',
  DepartureTimeEnd: '12:00',
  ArriveTimeStart: '10:00',
  ArriveTimeEnd: '14:00',
  LatestBooking: 3,
  AgreementAirline: true,
  TimeLowTicket: 60,
  DepartureTime: '09:00',
  ArriveTime: '11:00',
  OnlyDirectFlight: true,
};
const flightLines = [
  '最高舱位限制经济舱',
  '机票价格在8折以内',
  '起飞时间 08:00-12:00 内最低航班',
  '抵达时间 10:00-14:00 内最低航班',
  '最晚提前预订时间3天',
  '协议航空公司优先',
  '航班价格前后60分钟内是最低价',
  '起飞时间 09:00 内最低航班',
  '抵达时间 11:00 内最低航班',
];
const none = ['无差旅政策'];
const cities = (price: number, ...names: string[]) => ({
  Cities: names.map((Name) => ({ Name })),
  Price: price,
});
/**
 * `AgreementAirline` gives the line about hotels here, and the entry for 300 yuan must not show
 * up.
 */
const hotels: PolicySection = {
  ConfigCityPriceLimits: [cities(600, '北京', '上海'), cities(300, '东莞')],
  OtherCityPriceLimit: 400,
  AgreementAirline: true,
  StarLimit: 4,
};
const trains = { ExpreeTrainClassLimit: 'rz2', BerthClassLimit: 'none', OtherClassLimit: 'yz' };

// The kind is a plain number, so that 4, which `PolicyKind` rules out, can be tried too.
it.each<[string, number, PolicySection | undefined, string[]]>([
  ['all rules of domestic flights', 0, flights, flightLines],
  ['those of international ones', 1, flights, [...flightLines, '仅限直飞']],
  [
    'hotels, of whose named cities only the first entry counts',
    2,
    hotels,
    [
      '指定酒店价格限制:北京 上海,价格最高:600元/间/夜',
      '其他城市价格限制:400元/间/夜',
      '协议酒店优先',
      '酒店星级限制:四星级',
    ],
  ],
  [
    'trains',
    3,
    trains,
    ['快车等座最高限制:二等座', '卧铺最高限制:不可乘坐卧铺', '普通/其他等座最高限制:硬座'],
  ],
  ['half a window and limits of 0', 0, { DepartureTimeStart: '08:00', LatestBooking: 0 }, none],
  ['any number of stars', 2, { StarLimit: 0, ConfigCityPriceLimits: [] }, none],
  ['no section', 3, undefined, none],
  ['an unknown kind', 4, flights, none],
  ['a cabin without a name', 1, { HighestCabin: 'W' }, ['最高舱位限制W']],
  ['stars and cities without a name', 2, { StarLimit: 7 }, ['酒店星级限制:7']],
  ['a seat without a name', 3, { BerthClassLimit: 'xx' }, ['卧铺最高限制:xx']],
])('describes %s', (_, kind, section, lines) => {
  expect(PolicyInfo.getPolicyDetail(kind as PolicyKind, section)).toEqual(lines);
});

it('names stars and seats, also those that limit nothing', () => {
  // 7 has no name, which is why the policy line above falls back to the code itself.
  expect([0, '5', 7].map(PolicyInfo.hotelMapping)).toEqual(['不限星级', '五星级', undefined]);
  expect(['swz', 'SWZ'].map(PolicyInfo.trainMapping)).toEqual(['商务座', undefined]);
});

it('speaks the current language, in a new list each time', () => {
  const list = CabinInfo.getCabinList();
  // Changes only this array: the list fetched next must not contain `ALL`.
  list.push({ value: 'ALL', label: '全部舱位' });
  setLocale(en_US);
  expect(CabinInfo.getCabinList().map(({ value }) => value)).toEqual(['Y', 'P', 'C', 'F']);
  expect(CabinInfo.getCabinName('C')).toBe('Business');
  expect(PolicyInfo.getPolicyDetail(0, {})).toEqual(['NO Policy']);
  const everything = [0, 1, 2, 3].flatMap((kind) =>
    PolicyInfo.getPolicyDetail(kind as PolicyKind, { ...flights, ...hotels, ...trains }),
  );
  // 9 domestic, 10 international, 4 hotel and 3 train lines. A line whose whole text is missing in
  // English would be filtered out and lower this count.
  expect(everything).toHaveLength(26);
  // A missing text that is joined to others inside a line would show up as this word.
  expect(everything.join()).not.toContain('undefined');
});
