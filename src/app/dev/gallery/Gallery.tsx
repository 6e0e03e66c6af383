/*
 * Draws a list of examples one below the other, each framed with its title above it.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../components/theme';
import { Text } from '../../../platform/Text';

/** One control in one state; a component where it needs a state of its own. */
export interface Example {
  /**
   * Also the React key, so it has to be unique within its list.
   */
  title: string;
  Example: ComponentType;
}

/**
 * Each Example is rendered as a component, not called as a function, so its hooks and state belong
 * to it alone.
 */
export const Examples = ({ list }: { list: readonly Example[] }) =>
  list.map(({ title, Example }) => (
    <Framed key={title} title={title}>
      <Example />
    </Framed>
  ));

const Framed = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.frame}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: { marginBottom: 18 },
  title: { paddingHorizontal: 15, paddingVertical: 6, fontSize: 12, color: COLORS.textLighter },
});
