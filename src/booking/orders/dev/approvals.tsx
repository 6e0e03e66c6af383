/*
 * Supplies gallery examples of approval routes: one under way, one open to either of two people,
 * one passed and one refused. Each route goes through the real approvalSteps before it is drawn,
 * so the examples follow changes in that logic.
 */
import type { RouteEntry } from '@/booking/common/order/approvalRoute';
import type { Example } from '@/components/dev/Examples';
import { ApprovalSteps } from '@/components/ApprovalSteps';
import { Card } from '@/components/Card';
import { approvalSteps } from '../detail/approval/steps';

type State = Pick<RouteEntry, 'StatusID' | 'StatusName'> & Partial<RouteEntry>;

/**
 * The fields in more are spread last and so win over the defaults. SeqNr also ends the user code:
 * 1 gives "600001".
 */
const approver = (SeqNr: number, ApproveUserName: string, more: State) => ({
  SeqNr,
  RoleName: '部门经理',
  ApproveUserCode: `60000${SeqNr}`,
  ApproveUserName,
  ApproveUserPhone: '13900000002',
  ...more,
});
const agreed = {
  IsPass: true,
  StatusID: 6,
  StatusName: '审批同意',
  OperationDate: '2027-01-01T10:12:00',
};
const refused = { ...agreed, IsPass: false, StatusID: 7, StatusName: '审批拒绝' };
const asked = { StatusID: 12, StatusName: '待审批' };
const later = { StatusID: 1, StatusName: '等待上一级审批' };

const manager = approver(1, '林婉清', agreed);
/**
 * Two entries with the same SeqNr, as in the second route, stand for one step with two approvers.
 */
const routes = {
  第二步待审批: [manager, approver(2, '郑国栋', asked), approver(3, '买买提·艾力', later)],
  两人之一: [approver(1, '林婉清', asked), approver(1, '郑国栋', asked)],
  已通过: [manager, approver(2, '郑国栋', { ...agreed, OperationDate: '2027-01-02T11:50:00' })],
  被拒绝: [approver(1, '林婉清', refused)],
};
const trade = { BookerName: '陈立群', CreateTime: '2027-01-01T09:42:10' };

export const approvals: Example[] = Object.entries(routes).map(([title, route]) => ({
  title,
  // The time passed in is fixed, so the example doesn't depend on the day it is opened.
  Example: () => (
    <Card>
      <ApprovalSteps steps={approvalSteps(trade, route, '', '2027-01-01T11:50:00')} />
    </Card>
  ),
}));
