/*
 * Two small observers that show an editable text and make an area touchable. Both look the text up
 * by name in the editor's store, so they redraw when it changes. They are separate so that the
 * touch area can hold other content than the text alone.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/platform/Text';
import { useEditor } from './EditorContext';
import { textSlots, type TextName, type TextSlot } from './textSlots';

interface TextProps {
  name: TextName;
  lines?: number;
  textStyle: TextStyle;
}

/** What the adviser has written, in his colour. */
export const Written = observer(({ name, lines, textStyle }: TextProps) => {
  const { store } = useEditor();
  // The wider type is needed because not each slot declares a colour.
  const { color }: TextSlot = textSlots[name];
  // trimEnd drops the last line break of a stacked text, which would otherwise add an empty line.
  return (
    <Text numberOfLines={lines} style={[textStyle, color && { color: store[color] }]}>
      {store.texts[name].trimEnd()}
    </Text>
  );
});

interface PlaceProps {
  name: TextName;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A touch on it changes the text. */
export const TextPlace = observer(({ name, style, children }: PlaceProps) => {
  const { store, edit } = useEditor();
  // Without its breaks '标\n题\n' is read out as '标题'; an empty text gets the fallback label.
  const label = store.texts[name].replace(/\n/g, '');
  return (
    <Press aria-label={label || '添加文字'} style={style} onPress={() => edit(name)}>
      {children}
    </Press>
  );
});
