/*
 * Strips typed or pasted text to a phone number's bare digits, through useTyping and phoneDigits,
 * before the caller gets it.
 */
import { IconInput, type IconInputProps } from './IconInput';
import { phoneDigits } from './phone';
import { useTyping } from './useTyping';

interface Props extends Omit<IconInputProps, 'ref'> {
  value: string;
  onChangeText: (digits: string) => void;
}

/** The line of a sign-in form for a telephone number. */
export function PhoneInput({ value, onChangeText, ...props }: Props) {
  // Spread last below, inputProps win over the caller's props.
  const { input, inputProps } = useTyping({ value, format: phoneDigits, onText: onChangeText });
  return (
    <IconInput ref={input} keyboardType="numeric" autoComplete="tel" {...props} {...inputProps} />
  );
}
