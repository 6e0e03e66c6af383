/*
 * Draws one customer as a row of fixed height that can be pressed as a whole, with the picture
 * before the name. The name takes the width that is left and is held to one line, so a long one is
 * cut short instead of making the row higher.
 */
import { StyleSheet } from 'react-native';
import { AvatarImage } from '@/components/AvatarImage';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { Customer } from './customerTabs';

interface Props {
  customer: Customer;
  onPress: () => void;
}

export const CustomerRow = ({ customer: { name, face }, onPress }: Props) => (
  <Press style={styles.row} onPress={onPress}>
    <AvatarImage pathType={1} imagePath={face} imgWidth={40} imgHeight={40} />
    <Text isName numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </Press>
);

const styles = StyleSheet.create({
  row: {
    height: 60,
    paddingHorizontal: SPACE.m,
    gap: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: COLORS.listBg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  name: { ...TEXT.heading, flex: 1 },
});
