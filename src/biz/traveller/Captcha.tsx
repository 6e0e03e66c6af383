/*
 * Shows a code as one box per digit while a single transparent text input on top takes the typing,
 * so keyboard, autofill and validation deal with one field. Typed text goes through `type`, which
 * keeps the digits, stores them for the boxes and hands them to `callbackValue`. The `value` prop
 * only seeds that state: a later change of the prop does not reach the boxes.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FLEXBOX } from '@/components/theme';
import { Text } from '@/platform/Text';
import { TextInput, type InputElement, type InputProps } from '@/platform/TextInput';

const always = () => true;

interface Props extends Pick<InputProps, 'validator' | 'errorInfo' | 'isValidator'> {
  ref?: Ref<{ focus: () => void }>;
  /** What stands in the boxes at the start. */
  value?: string;
  digit?: number;
  callbackValue?: (digits: string) => void;
}

/** The digits of an SMS code, each in a box of its own. */
export function Captcha({ ref, value = '', digit = 4, callbackValue, ...check }: Props) {
  const { isValidator = always, validator, errorInfo } = check;
  const input = useRef<InputElement>(null);
  const [digits, setDigits] = useState(value);
  // Together with `digits` this picks the marked box: with `12` typed and the input focused, boxes
  // 0 and 1 are filled and box 2 is next. A full code marks none, because no box has that index.
  const [focused, setFocused] = useState(false);
  // The parent gets `focus` and nothing else of the input.
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }));

  const type = (text: string) => {
    // Cleans before cutting, so separators take no places: with `digit` 4, a text of `1 2-35`
    // becomes `1235`.
    const typed = text.replace(/\D/g, '').slice(0, digit);
    setDigits(typed);
    callbackValue?.(typed);
  };
  // Four boxes take four sevenths of the width and six take two thirds; `space-between` spreads
  // what the row has left as gaps.
  const box = { width: FLEXBOX.width / (digit + 3) };
  return (
    <View style={styles.row}>
      {Array.from({ length: digit }, (_, index) => (
        <View
          key={index}
          style={[
            styles.box,
            box,
            index < digits.length && styles.filled,
            focused && index === digits.length && styles.next,
          ]}
        >
          <Text style={styles.digit}>{digits[index]}</Text>
        </View>
      ))}
      <TextInput
        ref={input}
        aria-label="验证码"
        keyboardType="numeric"
        autoComplete="one-time-code"
        maxLength={digit}
        caretHidden
        optional
        isValidator={isValidator}
        validator={validator}
        errorInfo={errorInfo}
        value={digits}
        onChangeText={type}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  box: {
    height: 48,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: COLORS.listBorder,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { borderColor: COLORS.textLighter },
  next: { borderColor: COLORS.primary },
  digit: { fontSize: 22, lineHeight: 30, color: COLORS.textBase },
  // Lies over the boxes, which show what it holds.
  input: { ...StyleSheet.absoluteFill, height: 48, opacity: 0 },
});
