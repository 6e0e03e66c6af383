/*
 * Saves titles to a book kept in an array: equal ones saved at the same time must be added once, a
 * later one again.
 */
import { EntrySaving, type EntryBook } from './EntryBook';

interface Title {
  ID?: number;
  name: string;
}

test('a form that was left while it was saved, and filled in again, adds nothing twice', async () => {
  const titles: Title[] = [];
  const add = ({ name }: Title) => Promise.resolve(titles.push({ ID: titles.length + 1, name }));
  const book: EntryBook<Title> = {
    name: 'titles',
    load: () => Promise.resolve(titles),
    keyOf: ({ ID = '' }) => ID,
    textsOf: ({ name }) => [name],
    add: (title) => add(title).then(() => ({})),
    change: () => Promise.resolve({}),
  };
  // Each call is a form of its own, so only the shared key of name and texts can join two of them.
  const save = (name: string) => new EntrySaving(book).run({ name });
  await Promise.all([save('示范科技'), save('示范科技'), save('示范贸易')]);
  // Later on he means another one.
  await save('示范科技');
  expect(titles.map(({ name }) => name)).toEqual(['示范科技', '示范贸易', '示范科技']);
});
