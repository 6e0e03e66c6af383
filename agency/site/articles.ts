/*
 * Draws one article with its cover and its author, or refuses when the id is unknown.
 */
import { html } from 'hono/html';
import { articles } from '../data/articles';
import type { Person } from '../data/people';
import { refuse } from '../refusal';
import { demoSettings } from '../settings';
import { page } from './layout';
import { authorRow } from './notes';

export function articlePage(people: Person[], id: string) {
  const { Title, CreateDate, CoverImagePath, text, author } =
    articles().find(({ ID }) => String(ID) === id) ?? refuse('这篇文章已经下线');
  // The slash after the base matters: without it, resolving a relative path would replace the last
  // folder. A cover with a full address keeps it.
  const cover =
    CoverImagePath && new URL(CoverImagePath, `${demoSettings().articlePictureUrl}/`).href;
  return page(Title, CreateDate.slice(0, 10), [
    html`<article class="card">
      ${cover && html`<img class="picture" src="${cover}" alt="" />`}
      ${text.map((paragraph) => html`<p>${paragraph}</p>`)}
    </article>`,
    authorRow(people, author),
  ]);
}
