/*
 * Times the saving of a film in its frame, from the click to the browser's download event, and
 * compares the median of three runs with the film's length.
 */
import type { Browser } from '@playwright/test';
import { chooseFilm, openComposer } from '../../e2e/filmPosters';
import { appPage, median } from './page';

const FILM = { path: 'agency/messaging/files/film.mp4', seconds: 8 };
const RUNS = 3;

/** How long an adviser waits for his film in its frame, beside the time that the film plays. */
export async function measureComposing(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page } = await appPage(browser, baseURL, agencyPort, 3);
  await openComposer(page);
  await chooseFilm(page, FILM.path);
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const start = Date.now();
    // Waits from before the click, or a quick download could be missed.
    const saved = page.waitForEvent('download');
    await page.getByRole('button', { name: '保存', exact: true }).click();
    await saved;
    times.push((Date.now() - start) / 1000);
    await page.getByRole('button', { name: '确定' }).click();
    await page.goBack();
  }
  await context.close();
  const seconds = median(times);
  // A median of 12 s for the film of 8 s gives "1.50 times".
  return `${(seconds / FILM.seconds).toFixed(2)} times the film's length  (${seconds.toFixed(1)} s to ${FILM.seconds} s)`;
}
