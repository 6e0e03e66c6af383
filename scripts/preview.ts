import { howToSignIn } from './lib/agency';
import { startPreview } from './lib/preview';
import { exitCode, onStopSignal } from './lib/processes';

const webPort = Number(process.env.WEB_PORT ?? 8081);
const agencyPort = Number(process.env.AGENCY_PORT ?? 8090);

async function main() {
  const preview = await startPreview(webPort, agencyPort);
  onStopSignal(preview.stop);
  console.log(`\n  The app runs at ${preview.url}\n${howToSignIn(agencyPort)}`);
  process.exitCode = await exitCode(preview.agency);
  await preview.stop();
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
