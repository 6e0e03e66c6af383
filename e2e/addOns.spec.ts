/*
 * Tests the choosers for insurance, visas and coupons that go with an order. Each test opens a
 * chooser from the developer's page, chooses, confirms, and reads the result that this page
 * prints. Reopening a chooser hands it the earlier choice, which is how the tests see whether a
 * choice survives lost or failed answers. Faults are set just before the request they are to hit
 * and count for one call.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, input, openSignedIn, test, visibleText } from './app';

/** The developer's page opens them as orders do, and shows what comes back. */
async function startAtAddOns(page: Page) {
  await openSignedIn(page, '/dev/travellers');
  await button(page, '保险签证现金券').click();
}

const choice = (page: Page, name: string | RegExp) =>
  page.getByRole('checkbox', { name }).filter({ visible: true });
const answer = (page: Page, text: string | RegExp) => expect(visibleText(page, text)).toBeVisible();

test('insurance stays the plan that was chosen, whatever happens to its list', async ({
  page,
  agency,
}) => {
  await startAtAddOns(page);
  const open = () => button(page, '保险，国际往返').click();
  await open();
  await choice(page, /家庭版/).click();
  // The second touch falls while the chooser slides away, and must not change the result or press
  // anything beneath.
  await doubleTap(page, button(page, '确定'));
  await answer(page, /^得到：.*"InsurancePlanCode":"C"/);

  await agency.fault('ProductsSys.MultiProductsSearch', { kind: 'silence', times: 1 });
  await open();
  // The list has not arrived, yet confirming has to keep plan C rather than clear it.
  await button(page, '确定').click();
  await answer(page, /^得到：.*"InsurancePlanCode":"C"/);

  // At the same price there is another plan of this product.
  await agency.fault('ProductsSys.MultiProductsSearch', { kind: 'status500', times: 1 });
  await open();
  await button(page, '重试').click();
  await expect(choice(page, /家庭版/)).toBeChecked();
  // Exactly one box may be checked: matching by price alone would mark the other plan as well.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await button(page, '确定').click();
  await answer(page, /^得到：.*"InsurancePlanCode":"C"/);

  // Pressing the chosen plan again takes the choice back, so confirming gives null.
  await open();
  await choice(page, /家庭版/).click();
  await button(page, '确定').click();
  await answer(page, '得到：null');
});

test("an order made from an application's flights gets its visa", async ({ page }) => {
  await startAtAddOns(page);
  await button(page, '签证，出差申请的航班').click();
  await choice(page, /日本三年多次/).click();
  await button(page, '确定').click();
  await answer(page, /^得到：.*"CountryCode":"JP"/);
});

test('a coupon is activated by its number, and shows although the answer was lost', async ({
  page,
  agency,
}) => {
  await startAtAddOns(page);
  await button(page, '现金券，国内机票').click();
  await expect(button(page, /^¥30/)).toHaveCount(1);
  const activate = async (number: string) => {
    await input(page, '输入10位数券码激活现金券').fill(number);
    await button(page, '激活现金券').click();
  };
  const told = async (text: string) => {
    await expect(page.getByRole('alertdialog')).toContainText(text);
    // The alert has to go before the next number can be typed.
    await page.getByRole('alertdialog').getByRole('button').click();
  };
  await activate('8800000009');
  await told('该现金券已过期');
  await agency.fault('Payment.RechargeCoupon', { kind: 'answerLost', times: 1 });
  // The hyphen and the space must be dropped: this becomes 8800000001, the code expected below.
  // Its answer is lost, so the second coupon in the list is the proof that it was activated.
  await activate('88000-000 01');
  await expect(button(page, /^¥30/)).toHaveCount(2);
  await activate('8800000002');
  await told('券已成功激活，不满足本次订单使用条件');

  // The last of the two is the one just activated.
  await doubleTap(page, button(page, /^¥30/).last());
  await answer(page, /^得到：.*"CcpCode":"8800000001"/);
  await button(page, '现金券，国内机票').click();
  await expect(button(page, /已选$/)).toHaveCount(1);
  await button(page, '不使用').click();
  await answer(page, '得到：null');
});
