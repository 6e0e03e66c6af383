/*
 * Starts the real server once on a temporary build and asks it over HTTP for pages, scripts and
 * bad addresses. The page on disk already carries settings from the environment, while the server
 * gets different ones, so the last test can tell whose settings win.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { runInNewContext } from 'node:vm';
import { settingsFromEnvironment, withSettings } from '../settings';
import { serveBuild } from './webServer';

const HASH = '0123456789abcdef0123456789abcdef';
/**
 * The operator's name closes a script tag and opens another: put into the page unescaped, it would
 * end the settings early.
 */
const settings = settingsFromEnvironment({
  ...process.env,
  APP_OPERATOR: '</script><script>alert("旅行社")',
  APP_AGENCY_HOSTS: 'a.example,b.example',
});
const folder = mkdtempSync(join(tmpdir(), 'build-'));
let server: Server;
const get = (path: string) =>
  fetch(`http://127.0.0.1:${(server.address() as AddressInfo).port}${path}`);

beforeAll(async () => {
  const page = '<html><head lang="zh"><meta charset="utf-8" /><title>App</title></head></html>';
  writeFileSync(join(folder, 'index.html'), withSettings(page, settingsFromEnvironment()));
  mkdirSync(join(folder, 'js'));
  writeFileSync(join(folder, `js/index-${HASH}.js`), 'start()');
  // Port 0 lets the system choose a free port, which get() reads from the server.
  server = await serveBuild(folder, 0, settings);
});

afterAll(() => {
  // Connections that fetch keeps for reuse could otherwise hold up the closing.
  server.closeAllConnections();
  server.close();
  rmSync(folder, { recursive: true });
});

// The dot in the query must not make an app address look like a file, whereas a script that does
// not exist gets 404 instead of the page. The byte ff is not valid UTF-8, hence 400.
test.each([
  ['/', 200, 'text/html; charset=utf-8', 'no-cache'],
  ['/orders/1?from=a.b', 200, 'text/html; charset=utf-8', 'no-cache'],
  [
    `/js/index-${HASH}.js`,
    200,
    'text/javascript; charset=utf-8',
    expect.stringMatching('immutable'),
  ],
  ['/js/old.js', 404, null, null],
  ['/%2e%2e/package.json', 404, null, null],
  ['/%ff', 400, null, null],
])('%s answers %i', async (path, status, type, cache) => {
  const response = await get(path);
  expect(response.status).toBe(status);
  expect(response.headers.get('Content-Type')).toBe(type);
  expect(response.headers.get('Cache-Control')).toEqual(cache);
});

test("the server's settings reach the page, also when the build carries others", async () => {
  const html = await (await get('/')).text();
  const scripts = [...html.matchAll(/<script>(.*?)<\/script>/g)].map(([, script]) => script);
  // One script comes from the build and one from the server; they run in page order, so the later
  // assignment stays.
  expect(scripts).toHaveLength(2);
  const window: { appSettings?: unknown } = {};
  for (const script of scripts) runInNewContext(script!, { window });
  expect(window.appSettings).toEqual(settings);
  expect(settings.agencyHosts).toEqual(['a.example', 'b.example']);
  expect(html.indexOf('charset')).toBeLessThan(html.indexOf('<script>'));
});
