import type { Browser } from '@playwright/test';
import { button, expect, startSignedIn, visibleText } from '../../e2e/app';
import { employees, signInEmployee } from '../../e2e/biz';
import { findOrder } from '../../e2e/orderCards';
import { measureLooks } from './memory';
import { appPage } from './page';

/** Somebody looks at one order again and again: flights there and back, of which some were changed. */
export async function measureOrder(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page } = await appPage(browser, baseURL, agencyPort);
  await startSignedIn(page);
  await signInEmployee(page, employees.chen.phone);
  await button(page, '我的订单').click();
  await findOrder(page, 'T700001');
  await expect(button(page, '查看订单')).toHaveCount(1);
  const result = await measureLooks(page, async () => {
    await button(page, '查看订单').click();
    await expect(visibleText(page, '换票号:').first()).toBeVisible();
    await button(page, '返回').click();
  });
  await context.close();
  return result;
}
