import type { Page } from '@playwright/test';
import { button, expect, input, test, untilItStands, visibleText } from './app';

test.use({ viewport: { width: 360, height: 780 } });

/** So large do many people over fifty have the texts of their phone. */
const SCALE = 1.3;

/** In a browser the toolkit takes all texts for as large as usual; the app asks it to make room. */
const tellScale = (page: Page) =>
  page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const script = await response.text();
    await route.fulfill({
      response,
      body: script.replaceAll('fontScale:1,', `fontScale:${SCALE},`),
    });
  });

/** Makes texts larger as the phone does: up to the limit that each was given. */
const growTexts = (page: Page) =>
  page.evaluate((scale) => {
    interface Component {
      type: unknown;
      return: Component | null;
      memoizedProps: { allowFontScaling?: boolean; maxFontSizeMultiplier?: number } | null;
    }
    const isTold = ({ memoizedProps }: Component) =>
      memoizedProps?.allowFontScaling === false || !!memoizedProps?.maxFontSizeMultiplier;
    /** A text inside another one has the limit of that one, unless it was given its own. */
    const growthOf = (element: Element): { letters: number; lines: number } => {
      const key = Object.keys(element).find((name) => name.startsWith('__reactFiber'));
      let component = (element as unknown as Record<string, Component>)[key!]!.return;
      while (component && typeof component.type !== 'string' && !isTold(component))
        component = component.return;
      if (!component || typeof component.type === 'string')
        return element.matches('[dir=auto]')
          ? { letters: scale, lines: scale }
          : growthOf(element.parentElement!);
      const { allowFontScaling, maxFontSizeMultiplier = scale } = component.memoizedProps!;
      if (allowFontScaling === false) return { letters: 1, lines: 1 };
      return { letters: Math.min(scale, maxFontSizeMultiplier), lines: scale };
    };
    const grown = [...document.querySelectorAll<HTMLElement>('[dir=auto], [dir=auto] span')].map(
      (element) => {
        const { fontSize, lineHeight } = getComputedStyle(element);
        const { letters, lines } = growthOf(element);
        return {
          element,
          fontSize: parseFloat(fontSize) * letters,
          lineHeight: parseFloat(lineHeight) * lines,
        };
      },
    );
    for (const { element, fontSize, lineHeight } of grown) {
      element.style.fontSize = `${fontSize}px`;
      if (lineHeight) element.style.lineHeight = `${lineHeight}px`;
    }
  }, SCALE);

/** Texts that lie over one another or leave their box, and figures that the end of a line tears. */
const unreadable = (page: Page) =>
  page.evaluate(() => {
    const range = document.createRange();
    const texts = [...document.querySelectorAll('[dir=auto]')].filter(
      (text) =>
        text.textContent?.trim() &&
        getComputedStyle(text).fontFamily !== 'iconfont' &&
        text.checkVisibility({ visibilityProperty: true, opacityProperty: true }),
    );
    /** Without the free room above and below the letters. */
    const linesOf = (text: Element) => {
      range.selectNodeContents(text);
      const { width } = text.getBoundingClientRect();
      return [...range.getClientRects()].map(({ x, y, width: length, height }) => {
        const free = Math.max(0, height - parseFloat(getComputedStyle(text).fontSize)) / 2 + 1;
        return new DOMRect(x, y + free, Math.min(length, width), height - 2 * free);
      });
    };
    /** What is drawn around a text, or cuts it; nothing does where it scrolls. */
    const boxOf = (element: Element): Element | undefined => {
      const { backgroundColor, borderTopWidth, overflowY } = getComputedStyle(element);
      if (/auto|scroll/.test(overflowY)) return undefined;
      const isClear = backgroundColor === 'rgba(0, 0, 0, 0)' && borderTopWidth === '0px';
      return isClear && overflowY === 'visible' ? boxOf(element.parentElement!) : element;
    };
    const leavesBox = (text: Element) => {
      const box = boxOf(text.parentElement!)?.getBoundingClientRect();
      if (!box) return false;
      return linesOf(text).some(
        ({ top, bottom, left, right }) =>
          Math.max(box.top - top, bottom - box.bottom, box.left - left, right - box.right) > 1,
      );
    };
    const isTorn = (text: Element) => {
      const letters = document.createTreeWalker(text, NodeFilter.SHOW_TEXT);
      while (letters.nextNode()) {
        const node = letters.currentNode as Text;
        for (const { 0: figures, index } of node.data.matchAll(/[¥\d][\d.,:/-]+/g)) {
          range.setStart(node, index);
          range.setEnd(node, index + figures.length);
          if (new Set([...range.getClientRects()].map(({ y }) => y)).size > 1) return true;
        }
      }
      return false;
    };
    const lines = texts.flatMap((text) => linesOf(text).map((line) => ({ text, line })));
    const isCovered = (text: Element) =>
      lines.some(
        (one) =>
          one.text === text &&
          lines.some(
            (other) =>
              other.text !== text &&
              Math.min(one.line.right, other.line.right) - Math.max(one.line.x, other.line.x) > 1 &&
              Math.min(one.line.bottom, other.line.bottom) - Math.max(one.line.y, other.line.y) > 1,
          ),
      );
    return texts
      .filter((text) => leavesBox(text) || isTorn(text) || isCovered(text))
      .map(({ textContent }) => textContent);
  });

/** What shows stands in sight: to scroll there would lay other texts under the page's bar. */
for (const [area, presses, shown] of [
  ['flights', ['航班卡片'], '国内；最后一个没有座位'],
  ['trains', ['车次'], '两天后到达，长站名'],
  ['trains', ['TrainDetailPage'], '二等座'],
  ['hotels', ['HotelSearchPage'], '搜索'],
  ['travellers', ['编辑旅客', '添加旅客'], '扫描上传'],
  ['pickers', ['日历', '每天有价格'], '¥98'],
] as const)
  test(`large texts have room: ${presses.join(', ')}`, async ({ page }) => {
    await tellScale(page);
    await page.goto(`/dev/${area}`);
    for (const name of presses) await button(page, name).click();
    await expect(visibleText(page, shown).first()).toBeVisible();
    await untilItStands(page);
    await growTexts(page);
    expect(await unreadable(page)).toEqual([]);
  });

test('the number that a code is sent to shows as a whole', async ({ page }) => {
  await tellScale(page);
  await page.goto('/dev/biz');
  await button(page, 'TravellerLoginPage').click();
  const number = input(page, '手机号码');
  await number.fill('13900000001');
  await growTexts(page);
  expect(await number.evaluate((field) => field.scrollWidth - field.clientWidth)).toBe(0);
});
