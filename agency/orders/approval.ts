import type { Data } from '../data';
import type { Person } from '../data/people';
import { refuse } from '../refusal';
import type { BookedOrder } from './bookedOrder';
import { drop } from './payment';
import { afterBooking, setState } from './states';
import { summaryOf } from './summary';

/** Who approves in the client companies: the manager, and then the head of finance. */
const approverRoles = ['22', '32', '23', '33'];

/** The way of an order for which nobody has named another one; nobody approves what he books. */
export function usualApprovers(BookerID: string, people: Person[]) {
  const booker = people.find(({ UserCode }) => UserCode === BookerID);
  return people
    .filter(
      (one) =>
        approverRoles.includes(one.RoleNr) &&
        one.CompanyCode === booker?.CompanyCode &&
        one !== booker,
    )
    .toSorted((a, b) => approverRoles.indexOf(a.RoleNr) - approverRoles.indexOf(b.RoleNr));
}

/** The approvers of each step; those of one step stand in for each other. */
function stepsOf({ ID, BookerID }: BookedOrder, { approveRoutings, people }: Data) {
  const named = approveRoutings.filter(({ SOID }) => SOID === String(ID));
  if (!named.length) return usualApprovers(BookerID, people).map(({ UserCode }) => [UserCode]);
  return named.toSorted((a, b) => a.SeqNr - b.SeqNr).map(({ UserCodes }) => UserCodes);
}

const isPending = ({ ProductSalesOrders }: BookedOrder) =>
  ProductSalesOrders.some(({ CustomerDocStatusID }) => CustomerDocStatusID === 2);

/** Who may decide on the order now. */
const askedFor = (order: BookedOrder, data: Data) =>
  isPending(order) ? (stepsOf(order, data)[order.decisions.length] ?? []) : [];

/** Orders of a company's people that wait for an approver, or that he has decided. */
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
        ? askedFor(order, data).includes(wanted.asked)
        : order.decisions.some(({ UserCode }) => UserCode === wanted.decided)),
  );
}

/** One approver decides for his step. A refusal ends the way; the last approval lets the order go on. */
export function decideOrder(order: BookedOrder, data: Data, UserCode: string, IsPass: boolean) {
  // Somebody else was faster, or the booker has closed it.
  if (!isPending(order)) refuse(`该订单${summaryOf(order).StatusName}，不能再审批`);
  if (!askedFor(order, data).includes(UserCode)) refuse('该订单现在不由您审批');
  order.decisions.push({ UserCode, IsPass });
  if (!IsPass) return drop(order, data, 7);
  if (order.decisions.length < stepsOf(order, data).length) return;
  for (const product of order.ProductSalesOrders) setState(product, afterBooking(order));
}
