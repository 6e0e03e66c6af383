import { day } from '../dates';
import { places } from '../posters/catalogue';
import { findCity, type City } from './cities';
import { people } from './people';

/**
 * The author, the title, its tags, the cities on the way, the days until it starts and how long; some
 * are still drafts.
 */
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
200001 东京赏樱五日 赏花,人文 TYO -20 5
200001 迪拜亲子六日 亲子,沙漠 DXB 75 6 草稿
200002 马尔代夫蜜月七日 海岛,蜜月 MLE 45 7
200002 巴厘岛别墅六日 海岛,潜水 DPS 30 6
200002 普吉岛跳岛五日 海岛,浮潜 HKT 25 5
200002 三亚亲子酒店四日 亲子,海滩 SYX 10 4
200002 迪拜奢华六日 奢华,沙漠 DXB 50 6`
  .trim()
  .split('\n');

/** The kinds of places that a plan or an article is about. */
export enum AreaType {
  city = 1,
  country = 2,
}

/** On the host of the plans' pictures. */
const pictureOf = ({ IATACode }: City) =>
  places.some(({ key }) => key === IATACode) ? `library/${IATACode}-1.jpg` : '';

/** Travel plans of advisers, the most read first. */
export const travelPlans = () =>
  table.map((line, index) => {
    const [UserCode = '', Title = '', Tags = '', codes = '', start, days, draft] = line.split(' ');
    const cities = codes.split(',').map((code) => findCity(code)!);
    return {
      ID: `3f0c2a10-5b1e-4d6f-9a00-${String(index + 1).padStart(12, '0')}`,
      Title,
      Tags,
      UserCode,
      PersonName: people().find((one) => one.UserCode === UserCode)!.PersonName,
      StartDate: `${day(Number(start))}T00:00:00`,
      EndDate: `${day(Number(start) + Number(days) - 1)}T00:00:00`,
      IsPublish: !draft,
      CoverImagePath: pictureOf(cities[0]!),
      ViewCount: 4200 - index * 173,
      TravelFormulaDestns: cities.map((city) => ({
        DistrictName: city.Name,
        ImageFileName: pictureOf(city),
      })),
      AreaLists: cities.map(({ Name }) => ({ ReferTypeID: AreaType.city, DisplayName: Name })),
    };
  });

/** Whether a journey can still be joined or made. */
export const isEffective = ({ EndDate }: { EndDate: string }) => EndDate.slice(0, 10) >= day(0);
