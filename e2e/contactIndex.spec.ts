import { expect, startSignedIn, test, visibleText } from './app';
import { addContacts, openContacts, placeOfLetter } from './manyContacts';

test('a finger slides over the letters, and 5,000 contacts follow it', async ({ page }) => {
  await addContacts(page, 5000);
  await startSignedIn(page);
  await openContacts(page);
  await expect(page.getByLabel('字母索引')).toBeVisible();

  const finger = await page.context().newCDPSession(page);
  const touch = (type: string, ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type: type as 'touchStart', touchPoints });
  await touch('touchStart', await placeOfLetter(page, 'B'));
  await expect(visibleText(page, 'Bai 0')).toBeInViewport();
  for (const letter of ['F', 'K', 'R', 'T'])
    await touch('touchMove', await placeOfLetter(page, letter));
  await expect(visibleText(page, 'Tang 0')).toBeInViewport();
  await touch('touchEnd');

  const { x, y } = await placeOfLetter(page, 'M');
  await page.mouse.click(x, y);
  await expect(visibleText(page, 'Ma 0')).toBeInViewport();
});
