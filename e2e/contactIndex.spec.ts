/*
 * Tests the contact list at a size where scrolling and searching become hard: 5,000 people for the
 * letter index and 1,000 for the search. Both tests add the contacts, sign in and open the list,
 * in that order. Contacts are named by a surname and a number, so the first of a group, such as
 * "Tang 0", shows where the list has come to stand.
 */
import { expect, startSignedIn, test, visibleText } from './app';
import { addContacts, openContacts, placeOfLetter } from './manyContacts';

test('a finger slides over the letters, and 5,000 contacts follow it', async ({ page }) => {
  await addContacts(page, 5000);
  await startSignedIn(page);
  await openContacts(page);
  await expect(page.getByLabel('字母索引')).toBeVisible();

  // Beside the letters, but above them, the rows reach to the edge.
  await visibleText(page, '新的朋友').click({ trial: true }); // not while the page still slides
  const { y: top } = (await visibleText(page, '新的朋友').boundingBox())!;
  await page.mouse.click(page.viewportSize()!.width - 5, top);
  await expect(page.getByRole('heading', { name: '新的朋友' })).toBeVisible();
  await page.getByLabel('返回').filter({ visible: true }).last().click();
  await page.getByLabel('字母索引').click({ trial: true }); // not while the page still slides

  const finger = await page.context().newCDPSession(page);
  // The cast only satisfies the protocol's typing; the type given is sent as it is, with an empty
  // list of points when the finger lifts.
  const touch = (type: string, ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type: type as 'touchStart', touchPoints });
  await touch('touchStart', await placeOfLetter(page, 'B'));
  await expect(visibleText(page, 'Bai 0')).toBeInViewport();
  // The finger stays down over four letters in a row, and the list must end at the last of them,
  // T, not at one it passed.
  for (const letter of ['F', 'K', 'R', 'T'])
    await touch('touchMove', await placeOfLetter(page, letter));
  await expect(visibleText(page, 'Tang 0')).toBeInViewport();
  await touch('touchEnd');

  // A plain click on a letter has to work as well after the finger has been lifted.
  const { x, y } = await placeOfLetter(page, 'M');
  await page.mouse.click(x, y);
  await expect(visibleText(page, 'Ma 0')).toBeInViewport();
});

test('a search takes every letter and shows what it found from the top, wherever the list stood', async ({
  page,
}) => {
  await addContacts(page, 1000);
  await startSignedIn(page);
  await openContacts(page);
  const search = page.getByRole('textbox', { name: '搜索' });
  const find = async (text: string, found: string) => {
    await search.click();
    // The pause between keys lets the list react to each letter; a key or the focus lost on the
    // way shows in the value checked next.
    await page.keyboard.type(text, { delay: 60 });
    await expect(search).toHaveValue(text);
    await expect(visibleText(page, found)).toBeInViewport();
  };
  await page.mouse.move(100, 400);
  await page.mouse.wheel(0, 15); // the search still shows
  await find('wang', 'Wang 0');

  // Where the search stands above the list, the list may be anywhere.
  await search.fill('');
  await visibleText(page, '标签联系人').click();
  await visibleText(page, '添加标签').click();
  await visibleText(page, '管理用户').click();
  const first = page.getByRole('checkbox', { name: 'An 0' });
  await first.click({ trial: true });
  await page.mouse.wheel(0, 5000);
  // Makes sure the list really moved, since otherwise the search below would start from the top
  // and prove nothing.
  await expect(first).not.toBeInViewport();
  await find('wang', 'Wang 0');
});
