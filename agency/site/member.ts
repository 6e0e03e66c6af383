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

const care = [
  ['专人服务是什么？', '从出票到回程，由同一位旅行顾问一对一为您服务，改期和退票也找他。'],
  [
    '航班延误怎么赔偿？',
    '每航段到达延误满两小时赔偿 400 元现金券，满四小时 800 元，满八小时 1600 元。',
  ],
  ['需要另外购买吗？', '不需要。国际机票均已包含，儿童与成人相同。'],
  ['现金券怎么领取？', '航班到达后三天内自动存入您的账户，预订机票时可以使用，有效期一年。'],
];

const texts = (sections: string[][]) =>
  sections.map(
    ([title, text]) =>
      html`<section class="card">
        <h2>${title}</h2>
        <p>${text}</p>
      </section>`,
  );

/** What the notices about a destination lead to. */
export const immigrationPage = () => page('出入境及航司信息', '出行前请阅读', texts(entry));

/** What people ask about the service that comes with every flight abroad. */
export const travelCarePage = () => page('常见问题', '全程专人服务与延误赔偿', texts(care));

/** Takes the place of the invitation to sign in, once the app has told who is looking. */
export function memberCard(people: Person[], code: string) {
  const person = findPerson(people, code);
  return personCard(person, person.CompanyName);
}
