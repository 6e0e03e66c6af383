import { html } from 'hono/html';
import { layout } from './layout';

export const notFound = () =>
  layout(
    '找不到页面',
    html`<header>
        <h1>找不到这个页面</h1>
        <p>它可能已经下线，或者地址有误</p>
      </header>
      <main>
        <section class="card">
          <p>您可以从首页重新开始。</p>
          <a class="button" href="/">返回首页</a>
        </section>
      </main>`,
  );
