import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { acceptTerms, agree, expect, openApp, startSignedIn, test } from './app';

/** The agency's green, blue, reds and orange are given, though they and white stand out too little. */
const GIVEN_COLOURS = ['#159e7d', '#42a6da', '#f44848', '#fa5e5b', '#ff9800'];

interface Colours {
  fgColor: string;
  bgColor: string;
}

const isGiven = ({ fgColor, bgColor }: Colours) =>
  (bgColor === '#ffffff' && GIVEN_COLOURS.includes(fgColor)) ||
  (fgColor === '#ffffff' && GIVEN_COLOURS.includes(bgColor));

/** What keeps people from reading or using the page. */
async function obstacles(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .options({ resultTypes: ['violations'] })
    .setLegacyMode() // the other one opens a page for each look
    .analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html, any: [check] }) => ({ id, html, check })))
    .filter(({ id, check }) => id !== 'color-contrast' || !isGiven(check!.data as Colours))
    .map(({ id, html, check }) => `${id}: ${html} ${check?.message}`);
}

/** Small controls that a finger misses 19 points beside their middle. */
const hardToHit = (page: Page) =>
  page.evaluate(() => {
    const controls = document.querySelectorAll(
      'button, input, textarea, [role=tab], [role=checkbox], [role=switch], div[role=link]',
    );
    const isHard = (control: Element) => {
      const { x, y, width, height } = control.getBoundingClientRect();
      const isHit = (right: number, down: number) =>
        control.contains(document.elementFromPoint(x + width / 2 + right, y + height / 2 + down));
      if (Math.min(width, height) >= 40 || !isHit(0, 0)) return false;
      return !(isHit(-19, 0) && isHit(19, 0) && isHit(0, -19) && isHit(0, 19));
    };
    return [...controls].filter(isHard).map(({ outerHTML }) => outerHTML);
  });

/** Once the page stands, and nothing fades in any more. */
async function expectForEverybody(page: Page) {
  await page.waitForFunction(() =>
    document
      .getAnimations()
      .every(({ effect }) => effect?.getComputedTiming().iterations === Infinity),
  );
  expect.soft(await obstacles(page)).toEqual([]);
  expect.soft(await hardToHit(page)).toEqual([]);
}

/** On the page on top: what it covers is hidden, but there. */
const shown = (page: Page, name: string) =>
  page
    .getByText(name, { exact: true })
    .or(page.getByLabel(name, { exact: true }))
    .filter({ visible: true })
    .last();

/** Presses one thing after the other, and looks at what each of them opens. */
async function follow(page: Page, ...steps: [press: string, opens: string][]) {
  for (const [press, opens] of steps)
    await test.step(press, async () => {
      await shown(page, press).click();
      await expect(shown(page, opens)).toBeVisible();
      await expectForEverybody(page);
    });
}

test('the way in is there for everybody', async ({ page }) => {
  await openApp(page);
  await expect(page.getByRole('dialog')).toBeVisible();
  await expectForEverybody(page);
  await follow(page, ['《隐私政策》', '隐私条款的确认和接纳']);
  await page.goBack();
  await agree(page);
  await acceptTerms(page);
  await expectForEverybody(page);
  await follow(page, ['快速登录', '获取验证码'], ['获取验证码', '手机号码格式不正确']);
});

test('the tabs, chats and contacts are there for everybody', async ({ page }) => {
  test.slow(); // many pages
  await startSignedIn(page);
  await expect(shown(page, '音乐列表')).toBeVisible();
  await expectForEverybody(page);
  await follow(
    page,
    ['我的', '退出登录'],
    ['退出登录', '确定'],
    ['取消', '个人数据'],
    ['查看头像', '关闭'],
    ['关闭', '个人数据'],
    ['200001', '注销账户'],
    ['头像', '确定'],
    ['确定', '选择照片'],
    ['取消', '注销账户'],
    ['返回', '个人数据'],
    ['消息', '关西六日小团'],
    ['关西六日小团', '聊天设置'],
    ['表情', '[微笑]'],
    ['更多', '举报'],
    ['举报', '请选择举报原因'],
    ['取消', '更多'],
    ['聊天设置', '群成员'],
    ['群名称', '确定'],
    ['取消', '群名称'],
    ['返回', '更多'],
    ['返回', '联系人'],
    ['联系人', '添加朋友'],
    ['安然', '开始聊天'],
  );
});

test('the sign-in of travellers is there for everybody', async ({ page }) => {
  await page.goto('/dev/biz');
  await follow(page, ['TravellerLoginPage', '验证码登录'], ['账号密码登录', '忘记密码?']);
});

test('the posters are there for everybody', async ({ page }) => {
  await startSignedIn(page);
  await follow(
    page,
    ['海报', '自选海报'],
    ['更新要点', '确定'],
    ['确定', '早中晚报'],
    ['早中晚报', '摘要'],
    ['摘要', '确定'],
    ['确定', '备注'],
    ['海报已生成', '020-88880001'],
    ['保存', '保存到本地'],
  );
});

test('the making of posters is there for everybody', async ({ page }) => {
  await page.goto('/dev/posters');
  await follow(
    page,
    ['PosterTemplatePage', '下一步'],
    ['下一步', '编辑海报'],
    ['选择二维码', '抖音码'],
  );
  await page.goto('/dev/posters');
  await follow(page, ['PosterVideoPage', '选择视频'], ['选择二维码', '默认个人品牌二维码']);
});

test('the calendars and short lists of places are there for everybody', async ({ page }) => {
  await page.goto('/dev/pickers');
  await follow(page, ['日历', '往返，每天有价格'], ['往返，每天有价格', '¥98']);
  await page.goto('/dev/places');
  await follow(page, ['选择地点', '短列表：飞机'], ['短列表：飞机', '热门城市']);
});

test('orders and their payment are there for everybody', async ({ page }) => {
  await startSignedIn(page);
  await follow(
    page,
    ['我的跟单', '查看订单'],
    ['待支付', '查看订单'],
    ['查看订单', '联系人信息'],
    ['订票人支付', '支付剩余时间'],
    ['生成支付二维码', '复制'],
    ['分享给订票人', '复制文本'],
  );
});

test('the library of films is there for everybody', async ({ page }) => {
  await startSignedIn(page);
  await follow(
    page,
    ['培训学院', '热门视频'],
    ['筛选', '热门标签'],
    ['重置', '上传'],
    ['分类视频', '更多航空'],
    ['更多航空', '航空'],
  );
});

test('the music is there for everybody', async ({ page }) => {
  await startSignedIn(page);
  await follow(
    page,
    ['音乐列表', '下载庭院午后'],
    ['歌曲详情', '关闭'],
    ['关闭', '下载列表'],
    ['下载列表', '石板路'],
  );
});

test("travellers' certificates are there for everybody", async ({ page }) => {
  await startSignedIn(page);
  await follow(
    page,
    ['旅客信息', '证件号码'],
    ['E11583819', '保存并提交'],
    ['性别', '取消'],
    ['取消', '保存并提交'],
    ['有效期至', '确定'],
  );
});

test('the courses are there for everybody', async ({ page }) => {
  await startSignedIn(page);
  await follow(
    page,
    ['培训学院', '学习大纲'],
    ['学习大纲', '西北大环线'],
    ['西北大环线', '课程简介'],
    ['目录', '课程'],
    ['评论', '发表评论'],
    ['发表评论', '提交'],
    ['返回', '发表评论'],
    ['详情', '更多'],
    ['更多', '课程列表'],
  );
});
