/*
 * Shows the approval rule from the employee's record: its name, the lines made from its content,
 * and one line for each role that approves.
 */
import { ScrollView } from 'react-native';
import { approvalLines } from '@/booking/common/policy/policyTexts';
import { HostScreen } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { locale } from '@/i18n/locale';
import { forEmployees } from '../forEmployees';
import { RuleBlock, RuleLine } from './RuleBlock';

/** Which orders of an employee need approval, and whose. */
export const ApprovalRule = forEmployees(({ navigator, employee }) => {
  // The empty default lets a record without a rule be taken apart too. ApproveContent alone
  // decides what shows: a rule that has a name and roles but no content still gives the empty
  // state.
  const { Name, ApproveContent, Roles } = employee.MyInfo.Result.ApproveRule ?? {};
  return (
    <HostScreen title={locale.approvalRule} navigator={navigator}>
      {ApproveContent ? (
        <ScrollView tabIndex={0}>
          <RuleBlock title={Name ?? ''} lines={approvalLines(ApproveContent)}>
            {Roles?.map((role) => (
              <RuleLine key={role.SeqNr} text={locale.appRole + role.Name} />
            ))}
          </RuleBlock>
        </ScrollView>
      ) : (
        <StateView state="empty" />
      )}
    </HostScreen>
  );
});
