import type { Browser, Page } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';
import { startSignedIn } from '../../e2e/app';
import { addContacts, openContacts, placeOfLetter } from '../../e2e/manyContacts';
import { appPage } from './page';

const FEW = 50;
const MANY = 5000;
const ROUNDS = 5;

/** Milliseconds from what the user does, an event of this kind, until the page has painted a text. */
async function answer(page: Page, kind: string, text: string, act: () => Promise<void>) {
  await page.evaluate(
    ([wantedKind, wantedText]) => {
      const isShown = (element: Element) => {
        const { left, top } = element.getBoundingClientRect();
        return left < innerWidth && top > 0 && top < innerHeight;
      };
      const look = (start: number, answered: (ms: number) => void) => {
        const texts = [...document.querySelectorAll('[dir=auto]')];
        if (texts.some((element) => element.textContent === wantedText && isShown(element)))
          requestAnimationFrame((now) => answered(now - start));
        else requestAnimationFrame(() => look(start, answered));
      };
      const answered = new Promise<number>((resolve) => {
        const begin = ({ timeStamp }: Event) => look(timeStamp, resolve);
        addEventListener(wantedKind!, begin, { once: true, capture: true });
      });
      Object.assign(globalThis, { answered: () => answered });
    },
    [kind, text],
  );
  await act();
  return page.evaluate(() => (globalThis as unknown as { answered(): number }).answered());
}

/** Opens the contacts, searches and jumps to a letter, as often as it takes for a fair number. */
async function workWith(page: Page) {
  const rounds: number[][] = [];
  for (let round = 0; round <= ROUNDS; round++) {
    const opened = await answer(page, 'click', 'An 0', () => openContacts(page));
    await wait(1000); // the page slides in
    const field = page.getByRole('textbox', { name: '搜索' });
    await field.click();
    const found = await answer(page, 'keydown', 'Tang 0', () => page.keyboard.press('t'));
    await field.fill('');
    const { x, y } = await placeOfLetter(page, 'T');
    const reached = await answer(page, 'mousedown', 'Tang 0', () => page.mouse.click(x, y));
    await page.goBack();
    await wait(1000);
    // The first round loads the screen.
    if (round) rounds.push([opened, found, reached]);
  }
  return [0, 1, 2].map((index) => {
    const times = rounds.map((times) => times[index]!).sort((a, b) => a - b);
    return Math.round(times[Math.floor(ROUNDS / 2)]!);
  });
}

/** How soon the page answers somebody who knows many people, beside one who knows few. */
export async function measureContacts(
  browser: Browser,
  baseURL: string,
  agencyPort: number,
  slower: number,
) {
  const results: string[] = [];
  for (const count of [MANY, FEW]) {
    const { context, page } = await appPage(browser, baseURL, agencyPort);
    await addContacts(page, count);
    await startSignedIn(page);
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
    const [opened, found, reached] = await workWith(page);
    results.push(`open in ${opened} ms, a search in ${found} ms, a letter in ${reached} ms`);
    await context.close();
  }
  return `${results[0]}  (${FEW}: ${results[1]})`;
}
