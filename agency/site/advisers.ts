import { html } from 'hono/html';
import { findPerson, type Person } from '../data/people';
import { demoSettings } from '../settings';
import { message, page, rows } from './layout';
import { notes } from './notes';

const faceOf = ({ UserLogo }: Person) => `${demoSettings().faceUrl}${UserLogo || '/face.png'}!120`;

/** Name, picture and number of somebody, for the top of a card. */
export const personCard = (person: Person, note: string) =>
  html`<div class="person">
    <img src="${faceOf(person)}" alt="" />
    <div>
      <h2>${person.PersonName}</h2>
      <p>${note}</p>
    </div>
  </div>`;

/** What customers see of their adviser. */
export function adviserHome(people: Person[], code: string) {
  const adviser = findPerson(people, code);
  const { PersonName, Title, Intro, StaffWorkPhone, UserCommentScore, UserServiceCount } = adviser;
  const written = notes.filter(({ author }) => author === adviser.UserCode);
  return page(`${PersonName}的主页`, Title || '会员', [
    html`<section class="card">
      ${personCard(adviser, `评分 ${UserCommentScore.AVGScore} · 服务 ${UserServiceCount.CustomerServiceCount} 人次`)}
      <p>${Intro}</p>
      ${StaffWorkPhone && html`<a class="button" href="tel:${StaffWorkPhone}">电话咨询</a>`}
      <button
        class="button light"
        data-message="${message('share', { title: `${PersonName}的主页`, text: Intro, url: `${demoSettings().domain}homepage/adviserHome/${code}` })}"
      >
        发给朋友
      </button>
    </section>`,
    ...(written.length
      ? [
          rows(
            written.map(({ id, title, place }) => ({ title, note: place, href: `/youji/${id}` })),
            '旅行方案',
          ),
        ]
      : []),
  ]);
}
