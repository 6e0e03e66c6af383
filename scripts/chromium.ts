/*
 * Awaits requireChromium as a command and returns 0 once it succeeds.
 */
import { requireChromium } from './lib/chromium';
import { runCommand } from './lib/processes';

runCommand(async () => {
  await requireChromium();
  return 0;
});
