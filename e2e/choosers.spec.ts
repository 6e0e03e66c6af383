/*
 * Runs one test for each group of the table below, and checks that leaving a chooser hands nothing
 * over while a double tap on its confirming button hands over one answer. Answers pile up on the
 * page during a group, so each round compares with the count it took at its start.
 */
import { button, doubleTap, expect, openSignedIn, test, visibleText } from './app';

/** What an order asks of each page that it opens, and what is pressed there to choose something. */
const choosers = {
  地址抬头分享: [
    ['选择收件地址', 'radio', '确定'],
    ['选择发票抬头', 'radio', '确定'],
  ],
  保险签证现金券: [
    ['保险，国际往返', 'checkbox', '确定'],
    ['签证，国际往返', 'checkbox', '确定'],
    ['现金券，国内机票', undefined, /^¥30/],
  ],
  旅客: [['旅客，国内机票', 'checkbox', '确定']],
} as const;

for (const [group, pages] of Object.entries(choosers))
  test(`${group}: who goes back has chosen nothing, and two taps choose once`, async ({ page }) => {
    await openSignedIn(page, '/dev/travellers');
    await button(page, group).click();
    for (const [name, role, choose] of pages) {
      const answers = visibleText(page, /^得到/);
      const before = await answers.count();
      const open = async () => {
        await button(page, name).click();
        // Without a role there is nothing to tick first: the button that starts with ¥30 is itself
        // the choice.
        if (role) await page.getByRole(role).filter({ visible: true }).first().click();
        // Waits until the button could be pressed, so that going back leaves a page on which
        // something was ready to be chosen.
        await button(page, choose).first().click({ trial: true });
      };
      await open();
      await page.goBack();
      await expect(button(page, name)).toBeVisible();
      await expect(answers).toHaveCount(before);

      await open();
      await doubleTap(page, button(page, choose).first());
      await expect(answers).toHaveCount(before + 1);
      await expect(visibleText(page, /^得到\d/)).toHaveCount(0);
      await expect(button(page, name)).toBeVisible();
    }
  });
