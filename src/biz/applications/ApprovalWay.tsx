/*
 * Turns an application's approvers into steps for display and puts the applicant before them as a
 * step that has passed. Each approver gets a mark of his own, and a phone number only where a
 * reminder makes sense.
 */
import { observer } from 'mobx-react-lite';
import { ApprovalSteps, type ApprovalStep } from '@/components/ApprovalSteps';
import { Card } from '@/components/Card';
import { locale } from '@/i18n/locale';
import type { BusinessTripApplication } from '@/net/services/BusinessTrip';
import { isPending } from './application';
import { approvalChain, timeTaken } from './approvalChain';

interface Props {
  application: BusinessTripApplication;
  /** Nobody reminds himself. */
  userCode: string;
}

/** The applicant and all who decide, in their order. */
export const ApprovalWay = observer(({ application, userCode }: Props) => {
  const applied: ApprovalStep = {
    marks: ['passed'],
    approvers: [
      {
        name: application.ApplicantUserName,
        state: locale.orderDetail_applyFor,
        mark: 'passed',
        time: application.CreateDate,
      },
    ],
  };
  const chain = approvalChain(application.AApproveUser ?? []).map(({ marks, approvers }) => ({
    marks,
    approvers: approvers.map((one) => {
      // Both have to be pending: once the application is closed, an approver who never decided no
      // longer counts as waiting and offers no phone number. He then gets the first mark of his
      // step, or 'passed' if it has none.
      const isAsked = isPending(application) && isPending(one);
      return {
        name: one.UserName,
        state: one.state,
        mark: isAsked ? ('waiting' as const) : (marks[0] ?? 'passed'),
        time: one.CreateDate,
        taken: timeTaken(one),
        phone: isAsked && one.UserCode !== userCode ? one.Phone : undefined,
      };
    }),
  }));
  return (
    <Card>
      <ApprovalSteps steps={[applied, ...chain]} />
    </Card>
  );
});
