import type { Page } from '@playwright/test';
import type { AxeResults, RunOptions } from 'axe-core';
import { expect, test, untilItStands } from './app';

/** The agency's green, blue, reds and orange are given, though they and white stand out too little. */
const GIVEN_COLOURS = ['#159e7d', '#42a6da', '#f44848', '#fa5e5b', '#fe796f', '#ff9800'];

interface Colours {
  fgColor: string;
  bgColor: string;
}

const isGiven = ({ fgColor, bgColor }: Colours) =>
  (bgColor === '#ffffff' && GIVEN_COLOURS.includes(fgColor)) ||
  (fgColor === '#ffffff' && GIVEN_COLOURS.includes(bgColor));

interface Axe {
  axe?: { run: (options: RunOptions) => Promise<AxeResults> };
}

/** Foreign pages in frames are not the app's to mend. */
const OPTIONS: RunOptions = { resultTypes: ['violations'], iframes: false };

/** What keeps people from reading or using the page. */
async function obstacles(page: Page) {
  // To read this script takes longer than a look at the page: once for each that loads is enough.
  if (!(await page.evaluate(() => 'axe' in globalThis)))
    await page.addScriptTag({ path: require.resolve('axe-core/axe.min.js') });
  const { violations } = await page.evaluate(
    (options) => (globalThis as Axe).axe!.run(options),
    OPTIONS,
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html, any: [check] }) => ({ id, html, check })))
    .filter(({ id, check }) => id !== 'color-contrast' || !isGiven(check!.data as Colours))
    .map(({ id, html, check }) => `${id}: ${html} ${check?.message}`);
}

/** Hints in empty inputs that stand out too little; the other look doesn't see them. */
const paleHints = (page: Page) =>
  page.evaluate(() => {
    const channels = (colour: string) => colour.match(/[\d.]+/g)!.map(Number);
    const brightness = (colour: string) => {
      const [red = 0, green = 0, blue = 0] = channels(colour).map((value) => {
        const share = value / 255;
        return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
      });
      return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
    };
    const groundOf = (element: Element): string => {
      const { backgroundColor } = getComputedStyle(element);
      const isClear = channels(backgroundColor)[3] === 0;
      return isClear && element.parentElement ? groundOf(element.parentElement) : backgroundColor;
    };
    const contrast = (input: Element) => {
      const hint = brightness(getComputedStyle(input, '::placeholder').color);
      return (brightness(groundOf(input)) + 0.05) / (hint + 0.05);
    };
    return [...document.querySelectorAll(':placeholder-shown')]
      .filter((input) => input.checkVisibility({ visibilityProperty: true }))
      .map((input) => `${input.getAttribute('placeholder')}: ${contrast(input).toFixed(1)}`)
      .filter((line) => Number(line.split(': ').pop()) < 4.5);
  });

/** Small controls that a finger misses 19 points beside their middle. */
const hardToHit = (page: Page) =>
  page.evaluate(() => {
    const controls = document.querySelectorAll(
      'button, input, textarea, [role=tab], [role=checkbox], [role=switch], div[role=link]',
    );
    const isHard = (control: Element) => {
      const { x, y, width, height } = control.getBoundingClientRect();
      const isHit = (right: number, down: number) =>
        control.contains(document.elementFromPoint(x + width / 2 + right, y + height / 2 + down));
      if (Math.min(width, height) >= 40 || !isHit(0, 0)) return false;
      return !(isHit(-19, 0) && isHit(19, 0) && isHit(0, -19) && isHit(0, 19));
    };
    return [...controls].filter(isHard).map(({ outerHTML }) => outerHTML);
  });

/** Coloured buttons have round ends, but for bars as wide as the page. */
const withCorners = (page: Page) =>
  page.evaluate(() => {
    const isColoured = (colour: string) => {
      const [red, green, blue, opacity = 1] = colour.match(/[\d.]+/g)!.map(Number);
      return opacity > 0 && Math.max(red!, green!, blue!) - Math.min(red!, green!, blue!) > 60;
    };
    return [...document.querySelectorAll('button, [role=button]')]
      .filter((button) => {
        const { backgroundColor, borderTopLeftRadius } = getComputedStyle(button);
        const { width, height } = button.getBoundingClientRect();
        return (
          isColoured(backgroundColor) &&
          width < document.getElementById('root')!.clientWidth &&
          parseFloat(borderTopLeftRadius) < height / 2 - 1
        );
      })
      .map(({ outerHTML }) => outerHTML);
  });

export async function expectForEverybody(page: Page) {
  await untilItStands(page);
  expect.soft(await obstacles(page)).toEqual([]);
  expect.soft(await paleHints(page)).toEqual([]);
  expect.soft(await hardToHit(page)).toEqual([]);
  expect.soft(await withCorners(page)).toEqual([]);
}

/** On the page on top: what it covers is hidden, but there. */
export const shown = (page: Page, name: string) =>
  page
    .getByText(name, { exact: true })
    .or(page.getByLabel(name, { exact: true }))
    .filter({ visible: true })
    .last();

type Step = [press: string, opens: string];

/** These lead back to what was looked at before. */
const WAYS_BACK = ['返回', '取消', '关闭'];

/** Presses one thing after the other, and looks at what each of them opens. */
export async function follow(page: Page, ...steps: Step[]) {
  for (const [press, opens] of steps)
    await test.step(press, async () => {
      await shown(page, press).click();
      await expect(shown(page, opens)).toBeVisible();
      if (!WAYS_BACK.includes(press)) await expectForEverybody(page);
    });
}

/** The same from the developer's page of an area, which opens every screen by its name. */
export async function followFrom(page: Page, area: string, ...steps: Step[]) {
  await page.goto(`/dev/${area}`);
  await follow(page, ...steps);
}
