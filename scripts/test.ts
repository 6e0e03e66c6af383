/*
 * Runs the project's checks as child processes and turns their results into one exit code. Seven
 * steps run side by side with their output held back; the browser tests start after them, and only
 * if both the Chromium and the browser build steps succeeded. The test runners write JSON reports
 * into a temporary folder, which are counted before the folder is removed. The exit code follows
 * from the success of the steps, not from the printed totals.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { freePorts } from './lib/ports';
import { exitCode, outputOf, runCommand, startNode } from './lib/processes';
import { countAll } from './lib/reports';

const command = (file: string, ...args: string[]) => [
  '--import',
  'tsx',
  `scripts/${file}`,
  ...args,
];
const tool = (file: string, ...args: string[]) => [`node_modules/${file}`, ...args];

/** Only what never ends takes so long: an app, for instance, that draws without end. */
const LIMIT_MS = 15 * 60_000;

/** Runs one step, tells how it went, and answers whether it succeeded. */
async function step(name: string, args: string[]) {
  const start = Date.now();
  const child = startNode(args, { stdio: ['ignore', 'pipe', 'pipe'], limitMs: LIMIT_MS });
  // Taken before the wait for the exit, as the pipes fill while the child runs. The text is
  // printed on failure alone, so steps that run together don't mix their lines.
  const output = outputOf(child);
  const succeeded = (await exitCode(child)) === 0;
  report(name, start, succeeded);
  if (!succeeded) console.log(await output());
  return succeeded;
}

function report(name: string, start: number, succeeded: boolean) {
  // Keeps the columns in line: 12345 ms becomes "12.3", padded on the left to six characters.
  const seconds = ((Date.now() - start) / 1000).toFixed(1).padStart(6);
  console.log(`${succeeded ? 'ok    ' : 'FAILED'} ${seconds} s  ${name}`);
}

/** The browser tests have the machine for themselves, and show their progress. */
async function browserTests(reportFile: string) {
  const { webPort, agencyPort } = await freePorts();
  const start = Date.now();
  const args = tool(
    '@playwright/test/cli.js',
    'test',
    '--reporter=dot,json',
    '--pass-with-no-tests',
  );
  const child = startNode(args, {
    env: {
      WEB_PORT: String(webPort),
      AGENCY_PORT: String(agencyPort),
      PLAYWRIGHT_JSON_OUTPUT_NAME: reportFile,
    },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  const succeeded = (await exitCode(child)) === 0;
  report('browser tests', start, succeeded);
  return succeeded;
}

runCommand(async () => {
  const folder = mkdtempSync(join(tmpdir(), 'tests-'));
  const unitReport = join(folder, 'unit.json');
  const browserReport = join(folder, 'browser.json');
  const jest = ['--ci', '--passWithNoTests', '--json', `--outputFile=${unitReport}`];

  console.log('Checking types, style and logic, building for the browser, and trying the phone …');
  const [hasChromium, hasBuild, ...others] = await Promise.all([
    step('Chromium', command('chromium.ts')),
    step('browser build', command('build.ts', 'test')),
    step('types', tool('typescript/bin/tsc', '--noEmit')),
    step('format', tool('prettier/bin/prettier.cjs', '--check', '--cache', '.')),
    step('lint', tool('oxlint/bin/oxlint', '--type-aware', '--deny-warnings')),
    step('unit tests', tool('jest/bin/jest.js', ...jest)),
    step('the app on a phone', command('phone/index.ts')),
  ]);
  const canBrowse = hasChromium && hasBuild;
  if (!canBrowse) console.log('FAILED           browser tests: they need the build and Chromium');
  // Without Chromium or the build a plain false joins the results, so tests that could not run
  // make the whole run fail.
  const results = [...others, canBrowse && (await browserTests(browserReport))];

  // The browser report is listed only when those tests were started, since otherwise nothing has
  // written it.
  const { passed, failed, skipped } = countAll([unitReport, ...(canBrowse ? [browserReport] : [])]);
  rmSync(folder, { recursive: true });
  console.log(`\n${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
  return results.every(Boolean) ? 0 : 1;
});
