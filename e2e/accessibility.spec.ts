/*
 * Leads through the app area by area and puts its pages to the checks for everybody. A test starts
 * at the first screen, signed in as an adviser, or at a named page of a development area, and then
 * follows pairs of texts. The second text of a pair is often the first of the next, so the pairs
 * form one path and their order matters. Each test has a browser context and demo data of its own,
 * so none relies on another.
 */
import { acceptTerms, agree, expect, openApp, startSignedIn, tab, test } from './app';
import { expectForEverybody, follow, followFrom, shown } from './everybody';

test('the way in is there for everybody', async ({ page }) => {
  await openApp(page);
  // Waits for the question of the first start, so that the check covers the dialog and not a page
  // still empty.
  await expect(page.getByRole('dialog')).toBeVisible();
  await expectForEverybody(page);
  await follow(page, ['《隐私政策》', '隐私条款的确认和接纳']);
  // Back to the question, which has to be answered before the sign-in form can be used.
  await page.goBack();
  await agree(page);
  await acceptTerms(page);
  await expectForEverybody(page);
  // No number has been typed, so asking for a code ends in the complaint about its format.
  await follow(page, ['快速登录', '获取验证码'], ['获取验证码', '手机号码格式不正确']);
});

test("the tabs and one's own data are there for everybody", async ({ page }) => {
  await startSignedIn(page);
  // Signing in waits for the tabs alone; the content of the first one may come later, and would be
  // left out of the check.
  await expect(shown(page, '音乐列表')).toBeVisible();
  await expectForEverybody(page);
  // Signing out is opened and then cancelled, as the pairs after it need the adviser still signed
  // in.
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
  );
});

test('chats are there for everybody', async ({ page }) => {
  await startSignedIn(page);
  await follow(
    page,
    ['消息', '关西六日小团'],
    ['关西六日小团', '聊天设置'],
    ['表情', '[微笑]'],
    ['更多', '举报'],
    ['举报', '请选择举报原因'],
  );
});

test('contacts and the settings of a chat are there for everybody', async ({ page }) => {
  await startSignedIn(page);
  await tab(page, '消息').click();
  await shown(page, '关西六日小团').click();
  // The name of the group is opened and cancelled, so it stays as it was. The two steps back then
  // lead to the chat and from there to the tabs, where the contacts are.
  await follow(
    page,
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
  const area = 'biz';
  // Each call sets out from a page named by its first text, so these forms are reached without
  // filling in the one before. No adviser is signed in here.
  await followFrom(page, area, ['TravellerLoginPage', '验证码登录'], ['账号密码登录', '忘记密码?']);
  await followFrom(page, area, ['Register', '立即注册']);
  await followFrom(page, area, ['ForgetPassword', '下一步']);
  await followFrom(page, area, ['NewPassword', '确认修改']);
  await followFrom(page, area, ['BindPhone', '立即绑定']);
});

test('the posters are there for everybody', async ({ page }) => {
  await startSignedIn(page);
  // The number near the end is the phone of the adviser who is signed in by default. Starting with
  // another adviser would break that step.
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
  await followFrom(
    page,
    'posters',
    ['PosterTemplatePage', '下一步'],
    ['下一步', '编辑海报'],
    ['选择二维码', '抖音码'],
  );
  await followFrom(
    page,
    'posters',
    ['PosterVideoPage', '选择视频'],
    ['选择二维码', '默认个人品牌二维码'],
  );
});

test('the calendars and short lists of places are there for everybody', async ({ page }) => {
  await followFrom(page, 'pickers', ['日历', '往返，每天有价格'], ['往返，每天有价格', '¥98']);
  await followFrom(page, 'places', ['选择地点', '短列表：飞机'], ['短列表：飞机', '热门城市']);
});

test('orders and their payment are there for everybody', async ({ page }) => {
  await startSignedIn(page);
  // The list is narrowed to orders that await payment before one is opened, since the later steps
  // need an order that can still be paid.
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
  // The details of the song are closed first, because the list of downloads is opened from the
  // page beneath them.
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
  // The form for a comment is opened and left by going back, so nothing is submitted.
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

test('a traveller and his certificates can be had for an order by everybody', async ({ page }) => {
  await startSignedIn(page);
  await followFrom(
    page,
    'travellers',
    ['PassengerListPage', '确定'],
    ['新增', '提交'],
    ['身份证', '取消'],
    ['取消', '提交'],
    ['扫描上传', '资料要求'],
  );
  await followFrom(page, 'travellers', ['EmployeeTravellerEditPage', '提交']);
});

test('what goes with a booking is there for everybody', async ({ page }) => {
  await startSignedIn(page);
  await followFrom(page, 'travellers', ['InsuranceSelectPage', '确定']);
  await followFrom(page, 'travellers', ['CashCouponPage', '激活现金券'], ['详细信息', '已使用']);
  // The sharing sheet is cancelled before the address is chosen: both are opened from the same
  // page.
  await followFrom(
    page,
    'travellers',
    ['地址抬头分享', '选择收件地址'],
    ['分享一家酒店', '复制链接'],
    ['取消', '选择收件地址'],
    ['选择收件地址', '确定'],
    ['新增', '提交'],
    ['选择地区', '取消'],
  );
});
