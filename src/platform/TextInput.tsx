import type { Ref } from 'react';
import { TextInput as SystemInput, type TextInputProps } from 'react-native';
import { display } from './display';

export interface InputProps extends TextInputProps {
  ref?: Ref<SystemInput>;
}

/** The element behind an input, for focus and measuring. */
export type InputElement = SystemInput;

/** The app's text input: a quiet look, the theme's cursor, the placeholder in the chosen script. */
export function TextInput({ placeholder, style, ...props }: InputProps) {
  return (
    <SystemInput
      selectionColor="#159e7d"
      cursorColor="#159e7d"
      underlineColorAndroid="transparent"
      placeholderTextColor="#bbb"
      placeholder={placeholder && display.placeholder(placeholder)}
      // The browser would draw a frame of its own around the focused field.
      style={[{ outlineWidth: 0 }, style]}
      {...props}
    />
  );
}

TextInput.getType = () => 'TextInput';
