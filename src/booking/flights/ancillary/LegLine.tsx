/*
 * Draws one row with a leg's tag, its route and whatever the caller puts at the end, a price or a
 * checkbox. The route comes from the samples and is the same for whichever leg is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tag } from '@/booking/common/show/Tag';
import { SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { samples } from './samples';

interface Props {
  leg: string;
  /** At its right. */
  children: ReactNode;
}

/** From where to where a leg leads. */
export const LegLine = ({ leg, children }: Props) => (
  <View style={styles.line}>
    <Tag>{leg}</Tag>
    <Text style={styles.way}>{`${samples.from} - ${samples.to}`}</Text>
    {children}
  </View>
);

/**
 * The route takes the free width, which keeps the children at the right edge.
 */
const styles = StyleSheet.create({
  line: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  way: { ...TEXT.note, flex: 1 },
});
