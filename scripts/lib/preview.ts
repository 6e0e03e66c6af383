import { settingsFromEnvironment } from '../settings';
import { agencyAnswers, startAgency } from './agency';
import { build, folderOf, isOutdated, type Target } from './build';
import { requirePorts } from './ports';
import { stop, whileRunning } from './processes';
import { serveBuild } from './webServer';

/**
 * Serves the finished browser build, made anew when its sources have changed, with a local agency of its
 * own. Answers once both can be used.
 */
export async function startPreview(webPort: number, agencyPort: number, target: Target = 'web') {
  await requirePorts(webPort, agencyPort);
  if (isOutdated(target)) await build(target);
  const agency = startAgency(agencyPort);
  await whileRunning({ 'The local agency': agency }, agencyAnswers(agencyPort));
  const settings = settingsFromEnvironment(process.env, agencyPort);
  const server = await serveBuild(folderOf[target], webPort, settings);
  return {
    url: `http://127.0.0.1:${webPort}/`,
    agency,
    stop: async () => {
      server.close();
      server.closeAllConnections();
      await stop(agency);
    },
  };
}
