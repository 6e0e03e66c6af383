/*
 * Checks the control addresses of the demo agency: faults, separate sandboxes, the request log and
 * the app version. The tests share one agency, set faults or a version through `agency.control`,
 * then call the agency as the app would and compare the answers. Faults stay until their `times`
 * run out or they are cleared, so they are cleared after each test. Changed data is not undone
 * there, so the sandbox test compares with a newly opened one.
 */
import { openSandbox } from './client';
import { testAgency } from './testing';

const agency = testAgency();
// Without a method the query value is empty, which the server takes as all faults. Returning the
// promise makes the runner wait for it.
afterEach(() => agency.control.clearFaults());

const method = 'CRM.EmployeeGet';
const employee = (UserCodes = '200001', init?: RequestInit) =>
  agency.service(method, { UserCodes }, init);
const known = { Employees: [expect.objectContaining({ StaffName: '苏晓雯' })] };

describe('a fault', () => {
  it('refuses, or fails with status 500, in the form of the gateway', async () => {
    await agency.control.fault(method, { kind: 'refuse', Msg: '系统维护中' });
    expect(await employee()).toEqual({ Code: -1, Msg: '系统维护中' });
    await agency.control.fault('Agency.Echo', { kind: 'status500' });
    // The earlier refusal still stands, but new faults go to the front of the list, so this one
    // wins.
    await agency.control.fault(method, { kind: 'status500', times: 1 });
    const crash = { Message: 'An error has occurred.' };
    expect([await agency.rest('Agency.Echo', {}), await employee()]).toEqual([crash, crash]);
    await agency.control.fault('Agency.Echo', { kind: 'status500', Msg: '请稍后再试' });
    expect(await agency.rest('Agency.Echo', {})).toMatchObject({ Code: 1, Msg: '请稍后再试' });
  });

  it('leaves the client without a readable answer', async () => {
    await agency.control.fault(method, { kind: 'unreadable' });
    await expect(employee()).rejects.toThrow('not valid JSON');
    await agency.control.fault(method, { kind: 'drop' });
    await expect(employee()).rejects.toThrow('fetch failed');
    await agency.control.fault(method, { kind: 'silence' });
    // A silent server would leave the call hanging, so the signal ends it after 100 ms. The
    // sandbox header has to go along in the same `init`.
    const { headers } = agency.control;
    const patience = employee('200001', { headers, signal: AbortSignal.timeout(100) });
    await expect(patience).rejects.toThrow('timeout');
  });

  it('loses the answer to something that is done', async () => {
    await agency.control.fault('Biz3.AccountUpdate', { kind: 'answerLost' });
    const change = { AccountNo: '200001', Email: 'lost@example.com' };
    await expect(agency.rest('Biz3.AccountUpdate', change)).rejects.toThrow('fetch failed');
    // The fault sits on the update alone, so this read gets through and shows that the change was
    // stored.
    expect(await employee()).toMatchObject({ Employees: [{ Email: change.Email }] });
  });

  it('ends after its number of calls, and can be a delay alone', async () => {
    await agency.control.fault(method, { kind: 'refuse', times: 1 });
    // Set last, so it takes the first call: 60 ms late, but with the normal answer. The second
    // call then meets the refusal, and the third meets nothing.
    await agency.control.fault(method, { delay: 60, times: 1 });
    const started = performance.now();
    expect(await employee()).toEqual(known);
    expect(performance.now() - started).toBeGreaterThan(55);
    expect(await employee()).toMatchObject({ Code: -1 });
    expect(await employee()).toEqual(known);
  });

  it('can be limited to calls with certain arguments', async () => {
    await agency.control.fault(method, { kind: 'refuse', containing: '200002' });
    expect(await employee()).toEqual(known);
    expect(await employee('200002')).toMatchObject({ Code: -1 });
  });
});

it('keeps sandboxes apart', async () => {
  const { headers, ...other } = openSandbox(agency.url);
  await agency.control.fault(method, { kind: 'refuse' });
  await agency.rest('Biz3.AccountUpdate', { AccountNo: '200001', Email: 'new@example.com' });
  expect(await employee('200001', { headers })).toMatchObject({
    Employees: [{ Email: 'guwen1@example.com' }],
  });
  // Just the one `employee` call: the update went to the first sandbox.
  expect(await other.requests()).toHaveLength(1);
});

it('logs what was asked, without passwords', async () => {
  const args = { Account: 'guwen1', Password: 'demo1234', AccountType: 4 };
  await agency.service('CRM.Login.AccountLogin', args);
  const [entry] = await agency.control.requests('CRM.Login.AccountLogin');
  expect(entry).toMatchObject({
    gateway: 'service',
    args: { Account: 'guwen1', Password: '***' },
    outcome: 'answered',
  });

  const Body = '修改密码功能验证码：123456，初始密码为：ab12cd34，请登录';
  await agency.rest('Messaging.SmsSend', { To: '13600000001', Body });
  const [sms] = await agency.control.requests('Messaging.SmsSend');
  expect(sms!.args).toMatchObject({ Body: '修改密码功能验证码：***，初始密码为：***，请登录' });
  // The log masks the codes, while the outbox keeps the full text. Matching an array also checks
  // its length, so this must be the only message.
  expect(await agency.control.outbox()).toMatchObject([{ text: Body }]);
});

it('offers the app version that it is told', async () => {
  await agency.control.setVersion({ internalVersionNr: 99, versionNote: '新版本' });
  const path = '/AppServer/Setting/AppVersionCheck?systemId=20';
  const { data } = (await (await agency.post(path, '')).json()) as { data: unknown };
  expect(data).toEqual({
    internalVersionNr: 99,
    versionNote: '新版本',
    downloadURL: `${agency.siteUrl}/`,
  });
});
