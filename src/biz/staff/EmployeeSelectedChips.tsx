/*
 * Draws the chosen employees as a sideways strip of chips, straight from the selection it is
 * handed, without a list of its own. A press passes the employee to toggle, which deletes him by
 * his person code, and the observer draws the strip again without him.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { EmployeeSelection } from './EmployeeSelection';

/**
 * Who is chosen; a press takes him out again. Below the list: above it, the first one would push all
 * rows away under the finger.
 */
export const EmployeeSelectedChips = observer(({ selection }: { selection: EmployeeSelection }) => {
  // Lets onContentSizeChange scroll to the end: whoever is chosen last stands last in the
  // selection, and would be out of sight once the chips are wider than the screen.
  const strip = useRef<ScrollView>(null);
  const { employees } = selection;
  // With nobody chosen the strip is left out altogether, so that its padding takes no height below
  // the list.
  if (!employees.length) return null;
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.chips}
      onContentSizeChange={() => strip.current?.scrollToEnd()}
    >
      {employees.map((employee) => (
        <Press
          key={employee.PersonCode}
          style={styles.chip}
          onPress={() => selection.toggle(employee)}
        >
          <Text isName style={styles.name}>
            {employee.PersonName}
          </Text>
          <Icon icon="0xe65f" size={12} color={COLORS.textLight} />
        </Press>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: '#fff' },
  chips: { paddingHorizontal: SPACE.m, paddingVertical: SPACE.xs, gap: SPACE.s },
  chip: {
    height: 40,
    paddingHorizontal: SPACE.m,
    gap: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 20,
    backgroundColor: COLORS.containerBg,
  },
  name: TEXT.body,
});
