import { html } from 'hono/html';

type Html = ReturnType<typeof html>;

/** The frame of every page of the websites: phone width, the agency's colours. */
export const layout = (title: string, content: Html) =>
  html`<!doctype html>
    <html lang="zh-CN">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="icon" href="data:," />
        <style>
          :root {
            --green: #159e7d;
          }
          * {
            box-sizing: border-box;
          }
          body {
            margin: 0;
            font:
              16px/1.6 'PingFang SC',
              'Noto Sans SC',
              'Noto Sans CJK SC',
              sans-serif;
            color: #333;
            background: #f5f6f8;
          }
          header {
            padding: 48px 24px 72px;
            color: #fff;
            background: linear-gradient(135deg, var(--green), #42a6da);
          }
          h1 {
            margin: 0 0 4px;
            font-size: 26px;
          }
          p {
            margin: 0;
          }
          main {
            max-width: 560px;
            margin: -40px auto 32px;
            padding: 0 16px;
          }
          .card {
            margin-bottom: 12px;
            padding: 18px 20px;
            border-radius: 12px;
            background: #fff;
            box-shadow: 0 2px 10px #0000000d;
          }
          .card h2 {
            margin: 0 0 4px;
            font-size: 17px;
          }
          .card p {
            color: #888;
            font-size: 14px;
          }
          a {
            color: var(--green);
          }
          .button {
            display: inline-block;
            margin-top: 14px;
            padding: 9px 26px;
            border-radius: 22px;
            color: #fff;
            background: var(--green);
            text-decoration: none;
          }
        </style>
      </head>
      <body>
        ${content}
      </body>
    </html>`;
