import { StyleSheet, View } from 'react-native';
import { Tag } from '@/booking/common/show/Tag';
import { Press } from '@/components/Press';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import type { HotelRate } from '../rates';

/** So many characters say whether a stay can be given back. */
const SHORT = 4;

/** 免费取消, or not. Some suppliers have no words for it. */
const cancelText = ({ Cancelable, PolicyIntro }: HotelRate['CancelPolicy']) =>
  PolicyIntro.slice(0, SHORT) ||
  locale[Cancelable ? 'hotels_freeCancellation' : 'hotels_cannotbeCancelled'];

const showCancelPolicy = (policy: HotelRate['CancelPolicy']) =>
  Alert.alert('', policy.PolicyDetails.join('，') || policy.PolicyIntro || cancelText(policy), [
    { text: locale.confirm },
  ]);

/** Breakfast and cancellation: always at the same place, in the same colours. */
export const RateTags = ({ rate: { Breakfast, CancelPolicy } }: { rate: HotelRate }) => (
  <View style={styles.row}>
    <Tag tone={Breakfast.Breakfast ? 'good' : 'over'}>
      {Breakfast.Breakfast ? locale.hotels_includingbreakfast : locale.hotels_noIncludingbreakfast}
    </Tag>
    <Press style={styles.reach} onPress={() => showCancelPolicy(CancelPolicy)}>
      <Tag tone={CancelPolicy.Cancelable ? 'good' : 'attention'}>
        {`${cancelText(CancelPolicy)} ›`}
      </Tag>
    </Press>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  // As tall as a finger needs, without making its row taller.
  reach: { paddingVertical: 11, marginVertical: -9 },
});
