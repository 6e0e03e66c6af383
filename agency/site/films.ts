import { html } from 'hono/html';
import type { Data } from '../data';
import { findVideo, mayWatch } from '../data/videos';
import { filmAddress } from '../films/service';
import { refuse } from '../refusal';
import { page } from './layout';
import { authorRow } from './notes';

/** Where the link leads that advisers copy from a film: only to what everybody may watch. */
export function filmPage(data: Data, id: string) {
  const film = findVideo(data, Number(id));
  if (!film || !mayWatch(film, undefined)) return refuse('这段视频已经下线，或者未对外公开');
  return page(film.Title, film.CreateDate.slice(0, 10), [
    html`<article class="card">
      <video class="film" src="${filmAddress(film.FileID)}" controls playsinline></video>
      <p>${film.Intro}</p>
    </article>`,
    authorRow(data.people, film.UserCode),
  ]);
}
