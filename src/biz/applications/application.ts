import { joined, sure } from '@/components/load/Change';
import { answerOf } from '@/net/answers';
import {
  BusinessTrip,
  type ApprovalStep,
  type BusinessTripApplication,
} from '@/net/services/BusinessTrip';

/** 1 and 2 stand for the same, of an application as well as of one of its approvers. */
export const isPending = ({ StatusID }: { StatusID: number }) => StatusID === 1 || StatusID === 2;

/** Nothing when the server knows none of this number. */
export async function fetchApplication(ID: number, signal?: AbortSignal) {
  const { Detail } = await answerOf(() => BusinessTrip.BusinessTripApplicationByID({ ID }, signal));
  return Detail ?? null;
}

/** Whether an application waits for this very approver. */
export const isAsked = (application: BusinessTripApplication, userCode: string) =>
  isPending(application) &&
  !!application.AApproveUser?.some((step) => step.UserCode === userCode && isPending(step));

/** What he has decided himself, first step first. */
const decisionsOf = (application: BusinessTripApplication | null, userCode: string) =>
  (application?.AApproveUser ?? [])
    .filter((step) => step.UserCode === userCode && !isPending(step))
    .map(({ IsPass }: ApprovalStep) => IsPass)
    .filter((isPass) => typeof isPass === 'boolean' || isPass === 0);

interface Decision {
  IsPass: boolean;
  /** May be empty. */
  Remark: string;
}

/** Enters what an approver has decided about an application. A lost answer is looked up in it. */
export function decide(
  application: BusinessTripApplication,
  UserCode: string,
  { IsPass, Remark }: Decision,
) {
  const { ID } = application;
  const earlier = decisionsOf(application, UserCode).length;
  const enter = () => BusinessTrip.ActuallyApprovalAdd({ BTAID: ID, UserCode, IsPass, Remark });
  const find = async () => {
    const decisions = decisionsOf(await fetchApplication(ID), UserCode);
    const isEntered = decisions.length > earlier && !!decisions.at(-1) === IsPass;
    return isEntered ? {} : undefined;
  };
  return joined(`decision ${UserCode} ${ID} ${IsPass}`, () => sure<object>(enter, find));
}
