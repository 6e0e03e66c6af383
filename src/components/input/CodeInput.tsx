import type { Ref } from 'react';
import type { InputElement } from '@/platform/TextInput';
import { IconInput, type IconInputProps } from './IconInput';

interface Props extends Omit<IconInputProps, 'onChangeText'> {
  ref?: Ref<InputElement>;
  onChangeText: (code: string) => void;
}

/** One line of a form for a code that was sent to the user. Copied, it often comes with blanks. */
export const CodeInput = ({ onChangeText, ...props }: Props) => (
  <IconInput
    icon="0xe65e"
    keyboardType="numeric"
    autoComplete="one-time-code"
    returnKeyType="go"
    {...props}
    onChangeText={(typed) => onChangeText(typed.replace(/\s/g, ''))}
  />
);
