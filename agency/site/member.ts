import { html } from 'hono/html';
import { findPerson, type Person } from '../data/people';
import { personCard } from './advisers';
import { message, page, rows } from './layout';

export const memberPage = () =>
  page('我的', '会员中心', [
    html`<section class="card" data-member>
      <h2>您好</h2>
      <p>登录后可以查看订单和常用旅客。</p>
      <button class="button" data-message="${message('jumpToLogin')}">登录 / 注册</button>
    </section>`,
    rows([
      { title: '服务协议', icon: 'book-open', href: '/member/xieyi/?page=fuwuxieyi' },
      { title: '隐私政策', icon: 'shield-check', href: '/member/xieyi/?page=YinSiZhengCe' },
      { title: '机票预订协议', icon: 'airplane-tilt', href: '/member/xieyi/?page=TicketRule' },
      { title: '酒店预订须知', icon: 'bed', href: '/member/xieyi/?page=HotelRule' },
    ]),
  ]);

const entry = [
  ['出入境', '护照有效期须超过六个月；请在出发前确认签证、过境签证和入境卡的要求。'],
  ['行李', '各航空公司的免费行李额不同，以客票上的说明为准；锂电池须随身携带。'],
  ['航班变动', '起飞前24小时请再次核对航班时间和航站楼，国际航班请提前三小时到达机场。'],
];

/** What the notices about a destination lead to. */
export const immigrationPage = () =>
  page(
    '出入境及航司信息',
    '出行前请阅读',
    entry.map(
      ([title, text]) =>
        html`<section class="card">
          <h2>${title}</h2>
          <p>${text}</p>
        </section>`,
    ),
  );

/** Takes the place of the invitation to sign in, once the app has told who is looking. */
export function memberCard(people: Person[], code: string) {
  const person = findPerson(people, code);
  return personCard(person, person.CompanyName);
}
