/*
 * Tests the choice without a view, on three names held in memory. `choiceOf` builds one and waits
 * for its rows, so tests that use it can search and tick at once.
 */
import { SingleChoice } from './SingleChoice';

const names = ['AB Travel', 'Sales', 'Lab'];

const source = {
  load: () => Promise.resolve(names.map((name) => ({ name }))),
  keyOf: ({ name }: { name: string }) => name,
  nameOf: ({ name }: { name: string }) => name,
};

async function choiceOf(chosenKey?: string | null) {
  const choice = new SingleChoice(source, chosenKey);
  await choice.list.reload();
  return choice;
}

// No key ticks the first row, and null counts as no key. A key that no row has ticks nothing and
// does not fall back to the first.
test.each([
  ['Lab', 'Lab'],
  ['closed', undefined],
  [null, 'AB Travel'],
])('opened with %s, %s is ticked', async (given, ticked) => {
  expect((await choiceOf(given)).chosen?.name).toBe(ticked);
});

// Case does not matter, so 'ab' is found in 'Lab' too. Blanks alone are no search, but beside
// letters they count: no name has a blank before 'ab'.
test.each([
  ['ab', ['AB Travel', 'Lab']],
  ['  ', names],
  [' ab', []],
])('"%s" finds %j', async (word, found) => {
  const choice = await choiceOf();
  choice.search(word);
  expect(choice.shown.map(({ name }) => name)).toEqual(found);
});

test('a search hides the ticked row and leaves it ticked; a tap on it takes the tick away', async () => {
  const choice = await choiceOf();
  const sales = choice.all[1]!;
  choice.tick(sales);
  choice.search('ab');
  expect(choice.chosen).toBe(sales);
  choice.tick(sales);
  expect(choice.chosen).toBeNull();
});

test('what was added can be chosen, although the others did not come', async () => {
  const load = () => Promise.reject(new Error());
  const choice = new SingleChoice({ ...source, load });
  // The failed load does not make `reload` throw, and `add` then starts a list of its own.
  await choice.list.reload();
  choice.add({ name: 'New' });
  expect([choice.shown, choice.chosen]).toEqual([[{ name: 'New' }], { name: 'New' }]);
});

test('what was added stands first and ticked, also in a search that does not find it', async () => {
  const choice = await choiceOf('Sales');
  choice.search('ab');
  choice.add({ name: 'New' });
  expect(choice.shown.map(({ name }) => name)).toEqual(['New', 'AB Travel', 'Lab']);
  expect(choice.chosen).toBe(choice.shown[0]);
  // A new search ends the exception made for the added row, which is hidden now like others that
  // do not match.
  choice.search('lab');
  expect(choice.shown.map(({ name }) => name)).toEqual(['Lab']);
});
