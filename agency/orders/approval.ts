import { roles } from '../data/approvals';
import type { Data } from '../data';
import { findPerson, type Person } from '../data/people';
import { isoTime } from '../dates';
import { refuse } from '../refusal';
import type { BookedOrder } from './bookedOrder';
import { drop } from './payment';
import { afterBooking, setState } from './progress';
import { OrderState } from './states';
import { summaryOf } from './summary';

/** Those of one step stand in for each other. */
export interface ApprovalStep {
  SeqNr: number;
  RoleName: string;
  UserCodes: string[];
}

export interface Decision {
  UserCode: string;
  IsPass: boolean;
  OperationDate: string;
}

/** Who approves in the client companies: the manager, and then the head of finance. */
const approverRoles = ['22', '32', '23', '33'];

/** The way that the orders of the demo data take; nobody approves what he books. */
export function usualApprovers(BookerID: string, people: Person[]): ApprovalStep[] {
  const booker = people.find(({ UserCode }) => UserCode === BookerID);
  return people
    .filter(
      (one) =>
        approverRoles.includes(one.RoleNr) &&
        one.CompanyCode === booker?.CompanyCode &&
        one !== booker,
    )
    .toSorted((a, b) => approverRoles.indexOf(a.RoleNr) - approverRoles.indexOf(b.RoleNr))
    .map(({ RoleNr, UserCode }, index) => ({
      SeqNr: index + 1,
      RoleName: roles.find(({ ID }) => String(ID) === RoleNr)!.RoleName,
      UserCodes: [UserCode],
    }));
}

const isPending = ({ ProductSalesOrders }: BookedOrder) =>
  ProductSalesOrders.some(
    ({ CustomerDocStatusID }) => CustomerDocStatusID === OrderState.awaitingApproval,
  );

/** Who may decide on the order now: nobody, until its approvers are named. */
const askedFor = (order: BookedOrder) =>
  isPending(order) ? (order.approvers[order.decisions.length]?.UserCodes ?? []) : [];

/** Orders of a company's people that wait for an approver, or that this approver has decided. */
export function ordersToApprove(
  data: Data,
  wanted: { company: string; asked?: string; decided?: string },
) {
  const staff = new Set(
    data.people.filter((one) => one.CompanyCode === wanted.company).map((one) => one.UserCode),
  );
  return data.bookedOrders.filter(
    (order) =>
      staff.has(order.BookerID) &&
      (wanted.asked
        ? askedFor(order).includes(wanted.asked)
        : order.decisions.some(({ UserCode }) => UserCode === wanted.decided)),
  );
}

/** Names who decides on an order, once. Its booker does not: a step that only the booker holds is left out. */
export function nameApprovers(order: BookedOrder, steps: ApprovalStep[]) {
  if (order.approvers.length) return;
  const others = steps
    .map((step) => ({ ...step, UserCodes: step.UserCodes.filter((one) => one !== order.BookerID) }))
    .filter(({ UserCodes }) => UserCodes.length);
  if (!others.length) refuse('下单人不能审批自己的订单，请联系企业管理员指定其他审批人');
  order.approvers = others.toSorted((a, b) => a.SeqNr - b.SeqNr);
}

/** One approver decides for his step. A refusal ends the way; the last approval lets the order go on. */
export function decideOrder(order: BookedOrder, data: Data, UserCode: string, IsPass: boolean) {
  // Somebody else was faster, or the booker has closed it.
  if (!isPending(order)) refuse(`该订单${summaryOf(order).StatusName}，不能再审批`);
  if (!askedFor(order).includes(UserCode)) refuse('该订单现在不由您审批');
  order.decisions.push({ UserCode, IsPass, OperationDate: isoTime() });
  if (!IsPass) return drop(order, data, OrderState.refused);
  if (order.decisions.length < order.approvers.length) return;
  for (const product of order.ProductSalesOrders) setState(product, afterBooking(order));
}

const statuses = { later: 1, agreed: 6, refused: 7, asked: 12 };
const statusNames = {
  later: '等待上一级审批',
  agreed: '审批同意',
  refused: '审批拒绝',
  asked: '待审批',
};

/**
 * The way of an order to its approval. Of a step that is decided it names only who has decided; whoever was
 * still to be asked when the way ended is left out.
 */
export const approvalRoute = (order: BookedOrder, people: Person[]) =>
  order.approvers.flatMap(({ SeqNr, RoleName, UserCodes }, index) => {
    const decision = order.decisions[index];
    if (!decision && !isPending(order)) return [];
    const isAsked = index === order.decisions.length;
    const status = decision
      ? decision.IsPass
        ? 'agreed'
        : 'refused'
      : isAsked
        ? 'asked'
        : 'later';
    return (decision ? [decision.UserCode] : UserCodes).map((ApproveUserCode) => {
      const { PersonName, Phone } = findPerson(people, ApproveUserCode);
      return {
        SeqNr,
        RoleName,
        ApproveUserCode,
        ApproveUserName: PersonName,
        ApproveUserPhone: Phone,
        IsPass: decision?.IsPass ?? null,
        StatusID: statuses[status],
        StatusName: statusNames[status],
        OperationDate: decision?.OperationDate ?? null,
      };
    });
  });
