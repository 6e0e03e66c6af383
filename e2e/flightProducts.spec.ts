/*
 * Adds a day trip to a flight order, changes the number of it and takes it out again. The sheet
 * keeps its choice between openings, and the price on the page has to follow each confirmation.
 */
import { button, doubleTap, expect, openSignedIn, test, visibleText } from './app';
import { fares } from './flights';

test('what there is to do at the destination goes into the order, as often as it was chosen', async ({
  page,
  agency,
}) => {
  await openSignedIn(page, '/dev/flights');
  await button(page, 'CabinSelectPage').click();
  await fares(page).first().click();

  const product = button(page, /富士山河口湖一日游/);
  const radio = (name: RegExp) => page.getByRole('radio', { name });
  const confirm = button(page, '确定');
  await product.click();
  await radio(/¥ 560/).first().click();
  const luxury = radio(/^豪华套餐/);
  await luxury.click();
  await button(page, /^增加/).click();
  // The second tap must neither count twice nor reach what lies under the sheet.
  await doubleTap(page, confirm);
  await expect(product).toContainText(/已选：豪华套餐.* \| 成人 \| .*份数2/);
  // Two at 1008 each.
  await expect(visibleText(page, /^¥2016$/)).toBeVisible();

  await product.click();
  await expect(luxury).toBeChecked();
  // Two taps bring the number from 2 to 0, where it can go no lower; confirming 0 removes the
  // product.
  await doubleTap(page, button(page, /^减少/));
  await expect(button(page, /^减少/)).toBeDisabled();
  await confirm.click();
  await expect(product).not.toContainText('已选');
  await expect(visibleText(page, /^¥0$/)).toBeVisible();
  // The second time nothing had to load.
  expect(await agency.requests('ProductCatalog.PPSalesUnitByCondition')).toHaveLength(1);
});
