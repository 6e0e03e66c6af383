/*
 * Tries the switch between simplified and traditional characters on texts of several kinds: plain
 * and nested text, placeholders, typed text, picker options and an alert. The buttons ask for a
 * script, and an event then makes the screen draw itself again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { events } from '@/globals';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { Button } from '../Button';
import { changeScript } from '../changeScript';
import { List, ListItem } from '../list';
import { Picker, type PickerValue } from '../picker';
import { COLORS } from '../theme';
import type { Example } from './Examples';

/**
 * Values stay the same strings as the labels, so the selection below must name them exactly as
 * written here.
 */
const cities = [
  {
    value: '陕西省',
    label: '陕西省',
    children: ['西安市', '咸阳市', '延安市'].map((name) => ({ value: name, label: name })),
  },
  { value: '台湾省', label: '台湾省', children: [{ value: '台北市', label: '台北市' }] },
];

function Scripts() {
  // The number itself is not read; raising it is what causes a new drawing.
  const [, setDrawings] = useState(0);
  // Typed text lives in state, unlike the placeholder above it, so the two can be compared after a
  // switch.
  const [typed, setTyped] = useState('后台设置');
  const [city, setCity] = useState<readonly PickerValue[]>(['陕西省', '咸阳市']);
  // What events.on returns becomes the effect's cleanup. The updater form lets the listener,
  // registered once, count on from the current number.
  useEffect(() => events.on('ReRender', () => setDrawings((count) => count + 1)), []);
  // The {3} splits the sentence into separate children, and a nested text follows, so the words
  // arrive in pieces.
  return (
    <View>
      <View style={styles.buttons}>
        <Button onClick={() => void changeScript('ZH')}>简体</Button>
        <Button onClick={() => void changeScript('TW')}>繁体</Button>
      </View>
      <Text style={styles.text}>头发、皇后、后台设置，干杯、干净、干部</Text>
      <Text style={styles.text}>
        还有{3}张发票，<Text style={styles.nested}>请尽快领取</Text>
      </Text>
      <TextInput style={styles.input} placeholder="请输入发票抬头" />
      <TextInput style={styles.input} aria-label="发票抬头" value={typed} onChangeText={setTyped} />
      <List>
        <Picker title="所在城市" data={cities} cols={2} value={city} onChange={setCity}>
          <ListItem arrow="horizontal">所在城市</ListItem>
        </Picker>
        <ListItem arrow="horizontal" onClick={() => Alert.alert('', '您确定要删除这张发票吗？')}>
          删除发票
        </ListItem>
      </List>
    </View>
  );
}

export const script: Example[] = [{ title: 'changeScript', Example: Scripts }];

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 15, paddingBottom: 10 },
  text: { paddingHorizontal: 15, lineHeight: 28, fontSize: 15, color: COLORS.textBase },
  nested: { color: COLORS.primary },
  input: { height: 44, marginTop: 8, paddingHorizontal: 15, fontSize: 15, backgroundColor: '#fff' },
});
