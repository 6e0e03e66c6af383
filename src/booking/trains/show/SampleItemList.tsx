/*
 * Lists the entries of one item and hands new ones to a store. What is typed lives in local state;
 * the button passes it to `addItem` together with the item, then empties the field. No list is
 * kept here: each render draws what `item.items` holds by then.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import type { HostProps } from '@/components/HostScreen';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';

interface Item {
  name: string;
  /**
   * Drawn with the position as key, so equal entries may occur twice.
   */
  items: readonly string[];
}

interface Props extends HostProps {
  item: Item;
  store: { addItem: (item: Item, entry: string) => void };
}

/** A sample: the entries of an item, and a field for another one. */
export function SampleItemList({ navigator, item, store }: Props) {
  const [typed, setTyped] = useState('');
  const add = () => {
    // An empty field adds nothing; a single space counts as an entry, since nothing is trimmed.
    if (!typed) return;
    store.addItem(item, typed);
    // Comes after `addItem`, so the text stays in the field if that throws. The change of state
    // also redraws the list.
    setTyped('');
  };
  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <Text role="heading" style={styles.name}>
          {item.name}
        </Text>
        <Press aria-label="关闭" style={styles.close} onPress={() => navigator.pop()}>
          <Text style={styles.cross}>×</Text>
        </Press>
      </View>
      {item.items.map((entry, place) => (
        <Text key={place} style={TEXT.body}>{`• ${entry}`}</Text>
      ))}
      {!item.items.length && <Text style={TEXT.body}>No Items, Add Items To Get Started</Text>}
      <TextInput value={typed} aria-label="Add" style={styles.input} onChangeText={setTyped} />
      <Button onClick={add}>Add</Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: SPACE.m, gap: SPACE.s, backgroundColor: '#fff' },
  head: { flexDirection: 'row', alignItems: 'center' },
  name: { ...TEXT.title, flex: 1 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cross: { fontSize: 24, color: COLORS.textSecondary },
  input: { height: 44, paddingHorizontal: SPACE.s, borderWidth: 1, borderColor: COLORS.line },
});
