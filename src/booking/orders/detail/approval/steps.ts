import type { RouteEntry } from '@/booking/common/order/approvalRoute';
import { onlyOnce } from '@/components/load/onlyOnce';
import { locale } from '@/i18n/locale';
import { getTimeLength } from '@/i18n/timeLength';
import { showTime, type ServerTime } from '@/i18n/times';
import type { Trade } from '@/net/services/Trade';

/** `StatusID` of an approver while it is his turn. */
const ASKED = 12;

export interface ShownApprover {
  name: string;
  /** "审批同意" */
  state: string;
  /** "2027.01.01  10:12" */
  time: string;
  /** How long his step took, or has taken so far. */
  taken?: string;
  /** Of whoever can be reminded, as it is his turn. */
  phone?: string;
}

export interface ApprovalStep {
  mark: 'passed' | 'refused' | 'waiting';
  approvers: ShownApprover[];
}

const isAsked = ({ StatusID }: RouteEntry) => StatusID === ASKED;
const timeText = (time: ServerTime) => showTime(time, 'YYYY.MM.DD  HH:mm');

function stepsOf(route: readonly RouteEntry[]) {
  const steps = new Map<number, RouteEntry[]>();
  const keyOf = (one: RouteEntry) =>
    JSON.stringify([one.SeqNr, one.RoleName, one.ApproveUserCode, one.ApproveUserName]);
  for (const one of onlyOnce(route, keyOf))
    steps.set(one.SeqNr, [...(steps.get(one.SeqNr) ?? []), one]);
  return [...steps.values()];
}

function markOf(step: readonly RouteEntry[]): ApprovalStep['mark'] {
  if (step.some(({ IsPass }) => IsPass === undefined)) return 'waiting';
  return step.every(({ IsPass }) => IsPass) ? 'passed' : 'refused';
}

function stateOf(one: RouteEntry) {
  if (one.IsPass === false) return locale.refuseApproval;
  return one.IsPass || isAsked(one) ? one.StatusName : '';
}

/** Who has decided in a step, or else who comes first in it: the step's time is his. */
const leaderOf = (step: readonly RouteEntry[]) =>
  step.find(({ OperationDate }) => OperationDate) ?? step[0];

/** From the booker to the last approver. `now` is China time, as the servers' times are. */
export function approvalSteps(
  { BookerName, CreateTime }: Pick<Trade, 'BookerName' | 'CreateTime'>,
  route: readonly RouteEntry[],
  /** The user code of who looks at it: nobody reminds himself. */
  viewer: string | undefined,
  now: string,
): ApprovalStep[] {
  const steps = stepsOf(route);
  const shown = steps.map((step, place) => {
    const begin = place ? leaderOf(steps[place - 1]!)?.OperationDate : CreateTime;
    const leader = leaderOf(step);
    const approvers = step.map((one) => {
      const end = one.OperationDate ?? (isAsked(one) ? now : undefined);
      const canBeReminded = isAsked(one) && one.ApproveUserCode !== viewer;
      return {
        name: one.ApproveUserName,
        state: stateOf(one),
        time: timeText(one.OperationDate),
        taken: one === leader && end ? getTimeLength(begin, end, '0') : undefined,
        phone: canBeReminded ? one.ApproveUserPhone : undefined,
      };
    });
    return { mark: markOf(step), approvers };
  });
  const booker = { name: BookerName, state: locale.initiateApproval, time: timeText(CreateTime) };
  return [{ mark: 'passed', approvers: [booker] }, ...shown];
}
