import { expect, startSignedIn, test, visibleText } from './app';
import { addContacts, openContacts, placeOfLetter } from './manyContacts';

test('a finger slides over the letters, and 5,000 contacts follow it', async ({ page }) => {
  await addContacts(page, 5000);
  await startSignedIn(page);
  await openContacts(page);
  await expect(page.getByLabel('字母索引')).toBeVisible();

  // Beside the letters, but above them, the rows reach to the edge.
  const { y: top } = (await visibleText(page, '新的朋友').boundingBox())!;
  await page.mouse.click(page.viewportSize()!.width - 5, top);
  await expect(page.getByRole('heading', { name: '新的朋友' })).toBeVisible();
  await page.getByLabel('返回').filter({ visible: true }).last().click();
  await expect(page.getByLabel('字母索引')).toBeInViewport({ ratio: 1 });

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
