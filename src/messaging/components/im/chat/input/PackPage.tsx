/*
 * Lays out the pictures of one pack in a grid that scrolls and hands the whole pressed entry to
 * the caller. Each entry's path becomes an address through resourceAddress. It keeps no state;
 * what a press leads to is decided by EmojiPanel.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { PressBox } from '@/components/PressBox';
import { startWindow } from '@/platform/window';
import type { IMEmojiPack } from '@/messaging/core/records';
import { resourceAddress } from './resourceAddress';

/**
 * Derived from the pack's type, so it follows any change of that record.
 */
export type PackEntry = IMEmojiPack['Emojis'][number];

interface Props {
  emojis: readonly PackEntry[];
  onPress: (entry: PackEntry) => void;
}

/** The pictures of one pack, four in a row. */
export const PackPage = ({ emojis, onPress }: Props) => (
  <ScrollView contentContainerStyle={styles.grid} keyboardShouldPersistTaps="always">
    {emojis.map((entry, index) => (
      <PressBox
        key={index}
        aria-label={`表情${index + 1}`}
        style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
        onPress={() => onPress(entry)}
      >
        <Image
          source={{ uri: resourceAddress(entry.ImgPath) }}
          resizeMode="contain"
          style={styles.picture}
        />
      </PressBox>
    ))}
  </ScrollView>
);

/**
 * Rounded down so that four cells fit beside the left padding of 15. In a window 375 wide, 325 / 4
 * is 81.25, so a cell has 81 and its picture 56; four cells and the padding take 339. It is worked
 * out once, when the module loads.
 */
const side = Math.floor((startWindow.width - 50) / 4);

const styles = StyleSheet.create({
  grid: { paddingLeft: 15, paddingTop: 10, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  pressed: { borderRadius: 6, backgroundColor: '#eee' },
  picture: { width: side - 25, height: side - 25 },
});
