/*
 * Draws one place as a line over the full width and hands the place back when pressed. It takes
 * its height and the choice of text size from CityCell, so a change there shows here too.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';
import { PressBox } from '../PressBox';
import { COLORS, TEXT, theme } from '../theme';
import { CELL_HEIGHT, labelSize } from './CityCell';
import type { CityPlace } from './types';

interface Props {
  label: string;
  city: CityPlace;
  onPress: (city: CityPlace) => void;
}

/** A hotel city: these stand below each other. */
export const CityLine = ({ label, city, onPress }: Props) => (
  <PressBox
    onPress={() => onPress(city)}
    style={({ pressed }) => [styles.line, pressed && styles.pressed]}
  >
    <Text numberOfLines={2} style={[styles.label, { fontSize: labelSize(label) }]}>
      {label}
    </Text>
  </PressBox>
);

/**
 * Two text lines of 18 make 36 and fit into the CELL_HEIGHT of 44.
 */
const styles = StyleSheet.create({
  line: {
    width: '100%',
    height: CELL_HEIGHT,
    paddingHorizontal: 3,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  pressed: { backgroundColor: theme.color.fillTap },
  label: { ...TEXT.body, lineHeight: 18 },
});
