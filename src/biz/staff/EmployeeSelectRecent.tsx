/*
 * Shows the lately travelled people as checkboxes above the employee list, and guards the list
 * while it shifts. Both exported components watch the same Loading: one draws the names, a line
 * for trying again, or nothing, and the other notices when that changes the height above it and
 * holds back presses for a moment. Ticks go into the selection that the list uses too.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/choice';
import type { Loading } from '@/components/load/Loading';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { DOUBLE_PRESS_MS } from '@/platform/lastPress';
import { Text } from '@/platform/Text';
import type { EmployeeSelection } from './EmployeeSelection';

interface Props {
  recent: Loading<EmployeeRecord[]>;
  selection: EmployeeSelection;
}

/** Who travelled lately is often the one who travels again. */
export const EmployeeSelectRecent = observer(({ recent, selection }: Props) => {
  const { result = [], failure, reload } = recent;
  // Failure comes first, so a failed reload shows the retry line even if an earlier result is
  // still there.
  if (failure) return <RetryLine message={failure} onRetry={reload} />;
  if (!result.length) return null;
  return (
    <View style={styles.people}>
      {result.map((employee) => (
        <Recent key={employee.PersonCode} employee={employee} selection={selection} />
      ))}
    </View>
  );
});

interface BelowProps extends Pick<Props, 'recent'> {
  children: ReactNode;
}

/**
 * Holds the rows that give way to the names, or take their place. For a moment these take no presses:
 * who was pressed then stands elsewhere by now.
 */
export const BelowRecent = observer(({ recent, children }: BelowProps) => {
  // Both reasons for a shift in one string, which can be compared by value. When names arrive,
  // "false false" becomes "false true"; a longer or shorter list of names does not count as a
  // change.
  const above = `${!!recent.failure} ${!!recent.result?.length}`;
  const [seen, setSeen] = useState(above);
  useEffect(() => {
    // Until this fires, seen still holds the old string and the rows take no presses. A further
    // change clears the timer and starts the wait again. On the first drawing both are equal, so
    // nothing is held back.
    const timer = setTimeout(() => setSeen(above), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [above]);
  const pointerEvents = seen === above ? 'auto' : 'none';
  return <View style={[styles.below, { pointerEvents }]}>{children}</View>;
});

interface RecentProps extends Pick<Props, 'selection'> {
  employee: EmployeeRecord;
}

/**
 * The computed passes on only a changed answer: however much the selection changes behind
 * isBarred, this alone redraws a name only when it becomes barred or free.
 */
const Recent = observer(({ employee, selection }: RecentProps) => (
  <Checkbox
    checked={selection.has(employee)}
    disabled={computed(() => selection.isBarred(employee)).get()}
    onChange={() => selection.toggle(employee)}
  >
    <Text isName style={TEXT.body}>
      {employee.PersonName}
    </Text>
  </Checkbox>
));

const styles = StyleSheet.create({
  below: { flex: 1 },
  people: {
    minHeight: 44,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: SPACE.l,
    rowGap: SPACE.l,
    backgroundColor: '#fff',
    borderBottomWidth: theme.border.hairline,
    borderBottomColor: COLORS.listBorder,
  },
});
