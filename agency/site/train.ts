/*
 * Serves the train pages for employees, who come in through a login link and then pick a line and
 * a train. The login trades the link's token for a random visit name, kept in employeeVisits and
 * in a cookie. The other pages find the person again through that cookie, so they refuse whoever
 * has not passed the login first. Tokens and visits live in the request's sandbox.
 */
import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { findPerson, type Person } from '../data/people';
import { day, spokenDay } from '../dates';
import type { Env } from '../gateways/serve';
import { refuse } from '../refusal';
import { lines } from '../trains/lines';
import { orderPath } from './booking';
import { page, rows } from './layout';

type Visit = Context<Env>;

/** The employee whom the page that leads here has let in. */
function visitor(visit: Visit): Person {
  const { employeeVisits, people } = visit.get('sandbox').data;
  const code = employeeVisits.get(getCookie(visit, 'employee') ?? '');
  return findPerson(people, code ?? refuse('请从应用中打开此页面'));
}

/**
 * Each line's note counts its trains by the commas in the table: three entries for 广州南—深圳北 give 3
 * 个车次.
 */
const entrance = (visit: Visit) =>
  visit.html(
    page('火车票', `为 ${visitor(visit).PersonName} 预订`, [
      rows(
        Object.entries(lines).map(([name, trains]) => ({
          title: name,
          note: `${spokenDay(day(3))} · ${trains.split(',').length} 个车次`,
          href: `/biz/Train/Line?${new URLSearchParams({ name })}`,
          icon: 'train',
        })),
      ),
      rows([{ title: '返回差旅首页', href: '/biz/Home', icon: 'house' }]),
    ]),
  );

/** Where employees of client companies book trains. */
export const trainPages = new Hono<Env>()
  .get('/biz/Passport/RNLogin', (visit) => {
    const { entryTokens, employeeVisits } = visit.get('sandbox').data;
    const { product, token = '' } = visit.req.query();
    const UserCode = entryTokens.get(token);
    // A wrong product is refused before the token is deleted, so the token still works afterwards
    // with the right one.
    if (!UserCode || product !== 'Train') return refuse('链接已失效，请从应用中重新打开');
    // A token opens one visit; following the same link again is refused.
    entryTokens.delete(token);
    const name = randomUUID();
    employeeVisits.set(name, UserCode);
    setCookie(visit, 'employee', name, { path: '/biz', httpOnly: true, sameSite: 'Lax' });
    return visit.redirect('/biz/Train');
  })
  .get('/biz/Train', entrance)
  .get('/biz/Train/Index', entrance)
  .get('/biz/Train/Line', (visit) => {
    const { UserCode } = visitor(visit);
    const name = visit.req.query('name') ?? '';
    // Object.hasOwn keeps inherited names such as "constructor" from passing as a line, since the
    // name comes straight from the address.
    const trains = (Object.hasOwn(lines, name) && lines[name]) || refuse('没有这条线路');
    return visit.html(
      page(
        name,
        spokenDay(day(3)),
        rows(
          trains.split(',').map((train) => {
            // "G6201 08:05 08:34 74.5" splits into four texts; the price is shown as it stands,
            // but the offer needs it as a number.
            const [number, start, end, price] = train.split(' ');
            const offer = { name: `${name} ${number}`, note: '二等座', price: Number(price) };
            return {
              title: `${number} · ${start}—${end}`,
              note: offer.note,
              price: `¥${price}`,
              href: orderPath(offer, UserCode),
              icon: 'train',
            };
          }),
        ),
      ),
    );
  })
  .get('/biz/Home', (visit) =>
    visit.html(
      page('企业差旅', `${visitor(visit).CompanyName}`, [
        rows([{ title: '火车票', href: '/biz/Train', icon: 'train' }]),
      ]),
    ),
  );
