import { rmSync } from 'node:fs';
import type { Settings } from '../../src/settings';
import { expoCli, expoEnvironment } from '../lib/build';
import { freePorts } from '../lib/ports';
import { exitCode, startNode } from '../lib/processes';
import { serveBuild } from '../lib/webServer';

/** Builds and serves one of the small pages in this folder that the app is compared with. */
export async function servePage(name: string, settings: Settings) {
  const root = `scripts/bench/${name}`;
  const args = [expoCli, 'export', '--platform', 'web', '--output-dir', 'dist', root];
  if ((await exitCode(startNode(args, { env: { ...expoEnvironment, CI: '1' } }))) !== 0)
    throw new Error(`The page "${name}" could not be built.`);
  const { webPort } = await freePorts();
  const server = await serveBuild(`${root}/dist`, webPort, settings);
  return {
    url: `http://127.0.0.1:${webPort}/`,
    close: () => {
      server.close();
      server.closeAllConnections();
      rmSync(`${root}/dist`, { recursive: true, force: true });
    },
  };
}

export const median = (numbers: number[]) =>
  [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)]!;
