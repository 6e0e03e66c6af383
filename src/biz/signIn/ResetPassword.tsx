/*
 * Takes a new password and sends it together with the code that the user typed on the screen
 * before. The request runs through a Change, which is also given a way to find out whether the
 * password was changed: a trial sign-in with the new one. On success the opener hears of it
 * through onReset, and the screen pops.
 */
import { useState } from 'react';
import type { HostProps } from '@/components/HostScreen';
import { IconInput } from '@/components/input/IconInput';
import { Change } from '@/components/load/Change';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { zh_CN } from '@/i18n/locale';
import { US4 } from '../requests';
import { passwordUpdateByVerifyCode, type AddressType } from '../traveller/requests';
import { MainButton, SignInFrame } from '../traveller/SignInFrame';
import { accountLogin } from './requests';

interface Props extends HostProps {
  account: string;
  /** The code as the user typed it. */
  verCode: string;
  accType: AddressType;
  /** Hears that there is a new password. */
  onReset?: () => void;
}

/** The second half: the password itself. Leads back to the sign-in. */
export const ResetPassword = ({ navigator, account, verCode, accType, onReset }: Props) => {
  const [password, setPassword] = useState('');
  // Kept over renders, so that a further try goes through the same Change as the one before it.
  const [change] = useState(() => new Change());
  const submit = useSubmit(zh_CN.resetPassword);

  // Shared by the change and by the check, so both speak of the same account and password.
  const login = { Account: account, Password: password, AccountType: accType };
  // Code 0 means that the new password is already in force. Another code gives undefined, for not
  // changed; no reply at all proves neither, so it throws.
  const findDone = async () => {
    const reply = await accountLogin({ ...login, OrganizaType: US4 });
    if (!reply) throw new Error('Nobody knows whether it was changed');
    return reply.Code === 0 ? reply : undefined;
  };
  const finish = () => {
    if (!password) {
      Toast.info(zh_CN.inputNewPass);
      return;
    }
    void submit(
      () =>
        change.run<object>(
          () => passwordUpdateByVerifyCode({ ...login, VerifyCode: verCode }),
          findDone,
        ),
      () => {
        // VerAccount put this screen in its own place, so one pop leads back to the sign-in.
        Toast.info(zh_CN.resetPassSuccess);
        onReset?.();
        navigator.pop();
      },
    );
  };
  return (
    <SignInFrame title={zh_CN.resetPassword} navigator={navigator}>
      <IconInput
        icon="0xe65e"
        placeholder={zh_CN.inputNewPass}
        autoComplete="new-password"
        returnKeyType="go"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={finish}
      />
      <MainButton title={zh_CN.finish} onPress={finish} />
    </SignInFrame>
  );
};
