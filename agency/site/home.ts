import { html } from 'hono/html';
import { demoSettings } from '../settings';
import { layout } from './layout';

const services = [
  ['机票', '国内与国际航班，改签退票由顾问代办'],
  ['酒店', '协议价与会员价，到店前免费取消'],
  ['火车票', '高铁动车，一次为多人订票'],
  ['度假', '跟团、自由行与私人定制'],
] as const;

export const home = () => {
  const { operator, servicePhone } = demoSettings();
  const cards = services.map(
    ([name, text]) =>
      html`<section class="card">
        <h2>${name}</h2>
        <p>${text}</p>
      </section>`,
  );
  return layout(
    operator,
    html`<header>
        <h1>${operator}</h1>
        <p>您的旅行，有专人照顾</p>
      </header>
      <main>
        ${cards}
        <section class="card">
          <h2>联系我们</h2>
          <p>客服电话 <a href="tel:${servicePhone}">${servicePhone}</a>，每天 8:00 至 22:00</p>
        </section>
      </main>`,
  );
};
