/*
 * Draws the card of a person and the public home page of an adviser. The page finds its person by
 * code, picks the travel notes that he wrote and hands the card, the buttons and the notes to the
 * common page frame.
 */
import { html } from 'hono/html';
import { findPerson, type Person } from '../data/people';
import { demoSettings } from '../settings';
import { message, page, rows } from './layout';
import { notes } from './notes';

/**
 * Nothing is put between the base and the logo, so a logo path has to start with a slash. An empty
 * one gives /faces/face.png!120.
 */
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
  const { PersonName, Intro, StaffWorkPhone, UserCommentScore, UserServiceCount } = adviser;
  const { AVGScore } = UserCommentScore;
  // Shown only when there is a score; at 0 the card names the company instead.
  const service = `评分 ${AVGScore} · 服务 ${UserServiceCount.CustomerServiceCount} 人次`;
  const title = `${PersonName}的主页`;
  const url = `${demoSettings().domain}homepage/adviserHome/${code}`;
  const written = notes
    .filter(({ author }) => author === adviser.UserCode)
    .map((note) => ({ title: note.title, note: note.place, href: `/youji/${note.id}` }));
  // Without notes an empty piece takes the place of the list, so its heading does not stand there
  // alone.
  return page(title, adviser.Title || '会员', [
    html`<section class="card">
      ${personCard(adviser, AVGScore ? service : adviser.CompanyName)}
      <p>${Intro}</p>
      ${StaffWorkPhone && html`<a class="button" href="tel:${StaffWorkPhone}">电话咨询</a>`}
      <button class="button light" data-message="${message('share', { title, text: Intro, url })}">
        发给朋友
      </button>
    </section>`,
    written.length ? rows(written, '旅行方案') : html``,
  ]);
}
