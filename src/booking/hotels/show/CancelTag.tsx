import { StyleSheet } from 'react-native';
import { Tag } from '@/booking/common/show/Tag';
import { Press } from '@/components/Press';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import type { HotelRate } from '../rates';

/** So many characters say whether a stay can be given back. */
const SHORT = 4;

/** Whether a stay can be given back: green, or orange where it can't. A press tells the whole policy. */
export const CancelTag = ({ CancelPolicy }: Pick<HotelRate, 'CancelPolicy'>) => {
  const { Cancelable, PolicyIntro, PolicyDetails } = CancelPolicy;
  // Some suppliers have no words for it.
  const text =
    PolicyIntro || locale[Cancelable ? 'hotels_freeCancellation' : 'hotels_cannotbeCancelled'];
  const tell = () => Alert.alert('', PolicyDetails.join('，') || text, [{ text: locale.confirm }]);
  return (
    <Press style={styles.reach} onPress={tell}>
      <Tag tone={Cancelable ? 'good' : 'attention'}>{`${text.slice(0, SHORT)} ›`}</Tag>
    </Press>
  );
};

const styles = StyleSheet.create({
  // As tall as a finger needs, without making its row taller.
  reach: { paddingVertical: 11, marginVertical: -9 },
});
