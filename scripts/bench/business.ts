/*
 * Measures the business travel area as a signed-in employee sees it: its home, an application
 * awaiting approval and the long list of decided orders. Each measure opens its own page through
 * openHome, with a manager's phone number that decides what he sees, and closes the context at the
 * end. The first two hand a repeatable look to measureLooks; the third times the pages of a list
 * itself.
 */
import type { Browser, Page } from '@playwright/test';
import { button, expect, startSignedIn, tab, visibleText } from '../../e2e/app';
import { signInEmployee } from '../../e2e/biz';
import { measureLooks } from './memory';
import { appPage, median } from './page';

const MANAGER = '13900000002';
/** In his company journeys are approved. */
const JOURNEY_MANAGER = '13900000005';

async function openHome(browser: Browser, baseURL: string, agencyPort: number, phone: string) {
  const opened = await appPage(browser, baseURL, agencyPort);
  // The flights are added before the sign-in, so that they are there when the app first asks.
  await opened.agency.addMany({ referenceFlights: 10 });
  await startSignedIn(opened.page);
  await signInEmployee(opened.page, phone);
  return opened;
}

export async function measureHome(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page } = await openHome(browser, baseURL, agencyPort, MANAGER);
  // Leaves the home first: a look opens it and goes back, ending where it began, so that it can be
  // repeated.
  await button(page, '返回').click();
  const result = await measureLooks(page, async () => {
    await button(page, '企业差旅').click();
    await expect(button(page, /CZ3101/)).toBeVisible();
    await button(page, '返回').click();
  });
  await context.close();
  return result;
}

/** A journey for which the applicant has ten flights in mind. */
export async function measureApplication(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page } = await openHome(browser, baseURL, agencyPort, JOURNEY_MANAGER);
  const result = await measureLooks(page, async () => {
    await button(page, /待您审批/).click();
    // Ten, as many as openHome adds; the two numbers have to change together.
    await expect(visibleText(page, /CZ310[16]/)).toHaveCount(10);
    await button(page, '返回').click();
  });
  await context.close();
  return result;
}

/** Milliseconds from the end of the list that shows until it has grown by another page. */
const nextPage = (page: Page) =>
  page.evaluate(async () => {
    const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
    // Screens underneath may still be in the document. Only a visible element with long content
    // that scrolls by itself is taken for the list.
    const lists = [...document.querySelectorAll('div')].filter(
      (one) => one.checkVisibility({ visibilityProperty: true }) && one.scrollHeight > 2000,
    );
    const list = lists.find((one) => getComputedStyle(one).overflowY === 'auto')!;
    const height = list.scrollHeight;
    const start = performance.now();
    list.scrollTop = height;
    let now = start;
    // Growth below 500 pixels, such as a line that says it is loading, does not count as a page.
    // After 20 seconds the wait ends without an error, and about 20,000 is returned as the time.
    while (list.scrollHeight < height + 500 && now - start < 20_000) now = await frame();
    return now - start;
  });

const PAGES = 100;
const COMPARED = 5;

/** How long an approver waits for the hundredth page of what he has decided, compared with the second. */
export async function measureDecided(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page, agency } = await openHome(browser, baseURL, agencyPort, MANAGER);
  await agency.addMany({ decidedOrders: 2 * 10 * PAGES });
  await button(page, /^待我审批/)
    .first()
    .click();
  await tab(page, '已完成').click();
  await expect(visibleText(page, /订单审批申请/).first()).toBeVisible();
  const times: number[] = [];
  while (times.length < PAGES) times.push(await nextPage(page));
  await context.close();
  // The first page is already there, so times[0] belongs to the second. Medians of five even out
  // single slow pages: 200 ms at the end against 100 ms at the start give "2.00 times the second".
  const [first, last] = [median(times.slice(0, COMPARED)), median(times.slice(-COMPARED))];
  return `${(last / first).toFixed(2)} times the second  (${Math.round(last)} ms to ${Math.round(first)} ms)`;
}
