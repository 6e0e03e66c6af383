/*
 * Checks which approval steps addApproveRouting sends for an order, and that nothing is sent when
 * it fails. The calls to ApproveInfo and RoleInfo are mocked, and plans turns the captured
 * requests into short rows to compare.
 */
import { ApproveInfo } from '@/net/services/ApproveInfo';
import { RoleInfo } from '@/net/services/RoleInfo';
import { addApproveRouting } from './approvalRoute';

const person = (UserCode: string) => ({ UserCode, PersonCode: `P${UserCode}` });
/**
 * User 1 is the traveller here and must not turn up in a plan: the steps come from ApprovalPersons
 * alone.
 */
const named = {
  ApplyProducts: [3],
  ApprovalUsers: [person('1')],
  ApprovalPersons: [
    { SeqNr: 1, ApprovalUsers: [person('2'), person('3')] },
    { SeqNr: 2, ApprovalUsers: [person('4')] },
  ],
};
const Roles = [
  { ID: 22, Name: '部门经理', SeqNr: 1 },
  { ID: 32, Name: '财务总监', SeqNr: 2 },
];

const send = jest.spyOn(ApproveInfo, 'addPSOCustomerApproveRouting');
const plans = () =>
  send.mock.calls.map(([{ CusApproveRoutingPlans }]) =>
    CusApproveRoutingPlans.map((one) => [
      one.SOID,
      one.RoleID,
      one.RoleName,
      one.SeqNr,
      one.CusApproveRoleUsers.map(({ UserCode }) => UserCode).join(),
    ]),
  );

beforeEach(() => {
  // The reset drops the mocked answer along with the earlier calls, so the answer is set again.
  send.mockReset().mockResolvedValue({ Code: 0, Result: {} });
  jest
    .spyOn(RoleInfo, 'getUserRoleList')
    .mockImplementation(async ({ RoleIDs, DepartmentCode }) => {
      // The code is built from the query, as in D1-22, so the expected rows prove that department
      // and role reached it.
      const UserRoles = [{ UserCode: `${DepartmentCode}-${RoleIDs}`, UserName: '' }];
      return { Code: 0, Result: { UserRoles } };
    });
});

test.each([
  [
    'the people that the company names come before the roles',
    { Approves: [named], Roles },
    [
      ['S1', 0, '审批名单', 1, '2,3'],
      ['S1', 0, '审批名单', 2, '4'],
    ],
  ],
  [
    'else those who have the roles in his department',
    { Approves: [], Roles },
    [
      ['S1', 22, '部门经理', 1, 'D1-22'],
      ['S1', 32, '财务总监', 2, 'D1-32'],
    ],
  ],
])('%s', async (_, approvers, expected) => {
  await addApproveRouting(approvers, 'S1', 'D1');
  expect(plans()).toEqual([expected]);
});

test('nothing is sent where there is nobody, or nobody knows who has a role', async () => {
  await expect(addApproveRouting({}, 'S1', 'D1')).rejects.toThrow('没有找到审批人');
  // A null reply makes the role lookup fail, and the plans are awaited before anything is sent.
  jest.mocked(RoleInfo.getUserRoleList).mockResolvedValue(null);
  await expect(addApproveRouting({ Roles }, 'S1', 'D1')).rejects.toThrow();
  expect(plans()).toEqual([]);
});
