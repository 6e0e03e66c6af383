import { nationalities } from './nationalities';

/** By country: the kind of visa, its price, and the days it takes, holds and lets people stay. */
const table = `
JP 个人旅游签证（单次） 380 7 90 15
JP 三年多次旅游签证 780 10 1095 30
KR 个人旅游签证（单次） 420 6 90 30
TH 旅游签证 260 4 90 60
VN 电子签证 230 4 30 30
ID 落地签代办 300 3 30 30
IN 电子旅游签证 350 5 365 90
AU 访客签证（电子） 1180 20 365 90
NZ 访客签证 1280 20 365 90
US B1/B2 旅游商务签证 1560 15 3650 180
CA 访客签证 1150 25 3650 180
GB 标准访客签证 1380 15 180 180
FR 申根旅游签证 820 12 90 30
DE 申根旅游签证 820 12 90 30
IT 申根旅游签证 820 12 90 30
ES 申根旅游签证 820 12 90 30
CH 申根旅游签证 850 12 90 30
NL 申根旅游签证 820 12 90 30
RU 电子签证 480 5 60 16
AE 旅游签证 520 4 60 30`
  .trim()
  .split('\n');

const countryOf = (code: string) => nationalities.find(({ Code }) => Code === code)?.CName ?? '';

export const visas = table.map((row, index) => {
  // The name may hold blanks; the four numbers stand behind it.
  const [, Country = '', name = '', ...numbers] =
    /^(\S+) (.+) (\d+) (\d+) (\d+) (\d+)$/.exec(row) ?? [];
  const [price = 0, Needday = 0, Validday = 0, Stay = 0] = numbers.map(Number);
  return {
    // The visas of a country are one product, in several kinds.
    GoodCode: `V${Country}`,
    VisaTypeCode: `L${index + 1}`,
    VisaName: countryOf(Country) + name,
    Country,
    Cost: Math.round(price * 0.8),
    MinPrice: price,
    Needday,
    Validday,
    Stay,
    Premium: price,
  };
});
