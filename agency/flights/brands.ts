import { offices, type Office } from './prices';

const services = {
  CARRYON: '手提行李 8 公斤',
  BAGGAGE: '免费托运行李',
  MEALS: '免费餐食',
  SEATRES: '免费选座',
  MILEAGE: '累积里程',
  PRIORITY: '优先登机',
  LOUNGE: '贵宾休息室',
};

function brand(BrandName: string, count: number) {
  const included = Object.entries(services).slice(0, count);
  return {
    BrandName,
    BrandTexts: included.map(([, name]) => name).join(';'),
    BrandIcons: included.map(([code]) => code).join(';'),
  };
}

/** What airlines sell abroad: a booking class with what they include. */
export interface FareProduct {
  letter: string;
  office: Office;
  Brand: ReturnType<typeof brand>;
}

/** By cabin, the usual one first; others can be cheaper. */
const products: Record<string, [letter: string, name: string, services: number][]> = {
  Y: [
    ['M', '标准经济舱', 3],
    ['V', '特惠经济舱', 2],
    ['Y', '灵活经济舱', 5],
  ],
  P: [['W', '高端经济舱', 5]],
  C: [
    ['J', '灵活商务舱', 7],
    ['D', '特惠商务舱', 6],
  ],
  F: [
    ['F', '灵活头等舱', 7],
    ['A', '特惠头等舱', 7],
  ],
};

/** `isDirect`: the airline itself sells the usual one, too. */
export function productsIn(cabin: string, isDirect: boolean): FareProduct[] {
  const [usual, ...others] = (products[cabin] ?? products.Y!).map(([letter, name, count]) => ({
    letter,
    office: offices.counter,
    Brand: brand(name, count),
  }));
  return [usual!, ...(isDirect ? [{ ...usual!, office: offices.airline }] : []), ...others];
}
