/*
 * Serves the conditions of carriage and the battery rules under the addresses of the older mobile
 * website. The page name is taken from the address, rulesOf turns it into a title and paragraphs,
 * and the bare layout frames them below a bar whose link leads to a closing page.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { airlineName } from '../flights/airlines';
import type { Env } from '../gateways/serve';
import { refuse } from '../refusal';
import { layout } from './layout';

/** By the names that the pages give them. */
const airlines: Record<string, string> = {
  HNA: 'HU',
  EasternAirlines: 'MU',
  ChinaSouthern: 'CZ',
  AirChina: 'CA',
};

const batteries = [
  '锂电池只能随身携带，不能放入托运行李。',
  '额定能量不超过 100Wh 的充电宝可以带上飞机；100Wh 至 160Wh 的须经航空公司同意，每人最多两个；超过 160Wh 的不能携带。',
  '没有标明额定能量的充电宝不能带上飞机。',
  '飞行途中请勿使用充电宝，并始终关闭它的电源。',
];

/**
 * The airlines share these two texts, so an edit here changes the pages of all four.
 */
const conditions = {
  Domestic: [
    '请在起飞前 45 分钟以前办妥乘机手续，并出示订票时使用的证件。',
    '经济舱旅客可以免费托运 20 公斤行李，每件不超过 50 公斤；随身行李一件，不超过 5 公斤。',
    '已满 2 周岁、未满 12 周岁的儿童按成人普通票价的一半购票；未满 2 周岁的婴儿不占座位。',
    '航班延误或取消时，可以免费改期或全额退票。',
  ],
  International: [
    '请在起飞前 60 分钟以前办妥乘机手续。护照有效期应在六个月以上，并备妥目的地和中转地的签证。',
    '经济舱旅客可以免费托运两件行李，每件不超过 23 公斤；随身行李一件，不超过 5 公斤。',
    '请按客票上的顺序使用各航段，第一段未使用的，其余航段将被取消。',
    '承运人对旅客伤亡和行李损失的责任以国际航空运输公约为限。',
  ],
};

/** The title and the text of a page, by its name. */
function rulesOf(name: string): [title: string, text: string[]] {
  // This name has no trip at its end, so it has to be handled before the pattern.
  if (name === 'batteryRule') return ['锂电池乘机须知', batteries];
  // "EasternAirlinesInternational" splits into "EasternAirlines" and "International". A name that
  // does not match leaves both parts empty, and the next line refuses it.
  const [, airline = '', trip = ''] = /^(\w+?)(Domestic|International)$/.exec(name) ?? [];
  const code = Object.hasOwn(airlines, airline) ? airlines[airline]! : refuse('没有这份运输条件');
  // Only two values of trip can get here, so whatever is not domestic is international.
  const [way, text] =
    trip === 'Domestic' ? ['国内', conditions.Domestic] : ['国际', conditions.International];
  return [`${airlineName(code)}${way}运输条件`, text];
}

/** The older mobile website. Its pages have a bar of their own, which leads back. */
export const airlineRules = new Hono<Env>()
  .get('/Html/AirlineRules/:page{.+\\.html}', (visit) => {
    const [title, text] = rulesOf(visit.req.param('page').replace(/\.html$/, ''));
    return visit.html(
      layout(
        title,
        html`<nav class="bar bar-nav get-coupon-bar"><a href="/back">返回</a>${title}</nav>
          <article class="card">${text.map((paragraph) => html`<p>${paragraph}</p>`)}</article>`,
      ),
    );
  })
  .get('/back', (visit) =>
    visit.html(layout('返回', html`<article class="card"><p>您可以关闭本页。</p></article>`)),
  );
