import { StyleSheet } from 'react-native';
import { showBreach } from '@/booking/common/policy/showBreach';
import { Tag } from '@/booking/common/show/Tag';
import { Press } from '@/components/Press';
import { locale } from '@/i18n/locale';
import { getPolicyViolations, type HotelSummary } from '../hotels';

/** Says that a hotel or a room breaks the travel policy; a press tells how. */
export const BreachTag = ({ PolicyViolations }: Pick<HotelSummary, 'PolicyViolations'>) => (
  <Press style={styles.reach} onPress={() => showBreach(getPolicyViolations(PolicyViolations))}>
    <Tag tone="wrong">{`${locale.hotels_againstTravelPolicy} ›`}</Tag>
  </Press>
);

const styles = StyleSheet.create({
  // As tall as a finger needs, without making its row taller.
  reach: { paddingVertical: 11, marginVertical: -7, alignSelf: 'flex-start' },
});
