import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PlainRow } from '@/components/PlainRow';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  title: string;
  lines: readonly string[];
  children?: ReactNode;
}

/** Rules of a company, each with a tick. */
export const RuleBlock = ({ title, lines, children }: Props) => (
  <View>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {lines.map((line) => (
      <RuleLine key={line} ticked text={line} />
    ))}
    {children}
  </View>
);

export const RuleLine = ({ text, ticked }: { text: string; ticked?: boolean }) => (
  <PlainRow>
    {ticked && <Icon icon="0xe676" size={18} color={COLORS.btnBg} />}
    <Text style={styles.text}>{text.trim()}</Text>
  </PlainRow>
);

const styles = StyleSheet.create({
  title: {
    ...TEXT.body,
    fontSize: 14,
    color: COLORS.textSecondary,
    paddingHorizontal: SPACE.m,
    paddingTop: SPACE.m,
    paddingBottom: SPACE.xs,
  },
  text: { ...TEXT.heading, flex: 1 },
});
