import { StyleSheet } from 'react-native';
import { TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

export interface EntryLook {
  title: string;
  /** Of whoever gets something: it stays as it is in every script. */
  isName?: boolean;
  /** Empty ones leave no gap. */
  lines: readonly (string | null | undefined)[];
}

/** Stands in a `ChoiceRow`: what an entry is called, and what else it says. */
export const EntryText = ({ title, isName, lines }: EntryLook) => (
  <>
    <Text isName={isName} style={styles.title}>
      {title}
    </Text>
    {lines.map(
      (line) =>
        !!line && (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ),
    )}
  </>
);

const digits = ['tabular-nums' as const];

const styles = StyleSheet.create({
  title: { ...TEXT.heading, fontWeight: 'bold', fontVariant: digits },
  line: { ...TEXT.note, fontVariant: digits },
});
