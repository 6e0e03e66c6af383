/*
 * Lays out a row 54 high whose children share its width: an `Action` takes one part and
 * `CommentButton` two, so one of each split it about 1 to 2. No state is kept here; the caller
 * says what is chosen and hears of presses.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { Text } from '@/platform/Text';

/** What anybody can do with a film or a course. */
export const ActionBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

interface ActionProps {
  icon: string;
  text: string;
  isChosen?: boolean;
  onPress: () => void;
}

export const Action = ({ icon, text, isChosen, onPress }: ActionProps) => {
  // One colour serves icon and text, so both change together. A missing `isChosen` counts as not
  // chosen.
  const color = isChosen ? COLORS.primary : COLORS.textSecondary;
  return (
    <Press aria-pressed={isChosen} style={styles.action} onPress={onPress}>
      <Icon icon={icon} size={20} color={color} />
      <Text numberOfLines={1} style={[TEXT.caption, { color }]}>
        {text}
      </Text>
    </Press>
  );
};

export const CommentButton = ({ onPress }: { onPress: () => void }) => (
  <Press style={styles.comment} onPress={onPress}>
    <Text style={styles.commentText}>发表评论</Text>
  </Press>
);

/**
 * Without `as const` the values would widen to `string` and no longer fit the style types where
 * they are spread.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  bar: {
    height: 54,
    flexDirection: 'row',
    backgroundColor: '#fff',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
  },
  comment: {
    flex: 2,
    ...middle,
    marginVertical: 6,
    marginHorizontal: SPACE.s,
    borderRadius: theme.radius.button,
    backgroundColor: COLORS.primary,
  },
  commentText: { ...TEXT.heading, color: '#fff' },
  action: { flex: 1, ...middle, paddingHorizontal: SPACE.xs },
});
