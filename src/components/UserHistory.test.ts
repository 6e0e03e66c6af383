/*
 * Runs the history of searches against the default storage: what it keeps and drops, when an
 * observer sees it, and whose it is. `stored` reads through a new instance, so it shows what was
 * saved and not what one object remembers.
 */
import { autorun } from 'mobx';
import { forgetPeople } from '@/net/forgetPeople';
import { session } from '@/net/session';
import { UserHistory } from './UserHistory';

interface Search {
  from: string;
  days: string[];
}

const openHistory = () => new UserHistory<Search>({ key: 'searches', length: 3, newest: 'last' });

const search = (from: string): Search => ({ from, days: ['2027-01-05'] });

async function stored() {
  const history = openHistory();
  await history.load();
  return history.records.map(({ from }) => from);
}

beforeEach(() => session.start('A'));
afterEach(forgetPeople);

test('the last searches are kept, each once, as they were when they were made', async () => {
  const history = openHistory();
  const request = search('北京');
  // Not awaited: `days` is changed while `add` still waits for `load`, so the copy has to be taken
  // before that.
  void history.add(request);
  request.days.push('2027-01-09');
  for (const from of ['北京', '上海', '广州']) await history.add(search(from));
  expect(history.records).toEqual([search('北京'), search('上海'), search('广州')]);
  // Other days make it another entry: it joins as the fourth, and with a length of 3 the oldest
  // goes.
  await history.add({ ...search('北京'), days: [] });
  expect(await stored()).toEqual(['上海', '广州', '北京']);
  await history.clear();
  expect(await stored()).toEqual([]);
});

test('a form that is open shows them as soon as they have been read', async () => {
  await openHistory().add(search('北京'));
  const history = openHistory();
  const shown: number[] = [];
  const stop = autorun(() => shown.push(history.records.length));
  await history.load();
  stop();
  expect(shown.at(-1)).toBe(1);
});

test('nobody sees what another user looked for, also on a form that stayed open', async () => {
  const history = openHistory();
  await history.add(search('北京'));
  // No `load` follows: `records` compares the keys by itself.
  session.start('B');
  expect(history.records).toEqual([]);
  await history.add(search('上海'));
  expect(await stored()).toEqual(['上海']);
  session.start('A');
  expect(await stored()).toEqual(['北京']);
  await forgetPeople();
  expect(await stored()).toEqual([]);
});
