import { observer } from 'mobx-react-lite';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Press } from '../../components/Press';
import { Text } from '../../platform/Text';
import { useEditor } from './EditorContext';
import { textSlots, type TextName, type TextSlot } from './textSlots';

interface Props {
  name: TextName;
  lines?: number;
  style?: StyleProp<ViewStyle>;
  textStyle: TextStyle;
}

/** A text on the poster, which a touch changes. */
export const TextPlace = observer(({ name, lines, style, textStyle }: Props) => {
  const { store, edit } = useEditor();
  const { color }: TextSlot = textSlots[name];
  return (
    <Press style={style} onPress={() => edit(name)}>
      <Text numberOfLines={lines} style={[textStyle, color && { color: store[color] }]}>
        {store.texts[name].trimEnd()}
      </Text>
    </Press>
  );
});
