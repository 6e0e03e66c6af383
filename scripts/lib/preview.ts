import { existsSync } from 'node:fs';
import { settingsFromEnvironment } from '../settings';
import { agencyIsReady, startAgency } from './agency';
import { build, folderOf } from './build';
import { requireFree } from './ports';
import { stop } from './processes';
import { serveBuild } from './webServer';

/**
 * Serves the finished browser build, made first when there is none, with a local agency of its
 * own. Answers once both can be used; `ended` settles when the agency ends.
 */
export async function startPreview(webPort: number, agencyPort: number) {
  await requireFree({ WEB_PORT: webPort, AGENCY_PORT: agencyPort });
  if (!existsSync(`${folderOf.web}/index.html`)) await build('web');
  const agency = startAgency(agencyPort);
  try {
    await agencyIsReady(agency, agencyPort);
    const settings = settingsFromEnvironment(process.env, agencyPort);
    const server = await serveBuild(folderOf.web, webPort, settings);
    return {
      url: `http://127.0.0.1:${webPort}/`,
      agency,
      stop: async () => {
        server.close();
        server.closeAllConnections();
        await stop(agency);
      },
    };
  } catch (error) {
    await stop(agency);
    throw error;
  }
}
