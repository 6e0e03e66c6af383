/*
 * Shows the employee's travel policy, one RuleBlock for each block that policyTexts makes of its
 * content, or the empty state when there are none.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { policyTexts } from '@/booking/common/policy/policyTexts';
import { HostScreen } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { forEmployees } from '../forEmployees';
import { RuleBlock } from './RuleBlock';

/** What an employee may book. */
export const TripPolicy = forEmployees(({ navigator, employee }) => {
  // PolicyDetail may be missing, in which case policyTexts is given undefined. Each block is
  // spread into the props of RuleBlock and keyed by its title, so titles must differ.
  const blocks = policyTexts(employee.PolicyDetail?.PolicyContent);
  return (
    <HostScreen title={locale.tripPolicy} navigator={navigator}>
      {blocks.length ? (
        <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
          {blocks.map((block) => (
            <RuleBlock key={block.title} {...block} />
          ))}
        </ScrollView>
      ) : (
        <StateView state="empty" />
      )}
    </HostScreen>
  );
});

const styles = StyleSheet.create({ content: { paddingBottom: SPACE.xl } });
