import { locale } from '@/i18n/locale';
import { readTime } from '@/i18n/times';
import type { ApprovalStep } from '@/net/services/BusinessTrip';
import { isPending } from './application';

export type ChainMark = 'passed' | 'refused' | 'waiting';

const hasPassed = ({ IsPass }: ApprovalStep) => IsPass === true;
const hasRefused = ({ IsPass }: ApprovalStep) => IsPass === false || IsPass === 0;

/** A role waits as long as one of its approvers has to decide. */
function marksOf(steps: readonly ApprovalStep[]): ChainMark[] {
  if (steps.some(isPending)) return ['waiting'];
  const marks: ChainMark[] = [];
  if (steps.some(hasPassed)) marks.push('passed');
  if (steps.some(hasRefused)) marks.push('refused');
  return marks;
}

/** The way of an application: the approvers of each role, in the order in which the roles are asked. */
export function approvalChain(approvers: readonly ApprovalStep[]) {
  const roles = new Map<number, ApprovalStep[]>();
  for (const one of approvers) roles.set(one.RoleID, [...(roles.get(one.RoleID) ?? []), one]);
  return [...roles].map(([RoleID, steps]) => ({
    RoleID,
    marks: marksOf(steps),
    approvers: steps.map((step) => ({ ...step, state: stateOf(step, steps) })),
  }));
}

/** Whoever decides does so for all of his role. */
function stateOf(step: ApprovalStep, role: readonly ApprovalStep[]) {
  if (isPending(step)) return step.StatusCName;
  return role.some(hasPassed) ? locale.orderDetail_isAgree : locale.orderDetail_isRefuse;
}

/** How long somebody took to decide: begun minutes count. */
export function timeTaken({ CreateDate, OperationDate }: ApprovalStep) {
  if (!CreateDate || !OperationDate) return '';
  const seconds = readTime(OperationDate)?.diff(readTime(CreateDate) ?? NaN, 'second') ?? NaN;
  const minutes = Math.ceil(seconds / 60) || 0;
  return `${Math.floor(minutes / 60)}${locale.hour}${minutes % 60}${locale.minute}`;
}
