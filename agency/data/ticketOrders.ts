/*
 * Turns a text table, one group journey to a row, into order records. The start stays a number of
 * days from today, while the first day of sale becomes a date on each call, counted back from the
 * current day.
 */
import { day } from '../dates';

/** Journeys that the agency has put together for groups: how far off, how long, the price, what is left. */
const journeys = `
三亚亲子五日 10 5 3980 6 CZ 南方航空
关西古寺温泉六日 12 6 7680 2 MU 东方航空
欧洲三国经典十日 65 10 15800 14 CA 中国国航
桂林漓江三日 25 3 1680 9 ZH 深圳航空
马尔代夫水屋六日 30 6 16800 4 CZ 南方航空
普吉岛半自助五日 18 5 4280 11 CZ 南方航空
巴厘岛蜜月六日 40 6 7980 8 MU 东方航空
厦门鼓浪屿四日 15 4 2180 16 MF 厦门航空
东京富士山五日 22 5 6980 7 NH 全日空
北海道冰雪六日 48 6 9980 5 NH 全日空
首尔美食四日 16 4 3580 12 KE 大韩航空
北京胡同亲子五日 20 5 3280 10 CA 中国国航
杭州西湖乌镇三日 14 3 1580 18 MU 东方航空
成都熊猫基地四日 17 4 2680 13 CA 中国国航
昆明大理丽江六日 28 6 3980 9 MU 东方航空
香格里拉雪山五日 33 5 4280 6 MU 东方航空
拉萨林芝八日 45 8 8980 3 CA 中国国航
敦煌莫高窟五日 36 5 4980 8 HU 海南航空
哈尔滨冰雪大世界四日 42 4 3380 15 CZ 南方航空
新加坡亲子五日 24 5 5980 9 SQ 新加坡航空
吉隆坡马六甲五日 26 5 4380 14 MH 马来西亚航空
迪拜沙漠六日 50 6 9580 7 EK 阿联酋航空
埃及尼罗河九日 60 9 13800 10 EK 阿联酋航空
土耳其热气球九日 58 9 12800 12 TK 土耳其航空
巴黎深度七日 55 7 13980 6 CZ 南方航空
意大利古城八日 62 8 14800 8 CA 中国国航
英伦田园八日 68 8 16800 5 CZ 南方航空
瑞士火车七日 52 7 19800 4 LX 瑞士航空
冰岛极光八日 70 8 26800 2 SK 北欧航空
悉尼蓝山七日 47 7 15800 9 CZ 南方航空
美西自驾十日 72 10 21800 6 CZ 南方航空`
  .trim()
  .split('\n');

export const ticketOrders = () =>
  journeys.map((row, index) => {
    // Blanks part the fields, so a title cannot hold one. The id follows from the row's place,
    // T800123 for the first and T800124 for the second, and films name journeys by these ids: a
    // new row belongs at the end.
    const [title = '', starts, days, price, left, airline = '', Provider = ''] = row.split(' ');
    return {
      id: `T${800123 + index}`,
      title,
      starts: Number(starts),
      days: Number(days),
      price: Number(price),
      left: Number(left),
      airline,
      Provider,
      SaleDateStart: day(-5 - index),
    };
  });
