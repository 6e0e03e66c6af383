/*
 * Finds out whether a playing song costs more script work when the library is long. Two pages stay
 * open side by side, one with 1000 tracks and one with 30, both playing their first track. Their
 * script time is read before and after the same seconds, five times over, and the medians are set
 * in proportion.
 */
import type { Browser } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';
import { startSignedIn, visibleText } from '../../e2e/app';
import { appPage, median } from './page';

const FEW = 30;
const MANY = 1000;
const ROUNDS = 5;
const SECONDS = 4;

/**
 * IDs and names start at 1, and the first name is the one tapped later. All tracks share one sound
 * file, so the song is the same on both pages.
 */
const tracks = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    ID: index + 1,
    MusicName: `第${index + 1}首歌`,
    UserName: '苏晓雯',
    Labels: [{ Name: '流行' }],
    MusicDetails: [{ Url: '/weekend.mp3' }],
  }));

/** The library with so many tracks; the panel shows how far the first one has played. */
async function playOneOf(count: number, browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page } = await appPage(browser, baseURL, agencyPort);
  // Set before signing in, so that no request for the library gets past it. The header lets the
  // page read the answer although it comes from another origin.
  await page.route(/method=MusicXSer\.MusicGets/, (route) =>
    route.fulfill({
      json: { TotalResults: count, Musics: tracks(count) },
      headers: { 'Access-Control-Allow-Origin': '*' },
    }),
  );
  await startSignedIn(page);
  await visibleText(page, '音乐列表').click();
  await visibleText(page, '第1首歌').first().click();
  await page.getByRole('button', { name: '歌曲详情' }).click();
  // Waits until a second has played, so that loading and starting the song stay out of the
  // measurement.
  await visibleText(page, '00:00:01').waitFor();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable');
  return {
    /** Milliseconds that the page's scripts have run so far. */
    async scriptMs() {
      // The browser counts this in seconds and adds up from the start, so a single reading says
      // little; callers take the difference of two.
      const { metrics } = await devTools.send('Performance.getMetrics');
      return 1000 * metrics.find(({ name }) => name === 'ScriptDuration')!.value;
    },
    close: () => context.close(),
  };
}

/** What a playing song costs beside many tracks and beside few, in the same seconds. */
export async function measureMusic(browser: Browser, baseURL: string, agencyPort: number) {
  // The order matters: place 0 is the long library and place 1 the short one, in each round and in
  // the result.
  const pages = [
    await playOneOf(MANY, browser, baseURL, agencyPort),
    await playOneOf(FEW, browser, baseURL, agencyPort),
  ];
  // Both pages are read together, so whatever else the machine does in that time weighs on both.
  const scripts = () => Promise.all(pages.map(({ scriptMs }) => scriptMs()));
  const rounds: number[][] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const before = await scripts();
    await wait(SECONDS * 1000);
    const after = await scripts();
    // Milliseconds of script per second of play: from 1200 to 1280 in four seconds is 20.
    rounds.push(after.map((ms, index) => (ms - before[index]!) / SECONDS));
  }
  await Promise.all(pages.map(({ close }) => close()));
  const [many, few] = [0, 1].map((index) => median(rounds.map((round) => round[index]!)));
  return `${(many! / few!).toFixed(2)} times the script work beside ${FEW} tracks  (${many!.toFixed(1)} ms to ${few!.toFixed(1)} ms a second)`;
}
