/*
 * Draws rules as rows of a card: RuleBlock turns each line into a ticked RuleLine and puts its
 * children below them, while RuleLine also works alone, without a tick.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CardRow, FormCard } from '@/components/form/FormCard';
import { Icon } from '@/components/Icon';
import { COLORS, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  title: string;
  /**
   * Each line is also the React key of its row, so lines within a block must differ.
   */
  lines: readonly string[];
  children?: ReactNode;
}

/** Rules of a company, each with a tick. */
export const RuleBlock = ({ title, lines, children }: Props) => (
  <FormCard title={title}>
    {lines.map((line) => (
      <RuleLine key={line} ticked text={line} />
    ))}
    {children}
  </FormCard>
);

export const RuleLine = ({ text, ticked }: { text: string; ticked?: boolean }) => (
  <CardRow>
    {ticked && <Icon icon="0xe676" size={18} color={COLORS.btnBg} />}
    <Text style={styles.text}>{text.trim()}</Text>
  </CardRow>
);

const styles = StyleSheet.create({ text: { ...TEXT.heading, flex: 1 } });
