import { html } from 'hono/html';
import { day } from '../dates';
import { refuse } from '../refusal';
import { page, rows } from './layout';

/** Journeys that the agency has put together for groups. */
const tickets = [
  { id: 'T800123', title: '三亚亲子五日', starts: 10, days: 5, price: 3980, left: 6 },
  { id: 'T800124', title: '关西古寺温泉六日', starts: 12, days: 6, price: 7680, left: 2 },
  { id: 'T800125', title: '欧洲三国经典十日', starts: 65, days: 10, price: 15800, left: 14 },
  { id: 'T800126', title: '桂林漓江三日', starts: 25, days: 3, price: 1680, left: 9 },
];

const period = ({ starts, days }: (typeof tickets)[number]) =>
  `${day(starts)} 至 ${day(starts + days - 1)}`;

export const ticketList = () =>
  page(
    '票单',
    '本季在售的团期',
    rows(
      tickets.map((ticket) => ({
        title: ticket.title,
        note: `${period(ticket)}，余 ${ticket.left} 位`,
        price: `¥${ticket.price}`,
        href: `/tour/ticket/mobile/detail?id=${ticket.id}`,
      })),
    ),
  );

export function ticketDetail(id: string) {
  const ticket = tickets.find((one) => one.id === id) ?? refuse('该票单不存在或已下架');
  return page(ticket.title, period(ticket), [
    html`<section class="card">
      <h2>¥${ticket.price} 起</h2>
      <p>票单号 ${ticket.id}，还余 ${ticket.left} 位。含往返交通、酒店和中文领队。</p>
    </section>`,
    rows([
      { title: '成人', price: `¥${ticket.price}` },
      { title: '儿童（不占床）', price: `¥${Math.round(ticket.price * 0.6)}` },
      { title: '单房差', price: '¥800' },
    ]),
  ]);
}
