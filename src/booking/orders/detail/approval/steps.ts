import type { RouteEntry } from '@/booking/common/order/approvalRoute';
import type { ApprovalMark, ApprovalStep } from '@/components/ApprovalSteps';
import { groupBy } from '@/components/list/groupBy';
import { onlyOnce } from '@/components/load/onlyOnce';
import { locale } from '@/i18n/locale';
import { getTimeLength } from '@/i18n/timeLength';
import type { Trade } from '@/net/services/Trade';

/** `StatusID` of an approver while it is his turn. */
const ASKED = 12;

const isAsked = ({ StatusID }: RouteEntry) => StatusID === ASKED;

function stepsOf(route: readonly RouteEntry[]) {
  const keyOf = (one: RouteEntry) =>
    JSON.stringify([one.SeqNr, one.RoleName, one.ApproveUserCode, one.ApproveUserName]);
  return [...groupBy(onlyOnce(route, keyOf), ({ SeqNr }) => `${SeqNr}`).values()];
}

/** A step waits for the last of its approvers; one refusal is enough. */
function markOf(approvers: readonly RouteEntry[]): ApprovalMark {
  if (approvers.some(({ IsPass }) => IsPass === undefined)) return 'waiting';
  return approvers.every(({ IsPass }) => IsPass) ? 'passed' : 'refused';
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
      const isCounted = one === leader && end;
      const canBeReminded = isAsked(one) && one.ApproveUserCode !== viewer;
      return {
        name: one.ApproveUserName,
        state: stateOf(one),
        mark: markOf([one]),
        time: one.OperationDate,
        taken: isCounted ? `${locale.times}:${getTimeLength(begin, end, '0')}` : undefined,
        phone: canBeReminded ? one.ApproveUserPhone : undefined,
      };
    });
    return { marks: [markOf(step)], approvers };
  });
  const mark = 'passed';
  const booker = {
    name: BookerName,
    state: locale.initiateApproval,
    mark,
    time: CreateTime,
  } as const;
  return [{ marks: [mark], approvers: [booker] }, ...shown];
}
