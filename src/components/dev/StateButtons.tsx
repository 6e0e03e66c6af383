import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { Press } from '../Press';

interface Props<States> {
  /** Brings about each state by its name. */
  states: States;
  onChoose: (name: keyof States) => void;
}

/** Puts what an example shows into one of its states. */
export const StateButtons = <States extends Record<string, () => void>>({
  states,
  onChoose,
}: Props<States>) => (
  <View style={styles.line}>
    {Object.entries(states).map(([name, set]) => (
      <Press
        key={name}
        style={styles.choice}
        onPress={() => {
          set();
          onChoose(name);
        }}
      >
        <Text>{name}</Text>
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { padding: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 14, backgroundColor: '#fff' },
  choice: { height: 40, justifyContent: 'center' },
});
