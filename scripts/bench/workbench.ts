import type { Browser, BrowserContextOptions } from '@playwright/test';
import { startSignedIn } from '../../e2e/app';
import { median } from './page';

type Stored = BrowserContextOptions['storageState'];

/** How long a signed-in adviser waits for his tiles, compared with others who wait for the form. */
export async function measureWorkbench(
  browser: Browser,
  baseURL: string,
  runs: number,
  start: (text: string, stored?: Stored) => Promise<{ ms: number }>,
) {
  const context = await browser.newContext({ baseURL });
  await startSignedIn(await context.newPage());
  const stored = await context.storageState();
  await context.close();

  const tiles: number[] = [];
  const form: number[] = [];
  // By turns, so that both meet the same machine; the first pair warms up.
  for (let run = 0; run <= runs; run++) {
    const pair = [await start('音乐列表', stored), await start('Ormida管理系统')] as const;
    if (run === 0) continue;
    tiles.push(pair[0].ms);
    form.push(pair[1].ms);
  }
  const [tilesMs, formMs] = [median(tiles), median(form)];
  return `${(tilesMs / formMs).toFixed(2)} times the start up to the form  (${Math.round(tilesMs)} ms to ${Math.round(formMs)} ms)`;
}
