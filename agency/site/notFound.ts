/*
 * Builds the page that tells a visitor why something cannot be shown and links home.
 */
import { html } from 'hono/html';
import { page } from './layout';

export const notFound = (reason = '它可能已经下线，或者地址有误') =>
  page(
    '找不到这个页面',
    reason,
    html`<section class="card">
      <p>您可以从首页重新开始。</p>
      <a class="button" href="/index/home">返回首页</a>
    </section>`,
  );
