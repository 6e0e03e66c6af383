import { readFileSync } from 'node:fs';
import { openSandbox } from '../../agency/client';
import { startAgency } from '../../agency/server';
import { runCommand } from '../lib/processes';
import { pagesOf } from './pages';
import { startPhone, type Phone } from './phone';
import { userOf, type User } from './user';
import { start, ways } from './ways';

type Step = readonly [name: string, take: (user: User) => Promise<unknown>];

const parts: Record<string, (phone: Phone) => Promise<Step[]>> = {
  ways: async () => Object.entries(ways),
  pages: pagesOf,
};

/** Where everything fails nobody waits for the end. */
const MOST_FAILURES = 10;

/** Keeps what goes wrong anywhere in the phone, and tells it with the step in which it did. */
function watchSteps() {
  let faults = new Set<string>();
  const onFault = (fault: unknown) => void faults.add(String(fault).split('\n')[0]!);
  process.on('uncaughtException', onFault).on('unhandledRejection', onFault);
  const succeeds = async (name: string, step: () => Promise<unknown>) => {
    faults = new Set();
    await step().catch(onFault);
    if (faults.size) console.log(`FAILED ${name}: ${[...faults].join('; ')}`);
    return faults.size === 0;
  };
  return { onFault, succeeds };
}

/** Signs in on a phone of its own, with this bundle, and takes one part of the test. */
runCommand(async () => {
  const [bundle, part] = process.argv.slice(2) as [string, string];
  const { port, url } = await startAgency({ port: 0 });
  const agency = openSandbox(url);
  await agency.messaging.letAnswer();

  const { onFault, succeeds } = watchSteps();
  const phone = startPhone(readFileSync(bundle, 'utf8'), {
    port,
    headers: agency.headers,
    onFault,
  });
  const user = userOf(phone);
  if (!(await succeeds('sign in', () => start(user)))) return 1;

  const navigator = phone.app.globals.navigatorInstance!;
  const home = navigator.top;
  const count = { passed: 0, failed: 0 };
  for (const [name, step] of await parts[part]!(phone)) {
    count[(await succeeds(name, () => step(user))) ? 'passed' : 'failed']++;
    phone.closeAlerts();
    if (count.failed === MOST_FAILURES) break;
    if (navigator.top !== home) navigator.popToRoute(home);
  }
  console.log(`${part}: ${count.passed} passed, ${count.failed} failed`);
  return count.failed ? 1 : 0;
});
