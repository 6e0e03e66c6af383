/*
 * Draws one line with an icon, a label and whatever content the caller puts at its right end. The
 * same content goes into a plain or a pressable line, depending on whether a handler was given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  icon: string;
  label: string;
  children: ReactNode;
  onPress?: () => void;
}

/** A line about a hotel or a stay, with its icon. */
export function Fact({ icon, label, children, onPress }: Props) {
  const content = (
    <>
      <Icon icon={icon} size={18} color={COLORS.primary} />
      <Text style={TEXT.body}>{label}</Text>
      <View style={styles.content}>{children}</View>
    </>
  );
  // Only lines with a handler become a Press, so the others don't answer to touch.
  if (!onPress) return <View style={styles.line}>{content}</View>;
  return (
    <Press style={styles.line} onPress={onPress}>
      {content}
    </Press>
  );
}

/**
 * The height is a minimum, so long content makes its line grow.
 */
const styles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: SPACE.s,
  },
});
