/*
 * Holds the travel notes as fixed data and renders them as a list and as single articles. The
 * author of a note is stored as a code, and the name is looked up among the people passed in, so
 * each code used here has to exist in that data. Both the list and the article lead on: the list
 * to the article by its id, the article to the adviser's home page.
 */
import { html } from 'hono/html';
import { findPerson, type Person } from '../data/people';
import { refuse } from '../refusal';
import { page, rows } from './layout';

/** What advisers have written about their journeys. */
export const notes = [
  {
    id: '1',
    title: '京都奈良，秋天慢慢走',
    place: '日本关西 · 6 天',
    author: '200001',
    text: [
      '第一次带爸妈出国，选了京都。行程只排上午，下午留给咖啡馆和河边的长椅。',
      '清水寺请在八点前到，九点半以后石阶上全是人。奈良的鹿会翻口袋，地图和机票都收好。',
      '住在地铁沿线比住景点旁省心：带行李换乘一次以内，老人不累。',
    ],
  },
  {
    id: '2',
    title: '巴黎带孩子，五天不赶路',
    place: '法国巴黎 · 5 天',
    author: '200001',
    text: [
      '塞纳河游船安排在第一晚，倒时差的孩子在船上也能睡。',
      '卢浮宫只看三件：一张寻宝图比一本导览书管用。周三、周五晚上开到九点，人少一半。',
    ],
  },
  {
    id: '3',
    title: '三亚蜈支洲，跟着潮水安排一天',
    place: '海南三亚 · 4 天',
    author: '200002',
    text: [
      '头班船八点，下船先去浮潜，上午的水最清。中午回阴凉处吃饭，三点后再下海。',
      '防晒、浴巾、防水手机袋自己带，岛上贵一倍。',
    ],
  },
];

export const noteList = (people: Person[]) =>
  page(
    '游记',
    '顾问们走过的路',
    rows(
      notes.map(({ id, title, place, author }) => ({
        title,
        note: `${place} · ${findPerson(people, author).PersonName}`,
        href: `/youji/${id}`,
        icon: 'map-trifold',
      })),
    ),
  );

/** Leads from what an adviser has written to himself. */
export const authorRow = (people: Person[], author: string) =>
  rows([
    {
      title: findPerson(people, author).PersonName,
      note: '作者，您的旅行顾问',
      href: `/homepage/adviserHome/${author}`,
      icon: 'user',
    },
  ]);

export function note(people: Person[], id: string) {
  // Ids are compared as text, so "01" does not find note "1". refuse ends the call, which is why
  // the fields can be taken apart without a check for undefined.
  const { title, place, author, text } =
    notes.find((one) => one.id === id) ?? refuse('这篇游记已经下线');
  return page(title, place, [
    html`<article class="card">${text.map((paragraph) => html`<p>${paragraph}</p>`)}</article>`,
    authorRow(people, author),
  ]);
}
