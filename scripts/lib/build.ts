import {
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import type { Settings } from '../../src/settings';
import { withSettings } from '../settings';
import { cutPage } from './cutPage';
import { exitCode, outputOf, startNode } from './processes';
import { sharedCodeLater } from './sharedCode';
import { startInParts } from './startInParts';

/** `test` is the browser build with the developer's page, from which tests open any screen. */
export type Target = 'web' | 'test';

/** Several people at work in one checkout each name a `dist-…` of their own for their tests. */
export const folderOf = { web: 'dist', test: process.env.TEST_BUILD ?? 'dist-test' };

/** What `npm run build -- test` and the like ask for; `web` when nothing is named. */
export function targetFrom([, , target = 'web']: string[]) {
  if (Object.hasOwn(folderOf, target)) return target as Target;
  throw new Error(
    `There is no build "${target}"; choose one of ${Object.keys(folderOf).join(', ')}.`,
  );
}

export const expoCli = 'node_modules/expo/bin/cli';

/** Keeps Expo from asking outside hosts and from opening a browser by itself. */
export const expoEnvironment = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_UNSTABLE_HEADLESS: '1',
  BROWSER: 'none',
};

/**
 * Builds the app into its folder; given settings go inside. The new folder takes the place of the
 * old one only when it is complete: neither a failed build nor two at a time leave half of one.
 */
export async function build(target: Target, settings?: Settings) {
  const start = new Date();
  const fresh = `${folderOf[target]}-${process.pid}`;
  process.once('exit', () => rmSync(fresh, { recursive: true, force: true }));
  await exportTo(fresh, target, settings);
  // What was edited meanwhile may be missing.
  utimesSync(`${fresh}/${PROOF}`, start, start);
  rmSync(folderOf[target], { recursive: true, force: true });
  renameSync(fresh, folderOf[target]);
}

/** Every build has this file. */
const PROOF = 'metadata.json';

const SOURCES = [
  'src',
  'assets',
  'public',
  'index.ts',
  'app.json',
  'metro.config.js',
  'package-lock.json',
];

function changeOf(path: string): number {
  const stats = statSync(path);
  if (!stats.isDirectory()) return stats.mtimeMs;
  // A folder changes when something in it comes or goes.
  const inside = readdirSync(path).map((name) => changeOf(`${path}/${name}`));
  return Math.max(stats.mtimeMs, ...inside);
}

/** Whether there is no build, or its sources have changed since. */
export function isOutdated(target: Target) {
  const built = statSync(`${folderOf[target]}/${PROOF}`, { throwIfNoEntry: false });
  return !built || built.mtimeMs < Math.max(...SOURCES.map(changeOf));
}

async function exportTo(folder: string, target: Target, settings?: Settings) {
  console.log('Building the app; this takes half a minute …');
  const child = startNode([expoCli, 'export', '--platform', 'web', '--output-dir', folder], {
    env: {
      ...expoEnvironment,
      CI: '1',
      ...(target === 'test' && { EXPO_PUBLIC_DEV_PAGE: '1' }),
    },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const output = outputOf(child);
  if ((await exitCode(child)) !== 0)
    throw new Error(`${await output()}\nThe build for ${target} failed.`);
  const page = `${folder}/index.html`;
  const written = readFileSync(page, 'utf8');
  const html = cutPage(folder, cutPage(folder, written, sharedCodeLater), startInParts);
  writeFileSync(page, settings ? withSettings(html, settings) : html);
}
