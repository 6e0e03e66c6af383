import { openSandbox } from '../../agency/client';
import { startAgency } from '../../agency/server';
import { runCommand } from '../lib/processes';
import { buildBundle } from './bundle';
import { pagesOf } from './pages';
import { startPhone } from './phone';
import { userOf } from './user';
import { signIn, ways } from './ways';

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

/** Uses the phone's finished bundle as people do, and opens each of its pages. */
runCommand(async () => {
  const [bundle, { port, url }] = await Promise.all([buildBundle(), startAgency({ port: 0 })]);
  const readable = bundle.isReadable();
  const agency = openSandbox(url);
  await agency.messaging.letAnswer();

  const { onFault, succeeds } = watchSteps();
  const phone = startPhone(bundle.text, { port, headers: agency.headers, onFault });
  const user = userOf(phone);
  if (!(await succeeds('sign in', () => signIn(user)))) return 1;

  const navigator = phone.app.globals.navigatorInstance!;
  const home = navigator.top;
  const count = { passed: 0, failed: 0 };
  for (const [name, step] of [...Object.entries(ways), ...(await pagesOf(phone))]) {
    count[(await succeeds(name, () => step(user))) ? 'passed' : 'failed']++;
    if (count.failed === MOST_FAILURES) break;
    if (navigator.top !== home) navigator.popToRoute(home);
  }
  console.log(`${count.passed} passed, ${count.failed} failed`);
  return (await readable) && !count.failed ? 0 : 1;
});
