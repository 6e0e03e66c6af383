/*
 * Walks through the business travel screens, from the sign-in to the wizard for a new employee,
 * and hands them to the shared helpers that judge whether everybody can use them. A test either
 * starts as a given employee and follows the app from the home, or opens an area by name and goes
 * in from there. The steps are pairs: a label to press, then a text that belongs to the screen it
 * leads to. Within one list each pair sets out from where the pair before it ended, so their order
 * cannot be changed freely.
 */
import { test } from './app';
import { employees, startAsEmployee } from './biz';
import { expectForEverybody, follow, followFrom, shown } from './everybody';

const { chen, zhou } = employees;

test("a client company's way in is there for everybody", async ({ page }) => {
  await followFrom(
    page,
    'biz',
    ['BizLoginPage', '忘记密码?'],
    ['忘记密码?', '下一步'],
    ['返回', '快速登录'],
    ['快速登录', '发送验证码'],
    ['国家或地区代码', '+852'],
    ['返回', '快速登录'],
    ['无Tovanta账号?', '提交'],
  );
  // The walk above ends on the application form, so this one sets out from the area again to reach
  // a screen with an entry of its own.
  await followFrom(page, 'biz', ['ResetPassword', '完成']);
});

test("an employee's home and orders are there for everybody", async ({ page }) => {
  await startAsEmployee(page, chen.phone);
  // The pairs below name only the screens that they lead to, so the home where they begin gets its
  // own check.
  await expectForEverybody(page);
  await follow(
    page,
    ['我的订单', '查看订单'],
    ['查看订单', '聊天'],
    ['返回', '查看订单'],
    ['筛选', '产品类型'],
    ['取消', '筛选'],
    ['返回', '邀请有礼'],
    ['邀请有礼', '活动规则'],
    ['返回', '我的顾问'],
    ['我的顾问', '拨打电话'],
  );
});

test('an order of any kind is there for everybody', async ({ page }) => {
  await followFrom(
    page,
    'orders',
    ['订单', '保险说明'],
    ['返回', '订单操作'],
    ['订单操作', '请联系营业员'],
    ['返回', 'FlightChange'],
    ['FlightChange', '确定'],
  );
  await followFrom(page, 'orders', ['订单状态', '重新通知']);
  await followFrom(page, 'orders', ['审批进度', '催他一下']);
});

test('an order of flights is there for everybody', async ({ page }) => {
  await startAsEmployee(page, chen.phone);
  await followFrom(
    page,
    'flights',
    ['订单', '国内往返'],
    ['国内往返', '下一步'],
    ['行程单', '配送方式'],
    ['下一步', '提交订单'],
  );
});

test("an employee's account is there for everybody", async ({ page }) => {
  await startAsEmployee(page, chen.phone);
  await follow(
    page,
    ['我的账号', '退出登录'],
    ['头像', '选择相册'],
    ['取消', '退出登录'],
    ['姓名', '确定'],
    ['返回', '退出登录'],
    ['性别', '取消'],
  );
});

test("an employee's papers and rules are there for everybody", async ({ page }) => {
  await startAsEmployee(page, chen.phone);
  // The account page is already a target in the test above, so here it is only passed through.
  await shown(page, '我的账号').click();
  await follow(
    page,
    ['证件信息', '护照'],
    ['护照', '完成'],
    ['返回', '护照'],
    ['返回', '退出登录'],
    ['航司常用卡', '新增航司卡'],
    ['新增航司卡', '完成'],
    ['返回', '新增航司卡'],
    ['返回', '退出登录'],
    ['差旅政策', '国内机票差旅政策'],
    ['返回', '退出登录'],
    ['审批规则', '审批人:部门经理'],
  );
});

test('travel applications are there for everybody', async ({ page }) => {
  // Filing an application needs an employee who may do so: zhou gets the form, while lin would
  // only be told that the entrance is closed to him.
  await startAsEmployee(page, zhou.phone);
  await follow(
    page,
    ['出差申请', '提交'],
    ['出差原因', '确定'],
    ['取消', '提交'],
    ['出发城市', '国内城市'],
    ['返回', '提交'],
    ['列表', '查看明细'],
    ['查看明细', '主页'],
  );
});

test('the search for flights is there for everybody', async ({ page }) => {
  await startAsEmployee(page, chen.phone);
  await follow(
    page,
    ['机票', '搜索'],
    ['乘客', '选择乘客'],
    ['取消', '乘客'],
    ['因公', '选择员工'],
    ['多航段', '添加航段'],
    ['舱位', '确定'],
  );
});

test('approvals are there for everybody', async ({ page }) => {
  await startAsEmployee(page, employees.lin.phone);
  await expectForEverybody(page);
  await followFrom(page, 'biz', ['OrderApprovalListPage', '审批同意'], ['筛选', '产品类型']);
  // The second start puts another approver in place of the first: orders wait for lin,
  // applications for this one.
  await startAsEmployee(page, employees.he.phone);
  // The refusal is opened and then cancelled, so the list is left undecided and its entries can
  // still be opened afterwards.
  await followFrom(
    page,
    'biz',
    ['ApplicationApprovalListPage', '审批同意'],
    ['审批拒绝', '取消'],
    ['取消', '审批同意'],
    ['查看订单', '审批通过'],
  );
});

test('the choice of employees, and a new one, are there for everybody', async ({ page }) => {
  await startAsEmployee(page, chen.phone);
  const area = 'biz';
  await followFrom(
    page,
    area,
    ['EmployeeSelectPage', '王志强'],
    ['王志强', '员工差旅标准'],
    ['筛选', '总经办'],
  );
  // Each step of the wizard is opened on its own, so none depends on the fields of the step before
  // it.
  await followFrom(page, area, ['EmployeeAddWizard', '下一步'], ['所属组织', '技术中心']);
  await followFrom(page, area, ['EmployeePolicyStep', '保存'], ['成本中心', '添加']);
  await followFrom(page, area, ['EmployeeAccountStep', '开通']);
});
