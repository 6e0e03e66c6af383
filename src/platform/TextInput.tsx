import { useEffect, useImperativeHandle, useRef, type Ref, type RefObject } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput as SystemInput,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { display } from './display';
import { useField, type FieldProps } from './fields';
import { inTextFont } from './fonts';
import { PLACEHOLDER } from './placeholder';

type FormProps = Pick<FieldProps, 'validator' | 'errorInfo' | 'optional' | 'isValidator'>;

export interface InputProps extends TextInputProps, FormProps {
  ref?: Ref<SystemInput>;
}

/** The element behind an input, for focus and measuring. */
export type InputElement = SystemInput;

const isBrowser = Platform.OS === 'web';

/** The browser would draw a frame of its own around the focused input. */
const noFrame = { outlineStyle: 'none' } as object;

/**
 * The phone's input of several lines grows with its text by itself. Blanks that may hang over the
 * end of a line would cost the browser seconds for each key in a long text.
 */
const growing = { fieldSizing: 'content', whiteSpace: 'break-spaces' } as object;

/** In the browser Chinese text stands lower than its label unless the line fills the input. */
function fillingLine(style: StyleProp<TextStyle>) {
  const { height, lineHeight, padding = 0, ...rest } = StyleSheet.flatten(style) ?? {};
  const { paddingVertical = padding, paddingTop, paddingBottom } = rest;
  if (typeof height !== 'number' || lineHeight) return undefined;
  const above = Number(paddingTop ?? paddingVertical);
  return { lineHeight: height - above - Number(paddingBottom ?? paddingVertical) };
}

/**
 * The browser would scroll to an input on a page that is still sliding in, and tear the page along;
 * a page that opens also puts away the keyboard of the one before.
 */
function useFocusAtStart(input: RefObject<SystemInput | null>, wanted = false) {
  const atStart = useRef(isBrowser && wanted);
  useEffect(() => {
    if (!atStart.current) return undefined;
    const timer = setTimeout(() =>
      (input.current as HTMLElement | null)?.focus({ preventScroll: true }),
    );
    return () => clearTimeout(timer);
  }, [input]);
}

/**
 * The app's text input: a quiet look, the theme's cursor, the placeholder in the chosen script. In
 * a form it is a field of its own, which must be filled unless it is `optional`.
 */
export function TextInput({
  ref,
  placeholder,
  style,
  validator,
  errorInfo,
  optional,
  isValidator,
  autoFocus,
  ...props
}: InputProps) {
  const input = useRef<SystemInput>(null);
  const typed = useRef(props.defaultValue);
  useFocusAtStart(input, autoFocus);
  useImperativeHandle(ref, () => input.current!, []);
  useField({
    getType: TextInput.getType,
    props: {
      get value() {
        return props.value ?? typed.current;
      },
      validator,
      errorInfo,
      optional,
      isValidator,
      placeholder,
    },
    view: input,
    focus: () => input.current?.focus(),
  });
  return (
    <SystemInput
      ref={input}
      selectionColor="#159e7d"
      cursorColor="#159e7d"
      underlineColorAndroid="transparent"
      placeholderTextColor={PLACEHOLDER}
      placeholder={placeholder && display.placeholder(placeholder)}
      style={[
        inTextFont(style),
        isBrowser && [noFrame, props.multiline ? growing : fillingLine(style)],
      ]}
      {...props}
      autoFocus={!isBrowser && autoFocus}
      onChangeText={(text) => {
        typed.current = text;
        props.onChangeText?.(text);
      }}
    />
  );
}

TextInput.getType = () => 'TextInput';

/** Where typing goes; in the browser that may be a button, too. */
export const focusedElement = (): unknown =>
  isBrowser ? document.activeElement : SystemInput.State.currentlyFocusedInput();

/** What only the browser's inputs tell and take. */
type BrowserInput = Partial<
  Pick<HTMLInputElement, 'selectionStart' | 'setSelectionRange' | 'addEventListener'>
>;

/** Where the cursor stands right now; on the phone only `onSelectionChange` tells it. */
export const cursorOf = (input: InputElement | null) =>
  (input as BrowserInput | null)?.selectionStart ?? undefined;

export function placeCursor(input: InputElement | null, position: number) {
  const { setSelectionRange } = (input ?? {}) as BrowserInput;
  if (setSelectionRange) setSelectionRange.call(input, position, position);
  else input?.setSelection?.(position, position);
}

/**
 * Tells when an input method starts and ends putting a word together. In the browser the unfinished
 * word is already in the input, and a change of the text would tear it apart.
 */
export function onComposing(input: InputElement | null, listener: (composing: boolean) => void) {
  const { addEventListener } = (input ?? {}) as BrowserInput;
  addEventListener?.call(input, 'compositionstart', () => listener(true));
  addEventListener?.call(input, 'compositionend', () => listener(false));
}
