import { html } from 'hono/html';
import { icon } from './icon';

export type Html = ReturnType<typeof html>;

/** The frame of every page of the websites. */
export const layout = (title: string, content: Html) =>
  html`<!doctype html>
    <html lang="zh-CN">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="icon" href="data:," />
        <link rel="stylesheet" href="/assets/style.css" />
        <script src="/assets/bridge.js"></script>
        <script src="/assets/page.js"></script>
      </head>
      <body>
        ${content}
      </body>
    </html>`;

/** A page with a heading; inside the app it has a cross that closes it. */
export const page = (title: string, subtitle: string | Html, content: Html | Html[]) =>
  layout(
    title,
    html`<header>
        <button class="close" aria-label="关闭" data-message="${message('goBack')}">
          ${icon('x')}
        </button>
        <h1>${title}</h1>
        <p>${subtitle}</p>
      </header>
      <main>${content}</main>`,
  );

/** What a button says to the app. */
export const message = (event: string, fields: object = {}) => JSON.stringify({ event, ...fields });

interface Row {
  title: string;
  note?: string;
  price?: string;
  href?: string;
  icon?: string;
}

/** A card with a line for each entry. */
export const rows = (list: Row[], heading?: string) =>
  html`<section class="card">
    ${heading && html`<h2>${heading}</h2>`}
    ${list.map((row) => {
      const content = html`${row.icon && html`<i>${icon(row.icon)}</i>`}
        <span><b>${row.title}</b>${row.note && html`<small>${row.note}</small>`}</span>
        ${row.price && html`<strong>${row.price}</strong>`} ${row.href && icon('caret-right')}`;
      return row.href
        ? html`<a class="row" href="${row.href}">${content}</a>`
        : html`<div class="row">${content}</div>`;
    })}
  </section>`;
