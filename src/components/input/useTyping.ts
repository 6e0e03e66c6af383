import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { cursorOf, onComposing, placeCursor, type InputElement } from '@/platform/TextInput';
import { cursorAfterEdit } from './format';

interface Typing {
  /** What the caller wants shown; absent where the input keeps its own text. */
  value?: string;
  format: (typed: string) => string;
  onText: (text: string) => void;
  onSelectionChange?: TextInputProps['onSelectionChange'];
}

/**
 * Formats what is typed, as it is typed. The cursor stays behind the character it stood behind, and
 * a word that an input method is still putting together is left alone until it is complete.
 */
export function useTyping(typing: Typing) {
  const { value, format, onText } = typing;
  const input = useRef<InputElement>(null);
  const composing = useRef(false);
  const selectionEnd = useRef(value?.length ?? 0);
  const [unfinished, setUnfinished] = useState<string>();
  const [cursor, setCursor] = useState({ position: -1 });

  useEffect(() => {
    onComposing(input.current, (now) => {
      composing.current = now;
      if (!now) setUnfinished(undefined);
    });
  }, []);
  useLayoutEffect(() => {
    if (cursor.position >= 0) placeCursor(input.current, cursor.position);
  }, [cursor]);

  const onChangeText = (typed: string) => {
    const text = format(typed);
    if (composing.current) {
      setUnfinished(typed);
    } else if (text !== typed && value !== undefined) {
      const end = cursorOf(input.current) ?? cursorAfterEdit(value, selectionEnd.current, typed);
      setCursor({ position: format(typed.slice(0, end)).length });
    }
    onText(text);
  };

  const onSelectionChange: TextInputProps['onSelectionChange'] = (event) => {
    selectionEnd.current = event.nativeEvent.selection.end;
    typing.onSelectionChange?.(event);
  };

  return {
    input,
    isUnfinished: unfinished !== undefined,
    inputProps: {
      value: value === undefined ? undefined : (unfinished ?? value),
      onChangeText,
      onSelectionChange,
    },
  };
}
