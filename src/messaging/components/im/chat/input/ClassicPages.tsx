import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressBox } from '@/components/PressBox';
import { EmojiKeys, EmojiPicture } from '@/im';
import { Pager } from '@/platform/Pager';
import { startWindow } from '@/platform/window';

const COLUMNS = 7;
const ROWS = 3;
const TOP = 20;
const PANEL = 200;

const pages = EmojiKeys(COLUMNS * ROWS);

interface Props {
  onPress: (code: string) => void;
}

/** The classic emoji: a press writes its code. */
export function ClassicPages({ onPress }: Props) {
  // The panel opens with its first page and draws the others when there is time.
  const drawn = useDeferredValue(pages.length, 1);
  return (
    <Pager width={startWindow.width}>
      {pages.map((keys, page) => (
        <View key={page} style={styles.page}>
          {page < drawn && <Keys keys={keys} onPress={onPress} />}
        </View>
      ))}
    </Pager>
  );
}

const Keys = memo(({ keys, onPress }: Props & { keys: (typeof pages)[number] }) =>
  keys.map(({ emoji }) => (
    <PressBox
      key={emoji}
      aria-label={emoji}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
      onPress={() => onPress(emoji)}
    >
      <EmojiPicture code={emoji} size={picture} />
    </PressBox>
  )),
);

/** To a tenth of a point: a browser that rounds up has no room for the last column. */
const width = Math.floor(((startWindow.width - 30) / COLUMNS) * 10) / 10;
/** A wide window has no room for squares. */
const height = Math.min(width, (PANEL - TOP) / ROWS);
const picture = height - 10;

const styles = StyleSheet.create({
  page: {
    width: startWindow.width,
    paddingTop: TOP,
    paddingHorizontal: 15,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
  },
  cell: { width, height, alignItems: 'center', justifyContent: 'center' },
  pressed: { borderRadius: 6, backgroundColor: '#eee' },
});
