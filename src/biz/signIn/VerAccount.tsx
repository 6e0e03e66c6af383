/*
 * Asks for a mobile number or mail address, has a code sent there, and passes both on to the
 * ResetPassword screen. The input is reduced to an account by accountName, and that form is used
 * for sending and for the next screen alike. A CodeRequest runs the sending and gives CodeField
 * its waiting state.
 */
import { useState } from 'react';
import { observer } from 'mobx-react-lite';
import { isEmail, isMobile } from '@/components/form/rules';
import type { HostProps } from '@/components/HostScreen';
import { IconInput } from '@/components/input/IconInput';
import { accountName } from '@/components/input/phone';
import { CodeRequest } from '@/components/load/CodeRequest';
import { locale } from '@/i18n/locale';
import { screen, usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import { makeVerifyCode, smsSend } from '../traveller/requests';
import { MainButton, SignInFrame } from '../traveller/SignInFrame';
import { CodeField } from './CodeField';
import { focusMailSend } from './requests';

/**
 * Serves as the subject of a mail and as the beginning of the text in both mail and SMS.
 */
const Subject = 'Tovanta修改密码功能验证码';

async function sendCode(account: string, signal: AbortSignal) {
  // Decided once, so that the kind of code asked for and the channel it goes out by agree.
  const isMail = isEmail(account);
  const code = await makeVerifyCode(account, isMail ? 1 : 2, signal);
  const Body = `${Subject}:${code},请勿泄露给其他人！`;
  return isMail
    ? focusMailSend({ Recipients: account, Subject, Body })
    : smsSend({ To: account, Body });
}

const tell = (problem: string) => Alert.alert(locale.remind, problem, [{ text: locale.ok }]);

interface Props extends HostProps {
  /** Hears that there is a new password. */
  onReset?: () => void;
}

/** The first half of a new password: whose it is. */
export const VerAccount = observer(({ navigator, onReset }: Props) => {
  const page = usePage()!;
  // One request for the life of the screen; a new one on each render would forget that a code was
  // just sent.
  const [request] = useState(() => new CodeRequest(page));
  const [typed, setTyped] = useState('');
  const [verCode, setVerCode] = useState('');
  const account = accountName(typed);

  const askForCode = () => {
    if (isMobile(account) || isEmail(account))
      void request.send((signal) => sendCode(account, signal));
    else tell(locale.noMPOrEmail);
  };
  const goOn = () => {
    // Only an empty code is stopped here. What was typed goes along with the new password, and is
    // sent to the servers with it.
    if (!verCode) {
      tell(locale.inputVerCode);
      return;
    }
    // The const assertion keeps accType as 1 or 2; as a plain number it would not fit AddressType.
    const passProps = { account, verCode, accType: isEmail(account) ? 1 : 2, onReset } as const;
    // The navigator replaces whatever is on top, so a press that comes when another page lies
    // there must do nothing.
    if (page.onTop)
      navigator.replaceWithAnimation({ component: screen('ResetPassword'), passProps });
  };
  return (
    <SignInFrame title={locale.verAccount} navigator={navigator}>
      <IconInput
        icon="0xe65c"
        placeholder={locale.inputAccout}
        autoComplete="username"
        value={typed}
        onChangeText={setTyped}
      />
      <CodeField
        request={request}
        value={verCode}
        onChangeText={setVerCode}
        onAsk={askForCode}
        onSubmit={goOn}
      />
      <MainButton title={locale.next} onPress={goOn} />
    </SignInFrame>
  );
});
