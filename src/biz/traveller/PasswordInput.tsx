import { IconInput } from '@/components/input/IconInput';
import type { InputProps } from '@/platform/TextInput';
import { isPassword } from './checks';

export const PASSWORD_RULE = {
  validator: isPassword,
  errorInfo: '密码为6-18位密码，仅支持数字、字母',
};

/** For a password that is made up right now. Its long placeholder leaves no room for an icon. */
export const PasswordInput = (props: InputProps & { placeholder: string }) => (
  <IconInput secureTextEntry autoComplete="new-password" style={{ fontSize: 14 }} {...props} />
);
