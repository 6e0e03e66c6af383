/*
 * Draws two tabs, the fields of the chosen way to sign in, and one button that serves both. What
 * is typed is not held here: changes go to the store through `edit`, and the observers draw the
 * values they read back from it. Signing in and asking for a code are left to the callbacks of the
 * caller.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { UnderlinedTabs } from '@/components/bars/UnderlinedTabs';
import { CodeButton } from '@/components/input/CodeButton';
import { CodeInput } from '@/components/input/CodeInput';
import { IconInput } from '@/components/input/IconInput';
import { PhoneInput } from '@/components/input/PhoneInput';
import { Panel } from '@/components/Panel';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { InputElement } from '@/platform/TextInput';
import type { StaffLoginStore } from '../StaffLoginStore';

interface FormProps {
  /**
   * Read inside observers, so a change in the store redraws the fields that use it.
   */
  store: StaffLoginStore;
  /**
   * Runs from the button and also from the keyboard's submit key in the last field, so it can be
   * called while fields are still empty.
   */
  onSignIn: () => void;
}

const PasswordFields = observer(({ store, onSignIn }: FormProps) => {
  // Lets the submit key of the account field move the focus on. With `submitBehavior="submit"` the
  // first field does not blur by itself, so the keyboard stays up during the move.
  const password = useRef<InputElement>(null);
  return (
    <>
      <IconInput
        icon="0xe65c"
        placeholder="输入员工账号/手机号码/邮箱"
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        value={store.accountNr}
        onChangeText={(accountNr) => store.edit({ accountNr })}
        onSubmitEditing={() => password.current?.focus()}
      />
      <IconInput
        ref={password}
        icon="0xe65e"
        placeholder="输入密码"
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="go"
        value={store.password}
        onChangeText={(text) => store.edit({ password: text })}
        onSubmitEditing={onSignIn}
      />
    </>
  );
});

interface Props extends FormProps {
  /**
   * Used by the code fields alone, though the panel takes it whichever tab is chosen.
   */
  onAskForCode: () => void;
}

const CodeFields = observer(({ store, onSignIn, onAskForCode }: Props) => {
  // Serves the same step as in the password form: from the phone number on to the code.
  const code = useRef<InputElement>(null);
  return (
    <>
      <PhoneInput
        icon="0xe65d"
        placeholder="输入手机号码"
        returnKeyType="next"
        submitBehavior="submit"
        value={store.phoneNr}
        onChangeText={(phoneNr) => store.edit({ phoneNr })}
        onSubmitEditing={() => code.current?.focus()}
      />
      <CodeInput
        ref={code}
        placeholder="输入验证码"
        value={store.verCode}
        onChangeText={(verCode) => store.edit({ verCode })}
        onSubmitEditing={onSignIn}
      >
        <CodeButton
          waiting={store.code.waiting((seconds) => `${seconds}s 后重发`)}
          onPress={onAskForCode}
        />
      </CodeInput>
    </>
  );
});

/** The white panel: two ways to sign in, their fields and the button. */
export const SignInPanel = observer((props: Props) => {
  const { store, onSignIn } = props;
  // `loginType` is a boolean and the tabs count from 0: true is tab 0 with the password fields,
  // and choosing tab 1 stores false, which brings the code fields.
  return (
    <Panel>
      <UnderlinedTabs
        titles={['普通登录', '快速登录']}
        chosen={store.loginType ? 0 : 1}
        onChoose={(index) => store.edit({ loginType: index === 0 })}
      />
      {store.loginType ? <PasswordFields {...props} /> : <CodeFields {...props} />}
      <Press style={styles.button} onPress={onSignIn}>
        <Text style={styles.caption}>登录</Text>
      </Press>
    </Panel>
  );
});

const styles = StyleSheet.create({
  button: {
    height: 46,
    marginTop: 28,
    borderRadius: 23,
    backgroundColor: COLORS.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: { fontSize: 18, color: '#fff', fontWeight: 'bold' },
});
