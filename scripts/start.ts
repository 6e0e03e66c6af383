/*
 * Runs the local agency and the app's development server as child processes, and holds back their
 * output until the agency answers and the app's script has been asked for once. After a good build
 * that output is dropped; otherwise all of it is printed, so that the cause can be read. The ports
 * are checked before either process starts.
 */
import type { ChildProcess } from 'node:child_process';
import { agencyPort } from '../agency/settings';
import { agencyAnswers, startAgency, welcome } from './lib/agency';
import { openInBrowser } from './lib/browser';
import { expoCli, expoEnvironment } from './lib/build';
import { answerOf, requirePorts, webPort } from './lib/ports';
import { forever, runCommand, startNode, whileRunning } from './lib/processes';
import { settingsFromEnvironment } from './settings';

/** Keeps back what a program prints until `show` is called with what to do about it. */
function holdOutput(child: ChildProcess) {
  let held: string | undefined = '';
  for (const stream of [child.stdout, child.stderr])
    stream?.on('data', (text: Buffer) => {
      // Only `undefined` means that output passes through; an empty string still holds it back.
      if (held === undefined) process.stdout.write(text);
      else held += text.toString();
    });
  return (what: 'everything' | 'only what follows') => {
    if (what === 'everything') process.stdout.write(held ?? '');
    held = undefined;
  };
}

function startApp() {
  const env = {
    ...expoEnvironment,
    CI: undefined, // would switch off reloading on edits
    EXPO_PUBLIC_DEV_PAGE: '1',
    EXPO_PUBLIC_SETTINGS: JSON.stringify(settingsFromEnvironment()),
  };
  const args = ['start', '--web', '--localhost', '--port', String(webPort)];
  return startNode([expoCli, ...args], { env, stdio: ['ignore', 'pipe', 'pipe'] });
}

/** Has the app's script built, so that the first page is quick, and answers whether that worked. */
async function buildOnce(address: string) {
  const page = await (await answerOf(address)).text();
  // In HTML an `&` of the address is written `&amp;`, which would garble the query if it were
  // fetched as it stands. Without a script tag, `/` asks for the page again.
  const script = /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&') ?? '/';
  const response = await fetch(new URL(script, address));
  // Reading to the end waits for the whole script, not just for the headers.
  await response.arrayBuffer();
  return response.ok;
}

runCommand(async () => {
  const address = `http://127.0.0.1:${webPort}/`;
  await requirePorts(webPort, agencyPort);
  console.log('Starting the app and the local agency; the first time takes half a minute …');
  const agency = startAgency(agencyPort, ['ignore', 'pipe', 'pipe']);
  const app = startApp();
  const programs = { 'The local agency': agency, "The app's server": app };
  const showOutput = [holdOutput(agency), holdOutput(app)];
  let isBuilt = false;
  try {
    const ready = [buildOnce(address), agencyAnswers(agencyPort)] as const;
    [isBuilt] = await whileRunning(programs, Promise.all(ready));
  } finally {
    // `isBuilt` is still false when the waiting throws, and also when the script comes with an
    // error status.
    for (const show of showOutput) show(isBuilt ? 'only what follows' : 'everything');
  }
  console.log(welcome(webPort, agencyPort));
  openInBrowser(address);
  return whileRunning(programs, forever);
});
