import { chinaTime, day, dayOf, daysFrom } from '../dates';
import { refuse } from '../refusal';
import { findCity } from './cities';

/**
 * Things to do by city: the price for an adult, how much it is recommended, from 1 to 10, and by which
 * rules, if not by the first one.
 */
const table = `
CAN 珠江夜游船票 98 9
BJS 八达岭长城一日游 268 10
SHA 黄浦江游船套票 120 8
HGH 西湖摇橹船体验 150 7
SYX 蜈支洲岛往返船票 136 9
HKG 太平山顶缆车通票 108 9
TYO 富士山河口湖一日游 560 10
OSA 京都奈良一日游 490 9
SEL 南山塔与韩屋村半日游 330 8
BKK 大皇宫与水上市场一日游 280 9
SIN 夜间动物园门票 260 9
PAR 塞纳河游船晚餐 680 10
LON 泰晤士河观光船票 210 8
NYC 自由女神像船票 230 8
SYD 蓝山国家公园一日游 620 9
TYO 浅草和服体验 260 8 2,4
TYO 水族馆亲子套票 210 8 3
TYO 东京湾晚餐游船 520 7 4
TYO 温泉旅馆接送 300 5 5`
  .trim()
  .split('\n');

export const travelProducts = table.map((row, index) => {
  const [city = '', activity = '', price, level, rules = '1'] = row.split(' ');
  const ID = 9001 + index;
  return {
    ID,
    Code: `TP${ID}`,
    Name: `${findCity(city)?.Name ?? ''}${activity}`,
    city,
    LowestPrice: Number(price),
    RecommendLevel: Number(level),
    rules: rules.split(',').map(Number),
    CreateUserCode: index % 2 ? '200002' : '200001',
    CreateDate: day(-index * 9),
  };
});
export type TravelProduct = (typeof travelProducts)[number];

/** Why a product goes with a journey. The app leaves out those of the last rule. */
const rules = ['目的地热门', '当季推荐', '适合带孩子', '同行旅客常买', '门市代订'];

/** One for each rule that names it. */
export const scoresOf = ({ ID, rules: ids }: TravelProduct) =>
  ids.map((RecommendRuleID) => ({
    ProductID: ID,
    RecommendRuleID,
    RecommendRuleName: rules[RecommendRuleID - 1],
  }));

export const findProduct = (id: number) =>
  travelProducts.find(({ ID }) => ID === id) ?? refuse('该产品已下架');

/** Weekends cost more. */
const priceOn = (product: TravelProduct, date: string) =>
  [0, 6].includes(chinaTime(date).day())
    ? Math.round(product.LowestPrice * 1.2)
    : product.LowestPrice;

const LONGEST_DAYS = 366;

/** What the product costs day by day, from today at the earliest. */
export function salesDays(product: TravelProduct, from: string, to: string) {
  const [asked, today] = [dayOf(from), day(0)];
  const first = asked < today ? today : asked;
  const days = Math.min(daysFrom(first, to) + 1, LONGEST_DAYS);
  return Array.from({ length: Math.max(days, 0) }, (_, index) => dayOf(first, index)).map(
    (date) => ({
      TravelDate: `${date}T00:00:00`,
      SalesPrice: priceOn(product, date),
      StockQty: 20 + (Number(date.slice(-2)) % 10),
    }),
  );
}

const cancellation = '使用日期前 3 天（含）以上取消，免费退订；之后取消，不予退款。';

/** What can be bought for a day. The offer for early birds is over. */
export function packagesOn(product: TravelProduct, date: string) {
  const price = priceOn(product, date);
  const unit = (number: number, name: string, person: string, SalesPrice: number, terms = '') => ({
    Code: `${product.Code}-${number}`,
    DisplayName: name,
    PassengerTypeDisplayName: person,
    SalesPrice: Math.round(SalesPrice),
    PolicyInfo: terms,
  });
  return [
    {
      SaleEndDate: day(90),
      PPSalesUnits: [
        unit(1, '标准套餐', '成人', price, cancellation),
        unit(2, '标准套餐', '儿童', price * 0.6, cancellation),
        unit(3, '豪华套餐（含接送及午餐）', '成人', price * 1.8),
      ],
    },
    { SaleEndDate: day(-1), PPSalesUnits: [unit(4, '早鸟特惠', '成人', price * 0.5)] },
  ];
}

const listOf = (...lines: string[]) =>
  `<ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`;

/** Each text is HTML, as its editor wrote it. */
export const productDetail = (product: TravelProduct) => ({
  ID: product.ID,
  Code: product.Code,
  Name: product.Name,
  Intro: `<p><b>${product.Name}</b>，中文服务，全程无购物。适合首次到访的旅客。</p>`,
  BookingInfo: listOf('最晚提前 1 天预订', '下单后 2 小时内确认', '凭电子凭证入场'),
  ExpenseIntro: listOf('包含：门票或船票、中文讲解', '不含：个人消费、酒店接送（豪华套餐除外）'),
  JourneyIntro: '<p>09:00 集合出发<br/>12:00 自由午餐<br/>17:00 返回市区，行程结束</p>',
  CautionInfo: '<p>请携带有效证件，并提前 15 分钟到达集合地点。</p>',
  SecurityGuideInfo: '<p>请看管好随身物品，听从现场工作人员安排。</p>',
});
