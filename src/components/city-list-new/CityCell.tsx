import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { PressBox } from '../PressBox';
import { COLORS, FLEXBOX, forText, theme } from '../theme';

export const CELL_HEIGHT = 44;

const widths = { 1: '100%', 3: '33.333%', 4: '25%', 8: '12.5%' } as const;

/** In characters of the larger size; Chinese ones count twice. */
const roomFor = () => 2 * Math.floor((FLEXBOX.width - 50) / 4 / forText(14));

function widthOf(label: string) {
  let width = 0;
  for (let place = 0; place < label.length; place++) width += label.charCodeAt(place) > 255 ? 2 : 1;
  return width;
}

/** A long label is smaller, so that a cell holds it. */
export const labelSize = (label: string) => (widthOf(label) > roomFor() ? 12 : 14);

interface Props<Item> {
  label: string;
  /** Handed back by a press, so that a cell needs no function of its own. */
  item: Item;
  onPress: (item: Item) => void;
  /** How many cells fill a line. */
  columns?: keyof typeof widths;
  lines?: number;
}

function Cell<Item>({ label, item, onPress, columns = 4, lines = 1 }: Props<Item>) {
  const isLong = labelSize(label) < 14;
  return (
    <PressBox
      onPress={() => onPress(item)}
      style={({ pressed }) => [styles.cell, { width: widths[columns] }, pressed && styles.pressed]}
    >
      <Text
        numberOfLines={lines}
        maxFontSizeMultiplier={isLong ? 1.15 : undefined}
        style={isLong ? styles.small : styles.label}
      >
        {label}
      </Text>
    </PressBox>
  );
}

/** A place to press, one of several side by side. */
export const CityCell = memo(Cell) as typeof Cell;

interface CellsProps<Item> extends Pick<Props<Item>, 'onPress' | 'columns' | 'lines'> {
  items: readonly Item[];
  labelOf: (item: Item) => string;
}

export const CityCells = <Item,>({ items, labelOf, ...cell }: CellsProps<Item>) => (
  <View style={styles.cells}>
    {items.map((item, place) => (
      <CityCell key={place} label={labelOf(item)} item={item} {...cell} />
    ))}
  </View>
);

const label = { textAlign: 'center', color: COLORS.textBase } as const;

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  // The white edge can be pressed too: a finger needs more than what is drawn.
  cell: {
    height: CELL_HEIGHT,
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: '#fff',
    borderRadius: 7,
    backgroundColor: COLORS.containerBg,
  },
  pressed: { backgroundColor: theme.color.fillTap },
  label: { ...label, fontSize: 14, lineHeight: 18 },
  small: { ...label, fontSize: 12, lineHeight: 16 },
});
