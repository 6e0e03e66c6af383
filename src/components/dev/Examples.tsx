import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Given, ScreenName, ScreenProps } from '@/navigation';
import { Text } from '@/platform/Text';
import { SPACE, TEXT } from '../theme';

/** One control in one state; a component where it needs a state of its own. */
export interface Example {
  title: string;
  Example: ComponentType;
}

/** What an area shows on the developer's page. */
export interface AreaExamples {
  /** Its controls and views, a page for each group. */
  gallery?: Record<string, Example[]>;
  /** For its screens that need more than the navigator. */
  properties?: { [Name in ScreenName]?: Given<ScreenProps<Name>> };
  /** Screens that belong to an employee of a client company as long as his home is open. */
  aboveBizHome?: readonly ScreenName[];
  /** Screens that an employee has to be signed in for. */
  forEmployees?: readonly ScreenName[];
  /** What its screens need running. Its controls must not have it: they put it into their own states. */
  service?: Record<'start' | 'stop', () => Promise<void>>;
}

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
  title: { ...TEXT.caption, paddingHorizontal: SPACE.m, paddingVertical: 6 },
});
