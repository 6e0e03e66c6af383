import { spokenDay } from '../dates';

/** What travellers to a city have to know now, the latest first; "A" stands for what is urgent. */
const situations = () => [
  {
    cityCode: 'LON',
    Category: 'A',
    Info_Content: `伦敦地铁${spokenDay(undefined, 19)}起罢工三天，往返机场请预留时间`,
  },
  {
    cityCode: 'BKK',
    Category: 'A',
    Info_Content: '曼谷连日暴雨，部分道路积水，前往机场请提前三小时出发',
  },
  { cityCode: 'BKK', Category: 'A', Info_Content: '泰国入境卡须在抵达前三天内网上填写' },
];

export const situationsIn = (city: string, categories: string[]) =>
  situations().filter((one) => one.cityCode === city && categories.includes(one.Category));
