/*
 * Draws a turning column of rows and reports the one that is picked. The owner holds the chosen
 * row, while one WheelMotion per mounted wheel holds the position. Touches, keys and the mouse
 * wheel go to the motion, which slides the track and calls onRow; the new `row` then comes back as
 * a prop. Which rows are drawn follows the position, block by block.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ownMovement } from '@/platform/ownMovement';
import { Text } from '@/platform/Text';
import { theme } from '../theme';
import { ROW, SHOWN_ROWS } from './landing';
import { textWidth } from './textWidth';
import { wheelHandlers } from './wheelHandlers';
import { WheelMotion } from './WheelMotion';

/** Rows are drawn in blocks, some beyond the edges, so that a fast wheel never shows a gap. */
const BLOCK = 5;
const DRAWN_ROWS = SHOWN_ROWS + 3 * BLOCK;

export interface WheelProps {
  rowCount: number;
  labelOf: (row: number) => string;
  row: number;
  onRow: (row: number) => void;
  /** What screen readers call it. */
  name?: string;
  /** How many characters stand side by side at full size. */
  room: number;
}

/** A column of rows that turns; the one in the middle is chosen. */
export function Wheel({ rowCount, labelOf, row, onRow, name, room }: WheelProps) {
  const [{ motion, handlers }] = useState(() => {
    const newMotion = new WheelMotion(row);
    return { motion: newMotion, handlers: wheelHandlers(newMotion) };
  });
  useEffect(() => {
    motion.rowCount = rowCount;
    motion.onRow = onRow;
    // A row that the user picked is already in motion.row when the owner passes it back, so its
    // roll is not restarted. An owner that renders with the old row turns the wheel back.
    if (motion.row !== row) motion.show(row);
  });
  return (
    <View
      ref={ownMovement}
      accessible={rowCount > 0}
      role="slider"
      aria-label={name}
      aria-valuemin={0}
      aria-valuemax={Math.max(0, rowCount - 1)}
      aria-valuenow={row}
      aria-valuetext={rowCount > 0 ? labelOf(row) : ''}
      tabIndex={rowCount > 0 ? 0 : -1}
      style={styles.wheel}
      {...handlers}
    >
      <Animated.View style={[styles.track, { transform: [{ translateY: motion.shift }] }]}>
        <Rows {...{ motion, rowCount, labelOf, room }} chosen={row} />
      </Animated.View>
    </View>
  );
}

/**
 * At row 25 the position is 1000: block 5 less one is 4, and 20 - 3 gives 17, so rows 17 to 37 are
 * drawn. SHOWN_ROWS has to be even, or row numbers would become fractions.
 */
const firstDrawn = (position: number) =>
  Math.max(0, (Math.floor(position / ROW / BLOCK) - 1) * BLOCK - SHOWN_ROWS / 2);

interface RowsProps {
  motion: WheelMotion;
  rowCount: number;
  labelOf: (row: number) => string;
  chosen: number;
  room: number;
}

function Rows({ motion, rowCount, labelOf, chosen, room }: RowsProps) {
  const [first, setFirst] = useState(() => firstDrawn(motion.position));
  // Setting the same number again changes nothing, so the rows are renewed only when a block is
  // crossed.
  useEffect(() => motion.follow((position) => setFirst(firstDrawn(position))), [motion]);
  const drawn = Math.max(0, Math.min(DRAWN_ROWS, rowCount - first));
  return Array.from({ length: drawn }, (_, place) => {
    const row = first + place;
    const label = labelOf(row);
    // With two columns `room` is 9.5: 18 Latin letters count as 9.9 and get two smaller lines.
    const isLong = textWidth(label) > room;
    return <Row key={row} {...{ motion, row, label, isLong }} isChosen={row === chosen} />;
  });
}

interface RowProps {
  motion: WheelMotion;
  row: number;
  label: string;
  isLong: boolean;
  isChosen: boolean;
}

const Row = memo(({ motion, row, label, isLong, isChosen }: RowProps) => (
  <View
    collapsable={false}
    style={[styles.row, { top: row * ROW }]}
    onStartShouldSetResponder={() => {
      // The wheel's capture handler has cleared touchedRow just before; a tap chooses this row on
      // release.
      motion.touchedRow = row;
      return false; // the wheel takes the touch
    }}
  >
    <Text
      numberOfLines={isLong ? 2 : 1}
      style={[styles.label, isLong && styles.longLabel, isChosen && styles.chosen]}
    >
      {label}
    </Text>
  </View>
));

/**
 * The track's margin is 2.5 * 40 = 100 points, which puts row 0 in the middle at shift 0.
 */
const styles = StyleSheet.create({
  wheel: {
    flex: 1,
    overflow: 'hidden',
    outlineColor: theme.color.brand,
    outlineOffset: -3,
    // The browser would scroll the page, or select text, by the same movement.
    ...({ touchAction: 'none', userSelect: 'none', cursor: 'grab' } as object),
  },
  track: { marginTop: ((SHOWN_ROWS - 1) / 2) * ROW },
  row: {
    position: 'absolute',
    left: 2,
    right: 2,
    height: ROW,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 17, lineHeight: 24, color: theme.color.text, textAlign: 'center' },
  longLabel: { fontSize: 13, lineHeight: 18 },
  chosen: { fontWeight: '600' },
});
