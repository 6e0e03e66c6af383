import type { Page } from '@playwright/test';
import { tab } from './app';

const NAMES =
  'An Bai Cao Deng E Feng Gao He Jiang Ke Liu Ma Ni Ou Pan Qian Ren Sun Tang Wang Xu Yang';
const FAMILIES = NAMES.split(' ');

/** Gives the adviser so many contacts more: "An 0", "Bai 0" and so on, as many under each letter. */
export const addContacts = (page: Page, count: number) =>
  page.route('**/actions/IM/Proxy/GetContacts', async (route) => {
    const response = await route.fetch();
    const contacts = (await response.json()) as { Users: object[] };
    for (let index = 0; index < count; index++) {
      const Pinyin = FAMILIES[index % FAMILIES.length]!;
      const Name = `${Pinyin} ${Math.trunc(index / FAMILIES.length)}`;
      contacts.Users.push({ User: { IMNr: String(50_000 + index), Name, Pinyin } });
    }
    await route.fulfill({ response, json: contacts });
  });

/** From the tabs to the home of the contacts. */
export async function openContacts(page: Page) {
  await tab(page, '消息').click();
  await page.getByLabel('联系人', { exact: true }).filter({ visible: true }).click();
}

/** Where a letter of the index stands. */
export async function placeOfLetter(page: Page, letter: string) {
  const shown = page.getByLabel('字母索引').getByText(letter, { exact: true });
  const { x, y, width, height } = (await shown.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}
