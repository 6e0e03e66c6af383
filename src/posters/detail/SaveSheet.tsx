/*
 * Offers two sheets for saving a poster that differ only in their content: one shows a target with
 * a picture, the other a plain row. Both wrap it in `SavingSheet`, which adds the title and the
 * cancel button, and both split `onSave` off so that only the remaining props travel on to
 * `Sheet`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Press } from '@/components/Press';
import { PressBox } from '@/components/PressBox';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetCancel } from '@/components/sheet/SheetCancel';
import { SPACE, TEXT, theme } from '@/components/theme';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';

const download = require('../images/download.png') as ImageSourcePropType;

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * A press on the entry calls this and nothing else. The sheet stays up until the caller sets
   * `visible` to false.
   */
  onSave: () => void;
}

/**
 * `onClose` is used twice: `Sheet` gets it among the spread props, and the cancel button calls it
 * directly.
 */
const SavingSheet = ({ children, ...sheet }: Omit<Props, 'onSave'> & { children: ReactNode }) => (
  <Sheet {...sheet} title="保存海报">
    {children}
    <SheetCancel onPress={sheet.onClose} />
  </Sheet>
);

const Row = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressBox style={({ pressed }) => [styles.row, pressed && styles.pressed]} onPress={onPress}>
    <Text style={TEXT.heading}>{text}</Text>
  </PressBox>
);

/** Where the poster can go. */
export const SaveSheet = ({ onSave, ...sheet }: Props) => (
  <SavingSheet {...sheet}>
    <View style={styles.targets}>
      <Press style={styles.target} onPress={onSave}>
        <Picture own={download} style={styles.picture} />
        <Text style={TEXT.note}>保存到本地</Text>
      </Press>
    </View>
  </SavingSheet>
);

/** What a long press on the poster offers. */
export const LongPressSheet = ({ onSave, ...sheet }: Props) => (
  <SavingSheet {...sheet}>
    <Row text="保存到相册" onPress={onSave} />
  </SavingSheet>
);

const styles = StyleSheet.create({
  targets: { padding: SPACE.m, flexDirection: 'row' },
  target: { padding: SPACE.s, gap: SPACE.s, alignItems: 'center' },
  picture: { width: 45, height: 45 },
  row: { height: 52, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: theme.color.fillTap },
});
