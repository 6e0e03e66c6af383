/*
 * Measures in a real browser how smoothly long lists scroll, and whether the chat being read stays
 * in place when others arrive. Each run opens a fresh page, waits for its rows, slows the
 * processor and turns a synthetic wheel while the page notes the time of each frame. The page is
 * driven through its global functions. Rates are given as the median of the runs, movement as the
 * worst of them.
 */
import type { Browser, CDPSession, Page } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';
import { listsPage, median } from './page';

const RUNS = 5;
const DISTANCE = 12_000;
/**
 * Speed is in pixels a second, so a distance of 12,000 takes about three seconds.
 */
const WHEEL = {
  x: 195,
  y: 400,
  speed: 4000,
  gestureSourceType: 'mouse',
} as const;

/** What the page offers. */
declare const draw: (name: string) => void;
declare const receive: () => void;
declare const loadOlder: () => void;
/** When each frame was drawn. */
declare const frames: number[];

/** Opens a list, whose rows have come with this text. */
async function openList(browser: Browser, url: string, list: string, row: string, slower: number) {
  const { context, page } = await listsPage(browser, url);
  // The function runs inside the page and cannot see variables from here, so the name goes along
  // as an argument.
  await page.evaluate((name) => draw(name), list);
  await page.getByText(row).first().waitFor();
  await wait(500);
  // Slowed only once the rows are there, so that opening the list does not take longer as well.
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  return { page, devTools, close: () => context.close() };
}

const countFrames = (page: Page) =>
  page.evaluate(() => {
    // Starts a new array each time, which the function below finds as a global. The callback asks
    // for the next frame itself and goes on until the page closes.
    Object.assign(globalThis, { frames: [] });
    const note = (time: number) => {
      frames.push(time);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
  });

/** While a fast wheel turns. */
export async function framesPerSecond(page: Page, devTools: CDPSession, yDistance: number) {
  await countFrames(page);
  await devTools.send('Input.synthesizeScrollGesture', { ...WHEEL, yDistance });
  // Frames less one gives the gaps between them: 181 frames over 3000 ms are 180 * 1000 / 3000 =
  // 60 a second. The rate covers the time from the first noted frame to the last.
  return page.evaluate(() => ((frames.length - 1) * 1000) / (frames.at(-1)! - frames[0]!));
}

/** How smoothly a list scrolls from its first row on. */
export async function measureFrames(
  browser: Browser,
  url: string,
  list: string,
  row: string,
  slower: number,
) {
  const frames: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const { page, devTools, close } = await openList(browser, url, list, row, slower);
    // A negative distance scrolls down, away from the first row; the chat below uses a positive
    // one and goes up to older messages.
    frames.push(await framesPerSecond(page, devTools, -DISTANCE));
    await close();
  }
  return `${Math.round(median(frames))} frames a second at a fast wheel`;
}

/** How many points a text in sight moves while chats come below and above. */
async function movement(page: Page) {
  // Keeps hold of one element, the first text more than 200 points below the top edge, so that the
  // same text is measured after each change.
  const text = await page.evaluateHandle(() =>
    [...document.querySelectorAll('[dir=auto]')].find(
      (element) => element.getBoundingClientRect().top > 200,
    ),
  );
  const place = () => text.evaluate((element) => element!.getBoundingClientRect().top);
  const places = [await place()];
  await page.evaluate(() => receive());
  await wait(300);
  places.push(await place());
  await page.evaluate(() => loadOlder());
  await wait(300);
  places.push(await place());
  // The span of all three places also catches a text that jumps and comes back: 300, 320, 300
  // gives 20, where last less first would give 0.
  return Math.max(...places) - Math.min(...places);
}

/** How smoothly 10,000 chats scroll, and whether what is read keeps its place. */
export async function measureScrolling(browser: Browser, url: string, slower: number) {
  const frames: number[] = [];
  const moves: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const { page, devTools, close } = await openList(browser, url, 'chat', '第 9999 条', slower);
    frames.push(await framesPerSecond(page, devTools, DISTANCE));
    // Lets the scrolling settle, as leftover motion would count as movement of the text.
    await wait(500);
    moves.push(await movement(page));
    await close();
  }
  return `${Math.round(median(frames))} frames a second at a fast wheel; what is read moves ${Math.max(...moves)} points when others come`;
}
