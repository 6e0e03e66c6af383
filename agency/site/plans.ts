/*
 * Shows travel plans as single pages, as a short list and as search results. Everything starts
 * from the published plans; the lists also require isEffective, but a single page does not, so a
 * link sent earlier can open a plan that the lists leave out. The line with departure, length and
 * cities is shared by the page, the lists and the message sent to a friend.
 */
import { html } from 'hono/html';
import type { Person } from '../data/people';
import { isEffective, travelPlans } from '../data/travelPlans';
import { daysBetween, spokenDay } from '../dates';
import { refuse } from '../refusal';
import { demoSettings } from '../settings';
import { message, page, rows } from './layout';
import { authorRow } from './notes';

type Plan = ReturnType<typeof travelPlans>[number];

const published = () => travelPlans().filter(({ IsPublish }) => IsPublish);

const daysOf = ({ StartDate, EndDate }: Plan) => daysBetween(StartDate, EndDate);
const period = (plan: Plan) =>
  `${spokenDay(plan.StartDate)}出发，${daysOf(plan)} 天 · ${citiesOf(plan).join('、')}`;
const citiesOf = ({ AreaLists }: Plan) => AreaLists.map(({ DisplayName }) => DisplayName);

/** Each city gets its share of the days. */
function stages(plan: Plan) {
  const cities = citiesOf(plan);
  // Offset in days from the start at which a city begins. For 5 days and 2 cities it gives 0, 3
  // and 5, so the first city has offsets 0 to 2 and the second 3 to 4. A stage ends the day before
  // the next begins, so no day is counted twice.
  const firstDay = (index: number) => Math.round((index * daysOf(plan)) / cities.length);
  return cities.map((title, index) => ({
    title,
    note: `${spokenDay(plan.StartDate, firstDay(index))} 至 ${spokenDay(plan.StartDate, firstDay(index + 1) - 1)}`,
    icon: 'map-trifold',
  }));
}

export function planPage(people: Person[], id: string) {
  const plan = published().find(({ ID }) => ID === id) ?? refuse('这个行程已经下线');
  const { planPictureUrl, planUrl } = demoSettings();
  const share = {
    title: plan.Title,
    text: period(plan),
    url: `${planUrl}/Travelplan/Detail/${id}`,
  };
  return page(plan.Title, period(plan), [
    html`<section class="card">
      <img class="picture" src="${planPictureUrl}/${plan.CoverImagePath}" alt="" />
      <p>${plan.Tags.replaceAll(',', ' · ')}</p>
      <button class="button light" data-message="${message('share', share)}">发给朋友</button>
    </section>`,
    rows(stages(plan), '行程安排'),
    authorRow(people, plan.UserCode),
  ]);
}

const planRows = (plans: Plan[], heading?: string) =>
  rows(
    plans.map((plan) => ({
      title: plan.Title,
      note: period(plan),
      href: `/Travelplan/Detail/${plan.ID}`,
    })),
    heading,
  );

const effective = () => published().filter(isEffective);

/**
 * No sorting happens here: these are the first five in the order in which travelPlans gives them.
 */
export const mostReadPlans = () => planRows(effective().slice(0, 5), '热门行程');

/** Every word has to be in the title, the tags, the cities or the author's name. */
export function planSearch(asked = '') {
  // An empty search leaves no words, and every() is true for an empty list, so all effective plans
  // are shown.
  const words = asked.split(/\s+/).filter(Boolean);
  // The spaces between the fields keep a word from matching across two of them, as no searched
  // word contains a space. Upper and lower case count as different.
  const text = (plan: Plan) => [plan.Title, plan.Tags, citiesOf(plan), plan.PersonName].join(' ');
  // Earliest departure first; the dates are compared as text.
  const found = effective()
    .filter((plan) => words.every((word) => text(plan).includes(word)))
    .toSorted((one, other) => one.StartDate.localeCompare(other.StartDate));
  return page('行程单', '找到合适的行程，发给客户', [
    html`<form class="card search" action="/Trips/SearchTrips">
      <input name="q" value="${asked}" placeholder="目的地、主题或顾问" aria-label="搜索行程" />
      <button class="button">搜索</button>
    </form>`,
    found.length
      ? planRows(found)
      : html`<section class="card middle"><p>没有找到这样的行程，换个词试试</p></section>`,
  ]);
}
