import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInputKeyPressEvent } from 'react-native';
import { usePage } from '@/navigation';
import { onStrayKey } from '@/platform/keyboard';
import { TextInput, type InputElement } from '@/platform/TextInput';
import { COLORS, forText } from '@/components/theme';
import { MOST_LETTERS, type InputBar } from './InputBar';

const LINE = 20;
const MOST_LINES = 5;
const PADDING = 11;

/** Only a browser's keys have a number, and the enter key that ends a Chinese word has another. */
const ENTER = 13;

interface Props {
  bar: InputBar;
  keyBoardHeight?: (height: number) => void;
}

/** One line that grows with a long text. */
export const InputField = observer(({ bar, keyBoardHeight }: Props) => {
  const field = useRef<InputElement>(null);
  const page = usePage();
  // After an emoji or a picture the typing goes on as before.
  useEffect(
    () =>
      onStrayKey((isEnter) => {
        if (page && !page.onTop) return;
        if (isEnter) bar.send();
        else field.current?.focus();
      }),
    [bar, page],
  );
  const sendByKey = (event: TextInputKeyPressEvent) => {
    const { keyCode, shiftKey, isComposing } = event.nativeEvent as Partial<KeyboardEvent>;
    if (keyCode !== ENTER || shiftKey || isComposing) return;
    event.preventDefault();
    bar.send();
  };
  return (
    <TextInput
      ref={field}
      multiline
      aria-label="消息"
      enterKeyHint="send"
      value={bar.value}
      maxLength={MOST_LETTERS}
      onChangeText={bar.type}
      onKeyPress={sendByKey}
      onFocus={() => keyBoardHeight?.(100)}
      onBlur={() => keyBoardHeight?.(0)}
      style={styles.field}
    />
  );
});

const styles = StyleSheet.create({
  field: {
    flex: 1,
    minHeight: forText(LINE) + 2 * PADDING,
    maxHeight: MOST_LINES * forText(LINE) + 2 * PADDING,
    marginVertical: 4,
    marginLeft: 10,
    marginRight: 5,
    padding: 0,
    // In a padding the lines above and below would show.
    borderWidth: PADDING,
    borderColor: '#fff',
    borderRadius: 6,
    fontSize: 15,
    lineHeight: LINE,
    color: COLORS.textBase,
    backgroundColor: '#fff',
  },
});
