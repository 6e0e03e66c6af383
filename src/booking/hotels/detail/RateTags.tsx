/*
 * Shows two tags for a rate. The first has a text for both cases, so a rate without breakfast
 * still fills that place and the cancellation tag stays second.
 */
import { StyleSheet, View } from 'react-native';
import { Tag } from '@/booking/common/show/Tag';
import { locale } from '@/i18n/locale';
import type { HotelRate } from '../rates';
import { CancelTag } from '../show/CancelTag';

/** Breakfast and cancellation: always at the same place, in the same colours. */
export const RateTags = ({ rate }: { rate: HotelRate }) => (
  <View style={styles.row}>
    <Tag tone={rate.Breakfast.Breakfast ? 'good' : 'over'}>
      {rate.Breakfast.Breakfast
        ? locale.hotels_includingbreakfast
        : locale.hotels_noIncludingbreakfast}
    </Tag>
    <CancelTag CancelPolicy={rate.CancelPolicy} />
  </View>
);

/**
 * Wrapping lets the second tag go to a new line where the card is too narrow for both.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
