import { isValidElement, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { Card } from '../Card';
import { Icon } from '../Icon';
import { PlainRow } from '../PlainRow';
import { COLORS, SPACE, TEXT } from '../theme';

interface HeadProps {
  title?: string;
  /** Smaller, behind the title. */
  note?: string;
  /** Something below it has to be filled in. */
  required?: boolean;
  /** At the title's right. */
  aside?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The first line of a card, where it has a title. */
export const CardHead = ({ title, note, required, aside, style }: HeadProps) =>
  title ? (
    <View style={[styles.head, style]}>
      <Text role="heading" style={styles.title}>
        {title}
        {required && <Text style={styles.star}> *</Text>}
        {!!note && <Text style={styles.note}>{`（${note}）`}</Text>}
      </Text>
      {aside}
    </View>
  ) : null;

interface FormCardProps extends Omit<HeadProps, 'style'> {
  children: ReactNode;
}

/** One subject: rows of a form, or a `Fact` each once nothing can be changed. */
export const FormCard = ({ children, ...head }: FormCardProps) => (
  <Card style={styles.card}>
    <CardHead {...head} style={styles.aboveRows} />
    <View style={styles.rows}>{children}</View>
  </Card>
);

type RowProps = ComponentProps<typeof PlainRow>;

/** A row of it that is no field. One that leads on says so by an arrow. */
export const CardRow = ({ style, children, ...row }: RowProps) => (
  <PlainRow style={[styles.row, style]} {...row}>
    {children}
    {!!row.onPress && !row.role && <Icon icon="0xe677" style={styles.arrow} />}
  </PlainRow>
);

/** What is no row in it; `first` where no title stands above it. */
export const Inside = ({ first, children }: { first?: boolean; children: ReactNode }) => (
  <View style={[styles.inside, first && styles.first]}>{children}</View>
);

interface FactProps {
  label: string;
  value?: string | number;
  /** Amounts stand out. */
  isAmount?: boolean;
  /** Of somebody: it stays as it is in every script. */
  isName?: boolean;
  /** In place of a value that is more than a text. */
  children?: ReactNode;
}

const isMissing = (value: ReactNode) => !value && value !== 0;

/** A label and what it names; the values of all lines stand below each other. No value, no line. */
export const Fact = ({ label, value, isAmount, isName, children = value }: FactProps) =>
  isMissing(children) ? null : (
    <View style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      {isValidElement(children) ? (
        children
      ) : (
        <Text isName={isName} style={[styles.value, isAmount && styles.amount]}>
          {children}
        </Text>
      )}
    </View>
  );

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  title: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  star: { color: COLORS.errorColor },
  note: { ...TEXT.caption, fontWeight: 'normal' },
  aboveRows: { minHeight: 40, paddingTop: SPACE.s, paddingHorizontal: SPACE.m },
  // The card's edge takes the place of the last row's line, which may lie between two points.
  rows: { marginBottom: -1.5 },
  row: { marginLeft: SPACE.m, paddingLeft: 0 },
  arrow: { color: COLORS.textLighter, transform: [{ translateX: 5 }] },
  inside: { paddingHorizontal: SPACE.m, paddingTop: SPACE.xs, paddingBottom: SPACE.m, gap: 6 },
  first: { paddingTop: SPACE.m },
  fact: { flexDirection: 'row', alignItems: 'baseline' },
  label: { ...TEXT.body, flexShrink: 0, width: 100, fontSize: 14, color: COLORS.textSecondary },
  // A long address breaks, rather than move the column.
  value: { ...TEXT.body, flex: 1, minWidth: 0, fontSize: 14 },
  amount: { color: COLORS.price, fontWeight: 'bold' },
});
