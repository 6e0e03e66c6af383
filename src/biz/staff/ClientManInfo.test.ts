/*
 * Checks that employees, accounts and cost centres are not created twice when the answer to a
 * creation is lost. A test sets its faults first, then runs the store, and then reads back what
 * the agency holds or which requests it got. The tests share one agency, so employees made in one
 * are still there in the next.
 */
import { EmployeeInfo } from '@/net/services/EmployeeInfo';
import { settings } from '@/settings';
import { agencyFor } from '../../../agency/testing';
import { ClientManInfo } from './ClientManInfo';
import { CostCenterStore } from './CostCenterStore';

const agency = agencyFor(settings);

const chen = { Account: '500001', CorpCode: 'C5001' };
const refresh = jest.fn();

/** A colleague with all that the first two steps ask for. */
function filled(Name: string, phone: string) {
  // The phone number also goes into the document number, so employees with different phones differ
  // in both.
  const store = new ClientManInfo(chen, refresh);
  store.edit({ Name, Sex: 'Female', DepartmentCode: 'D5101', PolicyID: 41, CostCenterID: 101 });
  store.editContact(0, { Value: phone });
  store.editProof(0, { Name: 'ID', Value: `440300${phone}` });
  store.editTerms({ RoleID: 21, ApproveID: 71 });
  return store;
}

async function colleagues(Condition: string) {
  const query = { CompanyCode: 'C5001', Condition, PageSize: 50, PageCount: 1 };
  return (await EmployeeInfo.getList(query))!.Result.EmployeeInfos;
}

test('an employee whose creation got no answer exists once, and saving again changes him', async () => {
  const store = filled('王新', '13700000011');
  await agency.control.fault('Base.InsertClientManInfo', { kind: 'answerLost', times: 1 });
  // Both calls start before either has an answer, so the second has to join the first creation
  // instead of starting its own.
  const [code, again] = await Promise.all([
    store.insertClientManInfo(),
    store.insertClientManInfo(),
  ]);
  expect(again).toBe(code);
  expect(refresh).toHaveBeenCalled();

  // The spaces check that the name is trimmed before it is sent.
  store.edit({ Name: ' 王欣 ' });
  await store.insertClientManInfo();
  expect(await colleagues('13700000011')).toMatchObject([{ PersonCode: code, PersonName: '王欣' }]);
});

test('whoever changes his data after a lost answer still has one employee, as typed last', async () => {
  const store = filled('李旧', '13700000012');
  await agency.control.fault('Base.InsertClientManInfo', { kind: 'answerLost', times: 1 });
  // The creation loses its answer, and then the search for the employee fails as well. The store
  // can't tell whether he exists, so saving has to reject.
  await agency.control.fault('Biz3.EmployeeByCondition', { kind: 'drop', times: 1 });
  await expect(store.insertClientManInfo()).rejects.toThrow();
  store.edit({ Name: '李新' });
  store.editContact(0, { Value: '13700000013' });
  await store.insertClientManInfo();
  // The shortened number matches 13700000011 from the test before and 13700000013 from this one.
  // An employee left over with 13700000012 would make it three.
  expect(await colleagues('1370000001')).toHaveLength(2);
  expect(await colleagues('13700000013')).toMatchObject([{ PersonName: '李新' }]);
});

test('an account is opened once, for what was chosen, whoever tells the address', async () => {
  const store = filled('赵新', '13700000014');
  const code = await store.insertClientManInfo();
  store.editAccount({ Email: 'wrong@example.com', Phone: '13700000014' });
  store.editAccount({ PassWord: 'secret12', RePassWord: 'secret12' });
  // The account has to be opened even when this request fails; IP is then sent empty, as checked
  // below.
  await agency.control.fault('/cityjson', { kind: 'status500' });
  await agency.control.fault('CRM.ClientManNoInsert', { kind: 'answerLost', times: 1 });
  expect(await store.clientManNoInsert(code)).toBeTruthy();

  const [request] = await agency.control.requests('CRM.ClientManNoInsert');
  expect(request!.args).toMatchObject({ Phone: '13700000014', OperateID: '500001', IP: '' });
  // The mistyped mail address stays out because isByMail was left false.
  expect(request!.args).not.toHaveProperty('Email');
});

test('a cost centre whose creation got no answer exists once', async () => {
  const store = new CostCenterStore(chen);
  await agency.control.fault('Biz3.CostInsert', { kind: 'answerLost', times: 1 });
  const [cost] = await Promise.all([store.addCostItem('展会'), store.addCostItem(' 展会 ')]);
  await store.choice.list.reload();
  expect(store.choice.all.filter(({ CostName }) => CostName === '展会')).toEqual([
    expect.objectContaining(cost),
  ]);
  // This one exists already under 101, so its id comes back and no new one is made.
  expect(await store.addCostItem('市场推广')).toMatchObject({ CostID: 101 });
});
