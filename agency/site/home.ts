/*
 * Draws the home page of the website and the page of recommended products. Both use bestProducts,
 * which picks the travel products of the highest level and links them to their own pages, without
 * a booker.
 */
import { html } from 'hono/html';
import { travelProducts } from '../data/travelProducts';
import { demoSettings } from '../settings';
import { icon } from './icon';
import { page, rows } from './layout';
import { mostReadPlans } from './plans';

/**
 * Label, icon and path. The paths have no leading slash because the template adds it, and the
 * first six have to match the keys of the booking table.
 */
const entries = [
  ['机票', 'airplane-tilt', 'flights/index'],
  ['酒店', 'bed', 'hotels/index'],
  ['签证', 'identification-card', 'visa/visaindex'],
  ['保险', 'shield-check', 'insurance/index'],
  ['欧铁', 'train', 'eurail/index'],
  ['目的地', 'island', 'travelproducts'],
  ['游记', 'book-open', 'index/youji'],
  ['我的', 'user', 'index/member'],
] as const;

const BEST = 10;

/**
 * Only products at exactly this level are listed, in the order of the data.
 */
const bestProducts = (heading?: string) =>
  rows(
    travelProducts
      .filter(({ RecommendLevel }) => RecommendLevel === BEST)
      .map(({ Name, LowestPrice, Code }) => ({
        title: Name,
        note: '中文服务，全程无购物',
        price: `¥${LowestPrice}`,
        href: `/travelproducts/${Code}`,
      })),
    heading,
  );

export const bestPage = () =>
  page('爆款推荐', '客户最喜欢的产品和行程', [bestProducts('人气产品'), mostReadPlans()]);

/**
 * The settings are read on each call, unlike on the agreement pages, which take them at load.
 */
export const home = () => {
  const { operator, servicePhone } = demoSettings();
  return page(operator, '您的旅行，有专人照顾', [
    html`<nav class="card entries">
      ${entries.map(([name, sign, path]) => html`<a href="/${path}">${icon(sign)}${name}</a>`)}
    </nav>`,
    bestProducts('顾问推荐'),
    rows(
      [
        {
          title: `客服电话 ${servicePhone}`,
          note: '每天 8:00 至 22:00',
          href: `tel:${servicePhone}`,
          icon: 'phone',
        },
      ],
      '联系我们',
    ),
  ]);
};
