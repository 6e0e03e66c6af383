import { day } from '../dates';
import { findCity } from './cities';
import { people } from './people';

/** The author, the title, its tags, the cities on the way, the days until it starts and how long. */
const table = `
200001 日本关西赏枫六日 温泉,美食 OSA,TYO 40 6
200001 欧洲三国经典十日 艺术,自由行 PAR,ZRH,ROM 65 10
200001 首尔购物四日 购物,美食 SEL 20 4
200001 北京亲子文化五日 亲子,博物馆 BJS 15 5
200001 伦敦巴黎双城八日 博物馆,音乐剧 LON,PAR 80 8
200001 西湖慢游三日 摄影,品茶 HGH 9 3
200001 澳洲东海岸九日 自然,自驾 SYD,MEL 95 9
200001 成都美食四日 美食,熊猫 CTU 12 4
200001 东京迪士尼五日 亲子,乐园 TYO 33 5
200001 新马海岛六日 海岛,亲子 SIN,KUL 28 6
200001 美西国家公园十一日 自驾,自然 LAX,SFO 120 11
200001 丽江大理慢生活六日 古镇,摄影 KMG,LJG 18 6
200002 马尔代夫蜜月七日 海岛,蜜月 MLE 45 7
200002 巴厘岛别墅六日 海岛,潜水 DPS 30 6
200002 普吉岛跳岛五日 海岛,浮潜 HKT 25 5
200002 三亚亲子酒店四日 亲子,海滩 SYX 10 4
200002 迪拜奢华六日 奢华,沙漠 DXB 50 6`
  .trim()
  .split('\n');

/** Of the kinds of places that a plan is about, 1 is a city. */
const CITY = 1;

/** Travel plans that advisers publish, the most read first. */
export const travelPlans = () =>
  table.map((line, index) => {
    const [UserCode = '', Title = '', Tags = '', codes = '', start, days] = line.split(' ');
    const cities = codes.split(',').map((code) => findCity(code)!);
    return {
      ID: `3f0c2a10-5b1e-4d6f-9a00-${String(index + 1).padStart(12, '0')}`,
      Title,
      Tags,
      UserCode,
      PersonName: people().find((one) => one.UserCode === UserCode)!.PersonName,
      StartDate: `${day(Number(start))}T00:00:00`,
      EndDate: `${day(Number(start) + Number(days) - 1)}T00:00:00`,
      CoverImagePath: `${cities[0]!.Code}.jpg`,
      ViewCount: 4200 - index * 173,
      TravelFormulaDestns: cities.map(({ Code, Name }) => ({
        DistrictName: Name,
        ImageFileName: `${Code}.jpg`,
      })),
      AreaLists: cities.map(({ Name }) => ({ ReferTypeID: CITY, DisplayName: Name })),
    };
  });
