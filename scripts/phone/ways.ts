/*
 * Scripts what a person taps and types in the app, as named functions over a `User` that the
 * runner takes one after another on a single phone. `start` has to come first, since the entries
 * of `ways` begin on the home page it leads to. Nothing is asserted outright: `press`, `type`,
 * `see` and `follow` throw when what they look for never shows, and that rejection fails the step.
 */
import type { User } from './user';

const PASSWORD = 'demo1234';

async function signIn(user: User) {
  await user.type('输入员工账号/手机号码/邮箱', '13800000001');
  await user.type('输入密码', PASSWORD);
  await user.press(/^我已阅读/);
  await user.press('登录');
  await user.see('工作应用');
}

export async function start(user: User) {
  await user.press('同意');
  await signIn(user);
}

async function signInEmployee(user: User, account: string) {
  await user.press('工作台');
  await user.press('企业差旅');
  await user.type('账号/手机号码/邮箱', account);
  await user.type('密码', PASSWORD);
  await user.press('登录');
}

/** Begins on the page of a placed order. Web pages show their address, and who their server hears. */
async function payOnWebsite(user: User) {
  // `see` returns the page's whole text, so what stands before `/booking/` is the site that the
  // later addresses are built on.
  const [site] = (await user.see(/\/ordersucceed\?.*"UserCode"/)).split('/booking/');
  // Encoded, the result's own `?id=7` stays inside the value of `ReturnUrl`.
  const result = encodeURIComponent(`${site}/booking/paid?id=7`);
  await user.follow(`${site}/Mpay?ReturnUrl=${result}`);
  // Payment apps open beside the page, which then goes on to the result.
  await user.follow('weixin://wap/pay');
  // The space after the 7 ends the address, so `id=71` would not match.
  await user.see(/\/booking\/paid\?id=7 /);
  await user.follow(`${site}/alipay/cashier`);
  await user.see(/\/booking\/paid\?id=7 /);
}

async function readOtherSite(user: User) {
  await user.follow('https://news.example/');
  // The lookahead refuses a text that names "UserCode" after the address, while the agency's own
  // order page must contain it.
  await user.see(/^https:\/\/news\.example\/ (?!.*"UserCode")/);
}

/** What people do on their phones. That it stands at the agency shows in what comes back from there. */
export const ways: Record<string, (user: User) => Promise<unknown>> = {
  async 'write to a customer, who answers'(user) {
    await user.press(/消息$/);
    await user.press(/^李静怡/);
    await user.type('消息', '谢谢');
    await user.press('发送');
    await user.see(/^(您太客气了|应该我谢您才对)/);
  },

  async 'save a certificate'(user) {
    await user.press('工作台');
    await user.press('旅客信息');
    await user.press(/^宋雪梅/);
    await user.type('出生地点', '杭州');
    await user.press('保存并提交');
    // Opening the traveller again shows what was saved, not what was just typed.
    await user.press(/^宋雪梅/);
    await user.see('杭州');
  },

  async 'approve an order'(user) {
    await signInEmployee(user, '13900000002');
    const waiting = await user.see(/^\d+$/);
    await user.press(/^待我审批\d/);
    await user.press('审批同意');
    await user.see('审批已同意');
    await user.press('返回');
    // With 3 orders waiting before the approval, a 2 has to show now.
    await user.see(String(Number(waiting) - 1));
  },

  async 'sign out, and book a flight for somebody else'(user) {
    await user.press('我的');
    await user.press('退出登录');
    await user.see(/^您确定要退出/);
    await user.press('确定');
    await signIn(user);
    await signInEmployee(user, '13900000001');
    await user.press('机票');
    await user.press('因私');
    await user.press('单程');
    await user.press(/^出发地/);
    await user.press('广州');
    await user.press(/^目的地/);
    await user.press('北京');
    await user.press('搜索');
    await user.press(/CZ3101/);
    await user.press(/^订/);
    await user.press('下一步');
    // Nobody is chosen as passenger yet, so 下一步 must first bring up this request.
    await user.see('请选择乘机人');
    await user.press('确定');
    await user.press('新增旅客');
    await user.press(/^韩伟/);
    await user.press('确定');
    await user.press('下一步');
    await user.press('提交订单');
    await payOnWebsite(user);
    await readOtherSite(user);
  },
};
