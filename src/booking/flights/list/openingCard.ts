import { StyleSheet } from 'react-native';
import { SHADES } from '@/booking/common/show/surfaces';
import { COLORS, SPACE } from '@/components/theme';

const line = {
  borderTopWidth: StyleSheet.hairlineWidth,
  borderTopColor: COLORS.listBorder,
} as const;

/** Of a flight in a list, which shows more below itself once it was pressed. */
export const openingCard = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  line,
  below: { ...line, paddingHorizontal: SPACE.m, backgroundColor: SHADES.opened },
});
