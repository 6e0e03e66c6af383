import type { User } from './user';

const PASSWORD = 'demo1234';

export async function signIn(user: User) {
  await user.press('同意');
  await user.type('输入员工账号/手机号码/邮箱', '13800000001');
  await user.type('输入密码', PASSWORD);
  await user.press(/^我已阅读/);
  await user.press('登录');
  await user.see('工作应用');
}

async function signInEmployee(user: User) {
  await user.press('工作台');
  await user.press('企业差旅');
  await user.type('账号/手机号码/邮箱', '13900000002');
  await user.type('密码', PASSWORD);
  await user.press('登录');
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
    await user.press(/^宋雪梅/);
    await user.see('杭州');
  },

  async 'approve an order'(user) {
    await signInEmployee(user);
    const waiting = await user.see(/^\d+$/);
    await user.press(/^待我审批\d/);
    await user.press('审批同意');
    await user.see('审批已同意');
    await user.press('返回');
    await user.see(String(Number(waiting) - 1));
  },
};
