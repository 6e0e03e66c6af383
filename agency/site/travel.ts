/*
 * Serves the travel pages that the app opens: destinations, flight boards, advisers, plans, orders
 * and chat. The table near the end maps each path to a function that returns a finished page, and
 * the loop after it registers them all as GET routes. People and login tokens come from the
 * request's sandbox, while cities and products are the same for all requests. Input that leads
 * nowhere mostly ends in refuse, which breaks off the page instead of returning a value.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import { cities, findCity } from '../data/cities';
import { findProduct, travelProducts } from '../data/travelProducts';
import { day } from '../dates';
import { airlineName } from '../flights/airlines';
import { datedFlight } from '../flights/datedFlight';
import { flightsBetween } from '../flights/schedule';
import { parse } from '../gateways/rest';
import type { Env } from '../gateways/serve';
import { refuse } from '../refusal';
import { bookingPage, productPage } from './booking';
import { message, page, rows } from './layout';
import { planPage, planSearch } from './plans';

type Visit = Context<Env>;

const people = (visit: Visit) => visit.get('sandbox').data.people;

/** The largest cities abroad. */
const SHOWN = 12;

/**
 * Nothing is sorted here: the order of cities decides which ones appear. Filtering comes before
 * the cut, so cities at home use up none of the twelve places.
 */
const destinations = () =>
  page(
    '目的地',
    '想去哪里？',
    rows(
      cities
        .filter(({ IsInternal }) => !IsInternal)
        .slice(0, SHOWN)
        .map(({ Code, Name, EName }) => ({
          title: Name,
          note: EName,
          href: `/countryIndex/cityIndex/${Code}`,
          icon: 'map-pin',
        })),
    ),
  );

/**
 * The address has the city's Code, but products refer to their city by IATACode, so the city must
 * be found first. One without products still gets the link to travel plans.
 */
function cityPage(code: string) {
  const city = findCity(code) ?? refuse('没有这个目的地');
  const products = travelProducts.filter((one) => one.city === city.IATACode);
  return page(
    city.Name,
    city.EName,
    rows([
      ...products.map(({ Code, Name, LowestPrice }) => ({
        title: Name,
        price: `¥${LowestPrice}`,
        href: `/travelproducts/${Code}`,
      })),
      { title: '旅行方案', icon: 'map-trifold', href: `/Trips/SearchTrips?q=${city.Name}` },
    ]),
  );
}

/** What leaves today on one route. */
const flightBoard = (title: string) =>
  page(
    title,
    '广州—北京',
    rows(
      flightsBetween(findCity('CAN')!, findCity('BJS')!)
        .map((flight) => datedFlight(flight, day(0)))
        .toSorted((one, other) => one.leavesAt - other.leavesAt)
        .map(({ airline, number, departure, arrival, leavesAt }) => ({
          title: `${airline}${number} ${departure.slice(11, 16)}—${arrival.slice(11, 16)}`,
          note: `${airlineName(airline)} · ${leavesAt < Date.now() ? '已起飞' : '计划'}`,
          icon: 'airplane-tilt',
        })),
    ),
  );

/**
 * Advisers are recognised by their job title alone: whoever has 顾问 somewhere in it is listed, so
 * rewording titles in the data changes this page.
 */
const adviserList = (visit: Visit) =>
  page(
    '旅行顾问',
    '专属顾问，一对一服务',
    rows(
      people(visit)
        .filter(({ Title }) => Title.includes('顾问'))
        .map(({ PersonName, Title, UserCode }) => ({
          title: PersonName,
          note: Title,
          href: `/homepage/adviserHome/${UserCode}`,
          icon: 'user',
        })),
    ),
  );

/**
 * The form has no method, so the browser sends a GET with the text as q, the same address that the
 * city page links to for its plans.
 */
const requirements = () =>
  page(
    '出行定制',
    '说说想法，顾问为您写方案',
    html`<form class="card search" action="/Trips/SearchTrips">
      <input name="q" placeholder="想去哪里，玩几天" aria-label="出行需求" />
      <button class="button">提交</button>
    </form>`,
  );

/**
 * It takes no visit and so shows everybody the same login button; the message in data-message is
 * what asks the app to log in.
 */
const ownOrders = () =>
  page(
    '我的订单',
    '登录后查看',
    html`<section class="card" data-member>
      <button class="button" data-message="${message('jumpToLogin')}">登录 / 注册</button>
    </section>`,
  );

/** Addresses have the product as JSON text, with every value as a text. */
function productOf(given: string) {
  const { id } = parse(given) as Record<string, string>;
  // {"id":"12"} finds product 12, while {"id":12} is refused because its id is a number and not a
  // text.
  return findProduct(Number(typeof id === 'string' ? id : refuse('产品编号应为文本')));
}

/** Addresses have the plan's id without its dashes. */
const planId = (given: string) =>
  given.replace(/^(\w{8})(\w{4})(\w{4})(\w{4})(\w{12})$/, '$1-$2-$3-$4-$5');

/** The real site runs the script that the app hands over; all that it may do here is to tell the app. */
const closingMessage = (script: string) =>
  /^window\.postMessage\('(\{.*\})'\)$/.exec(script)?.[1] ?? refuse('关闭聊天的脚本有误');

/**
 * The token is checked before the script, so a request with both wrong gets the message about the
 * token. From a script like window.postMessage('{"a":1}') only {"a":1} goes into the button, and
 * html escapes its quotes so that they don't end the attribute.
 */
function webChat(visit: Visit) {
  const { token = '', javascript = '' } = visit.req.query();
  const { tokens } = visit.get('sandbox').data;
  const { UserCode } = tokens.get(token) ?? refuse('令牌无效，请重新登录');
  // This relies on the UserCode behind each token belonging to somebody in the same sandbox's
  // people.
  const user = people(visit).find((one) => one.UserCode === UserCode)!;
  return page('在线顾问', `${user.PersonName}，您好`, [
    html`<section class="card middle">
      <p>顾问正在赶来，请稍候。</p>
      <button class="button" data-message="${closingMessage(javascript)}">结束聊天</button>
    </section>`,
  ]);
}

/** Where the app's older home page leads to. Some of its addresses end in a slash. */
const travel: Record<string, (visit: Visit) => ReturnType<typeof page>> = {
  '/destinationSearch/index/*': destinations,
  '/countryIndex/cityIndex/:code': (visit) => cityPage(visit.req.param('code')!),
  '/flightDynamic/index': () => flightBoard('航班动态'),
  '/flightTime/index': () => flightBoard('航班时刻'),
  '/member/myOrder': ownOrders,
  '/travelProducts': () => bookingPage('travelproducts'),
  '/travelProduct/index': () => bookingPage('travelproducts'),
  '/travelProduct/detail/:product': (visit) =>
    productPage(productOf(visit.req.param('product')!).Code),
  '/travelPlan/index': () => planSearch(),
  '/travelPlan/planDetail/:id': (visit) => planPage(people(visit), planId(visit.req.param('id')!)),
  '/travelPlan/requireOrder': requirements,
  '/home/adviserList': adviserList,
  '/Chat/Group': webChat,
};

export const travelPages = new Hono<Env>();
// The paths are plain strings here, so Hono cannot infer their parameters; the names passed to
// param in the table must match those in its paths by hand.
for (const [path, show] of Object.entries(travel))
  travelPages.get(path, (visit) => visit.html(show(visit)));
