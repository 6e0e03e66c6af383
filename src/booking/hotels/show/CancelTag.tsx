import { StyleSheet } from 'react-native';
import { Tag } from '@/booking/common/show/Tag';
import { Press } from '@/components/Press';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import type { HotelRate } from '../rates';

/** Whether a stay can be given back: green, or orange where it can't. A press tells the whole policy. */
export const CancelTag = ({ CancelPolicy }: Pick<HotelRate, 'CancelPolicy'>) => {
  const { Cancelable, PolicyIntro, PolicyDetails } = CancelPolicy;
  const tell = () =>
    Alert.alert('', PolicyDetails.join('、') || PolicyIntro, [{ text: locale.ok }]);
  return (
    <Press style={styles.reach} onPress={tell}>
      <Tag tone={Cancelable ? 'good' : 'attention'}>{`${PolicyIntro.slice(0, 4)} ›`}</Tag>
    </Press>
  );
};

const styles = StyleSheet.create({
  // As tall as a finger needs, without making its row taller.
  reach: { paddingVertical: 11, marginVertical: -7, justifyContent: 'center' },
});
