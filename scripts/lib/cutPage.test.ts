/*
 * Tries both cuts of a finished page on a small invented bundle. Each test has cut() write the
 * scripts, take out the shared code, divide the start script, and then run what the resulting page
 * names. In that run __d and __r only note numbers, so the tests compare which modules are known
 * and which are run, while no module's own code executes.
 */
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { runInNewContext } from 'node:vm';
import { cutPage } from './cutPage';
import { sharedCodeLater } from './sharedCode';
import { startInParts } from './startInParts';

const module = (id: number, needs: number[] = [], code = '') =>
  `__d(function(g,r,i,a,m,e,d){${code}},${id},${JSON.stringify(needs)});`;
/**
 * sharedCodeLater finds a screen by its quoted name followed directly by ",{enumerable", so this
 * spelling matters although the code never runs.
 */
const screen = (id: number, name: string, needs: number[]) =>
  module(id, needs, `Object.defineProperty(e,"${name}",{enumerable:!0})`);

/** What the bundler writes today: modules, one to a line, and last what runs them. */
const bundle: Record<string, string> = {
  'index-1.js': [module(0, [1]), module(1, [2]), module(2), '__r(0);'].join('\n'),
  '__common-1.js': [module(10), module(11), module(12), module(13, [10])].join('\n'),
  'signedIn-1.js': screen(20, 'Index', [10]),
  'lazy-1.js': screen(21, 'WorkbenchTab', [1]),
  'lazy-2.js': screen(22, 'MessagesTab', [12]),
  'lazy-3.js': screen(23, 'ChatRoomPage', [12]),
  'lazy-4.js': screen(24, 'OrdersPage', [11, 13]),
};
const page = ['__common-1.js', 'index-1.js']
  .map((name) => `<script src="/js/${name}" defer></script>`)
  .join('');

let folder: string;
let warn: jest.SpyInstance;
// A cut deletes the shared script and adds others, which a second cut in the same folder would
// read as well.
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'build-'));
  mkdirSync(join(folder, 'js'));
  warn = jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => {
  rmSync(folder, { recursive: true });
  warn.mockRestore();
});

/** Runs these scripts in their order, as the page does: which modules are known then, and which ran. */
function start(addresses: string[]) {
  const known: number[] = [];
  const ran: number[] = [];
  const bundler = {
    __d: (_: unknown, id: number) => known.push(id),
    __r: (id: number) => ran.push(id),
  };
  for (const address of addresses) runInNewContext(readFileSync(folder + address, 'utf8'), bundler);
  // Without the comparison, numbers sort as text, and 10 would come before 2.
  return { known: known.sort((a, b) => a - b), ran };
}

function cut(changed: Record<string, string> = {}) {
  for (const [name, text] of Object.entries({ ...bundle, ...changed }))
    writeFileSync(join(folder, 'js', name), text);
  const result = cutPage(folder, cutPage(folder, page, sharedCodeLater), startInParts);
  const scripts = [...result.matchAll(/src="([^"]+)"/g)].map(([, address]) => address!);
  return { html: result, scripts, ...start(scripts) };
}

// Index needs 10, the first part. OrdersPage needs 11 and 13; 13 needs 10, which is already taken,
// so 11 and 13 are the second part. Messaging alone needs 12. The start script's three modules and
// its closing __r(0) become four scripts.
test('the page starts with its own modules; what screens share comes with them, in three parts', () => {
  const { html, scripts, known, ran } = cut();
  expect({ known, ran }).toEqual({ known: [0, 1, 2], ran: [0] });
  expect(scripts).toHaveLength(4);
  const [parts] = /content="([^;]*);/.exec(html)!.slice(1);
  const shared = parts!.split(' ').map((address) => start([address]).known);
  expect(shared).toEqual([[10], [11, 13], [12]]);
  expect(existsSync(join(folder, 'js/__common-1.js'))).toBe(false);
  expect(warn).not.toHaveBeenCalled();
});

const own = [0, 1, 2];
const all = [...own, 10, 11, 12, 13];

// Each change fails one cut, hence a single warning. The first three stop sharedCodeLater, so the
// page keeps the shared script and knows 10 to 13 from the start. The last stops startInParts,
// after the shared code has already left.
test.each<[string, string, (script: string) => string, number[]]>([
  ['modules end in another way', 'lazy-4.js', (text) => text.replace(',24,', ',"24",'), all],
  ['screens are exported in another way', 'signedIn-1.js', () => screen(20, 'other', []), all],
  ['shared code is more than modules', '__common-1.js', (text) => `var x;\n${text}`, all],
  ['modules share a line', 'index-1.js', (text) => text.replaceAll('\n__d', '__d'), own],
])('when %s, the page starts as it was, and the build says why', (_, name, change, modules) => {
  const { known, ran } = cut({ [name]: change(bundle[name]!) });
  expect({ known, ran }).toEqual({ known: modules, ran: [0] });
  expect(warn.mock.calls).toEqual([[expect.stringMatching(/slower than it could\. \S.*\. See/s)]]);
});
