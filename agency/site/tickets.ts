/*
 * Renders the list of tour tickets and the detail page of one of them, both from what ticketOrders
 * returns at each call, with the list linking to a detail by id.
 */
import { html } from 'hono/html';
import { ticketOrders } from '../data/ticketOrders';
import { day } from '../dates';
import { refuse } from '../refusal';
import { page, rows } from './layout';

type TicketOrder = ReturnType<typeof ticketOrders>[number];

/**
 * The first day counts as one of the days, hence the minus one: starts 3 and days 5 run from
 * day(3) to day(7).
 */
const period = ({ starts, days }: TicketOrder) => `${day(starts)} 至 ${day(starts + days - 1)}`;

export const ticketList = () =>
  page(
    '票单',
    '本季在售的团期',
    rows(
      ticketOrders().map((ticket) => ({
        title: ticket.title,
        note: `${period(ticket)}，余 ${ticket.left} 位`,
        price: `¥${ticket.price}`,
        href: `/tour/ticket/mobile/detail?id=${ticket.id}`,
      })),
    ),
  );

export function ticketDetail(id: string) {
  // An id that no order has ends in a refusal, so the page below can rely on a ticket.
  const ticket = ticketOrders().find((one) => one.id === id) ?? refuse('该票单不存在或已下架');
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
