/*
 * Starts the app's preview with the local agency on their configured ports, prints the welcome,
 * and then waits without an end of its own while the agency runs.
 */
import { agencyPort } from '../agency/settings';
import { welcome } from './lib/agency';
import { targetFrom } from './lib/build';
import { webPort } from './lib/ports';
import { startPreview } from './lib/preview';
import { forever, runCommand, whileRunning } from './lib/processes';

runCommand(async () => {
  const { agency } = await startPreview(webPort, agencyPort, targetFrom(process.argv));
  console.log(welcome(webPort, agencyPort));
  return whileRunning({ 'The local agency': agency }, forever);
});
