import { StyleSheet } from 'react-native';
import { Photo } from '@/components/Photo';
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
    <Photo uri={face} style={styles.face} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </Press>
);

const FACE = 40;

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
  face: { width: FACE, height: FACE, borderRadius: FACE / 2 },
  name: { ...TEXT.heading, flex: 1 },
});
