/*
 * Takes the new password twice and sends it with the number and code that the previous screen
 * passed on. Success shows an alert whose button leaves through `finishSignIn`; failure ends the
 * earlier code request. Both the button and the keyboard's submit key of the second field run
 * `submit`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Form, useForm } from '@/components/form';
import type { CodeRequest } from '@/components/load/CodeRequest';
import { BaseComponent } from '@/i18n/BaseComponent';
import { usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import type { InputElement } from '@/platform/TextInput';
import { ForgetPasswordStore } from './ForgetPasswordStore';
import { PASSWORD_RULE, PasswordInput } from './PasswordInput';
import { finishSignIn } from './signIn';
import { MainButton, SignInFrame } from './SignInFrame';

/**
 * Read once when the module loads, not at each render.
 */
const locale = BaseComponent.getLocale();

interface Props {
  cellPhoneNum: string;
  verificationCode: string;
  /** Sends another code when this one leads nowhere. */
  code?: CodeRequest;
}

/** The second half: the password itself. Leads back to the sign-in. */
export const NewPassword = observer(({ cellPhoneNum, verificationCode, code }: Props) => {
  const page = usePage()!;
  // A fresh store for the two passwords; the number and the code come from the props, not from its
  // own fields.
  const [store] = useState(() => new ForgetPasswordStore(page));
  // The first field carries the password rule and the second need only equal it, so `abc123`
  // followed by `abc124` does not pass. The store sends the second one.
  const { rows, isComplete } = useForm();
  // Lets the return key of the first field move on to the second.
  const repeated = useRef<InputElement>(null);
  useEffect(() => {
    analytics({ AccessURL: '设置新密码', PageTypeCode: 'L', PageFunctionCode: 'OT' });
  }, []);

  // Handed over as a callback, because the store skips it when the page has closed by the time the
  // answer arrives.
  const tellDone = () =>
    Alert.alert(null, '密码修改成功,请重新登录', [
      { text: locale.ok, onPress: () => finishSignIn(page, true) },
    ]);
  const submit = async () => {
    if (!isComplete()) return;
    // False means that the change did not work out. `code` is optional, so without it nothing more
    // happens here.
    if (!(await store.resetPassword(cellPhoneNum, verificationCode, tellDone))) code?.end();
  };
  return (
    <SignInFrame
      title="设置新密码"
      navigator={page.navigator}
      intro={
        <>
          您正设置新密码的账号：<Text style={styles.phone}>{cellPhoneNum}</Text>
        </>
      }
    >
      <Form ref={rows}>
        <PasswordInput
          {...PASSWORD_RULE}
          placeholder="新密码(6-18位密码，支持数字、字母)"
          returnKeyType="next"
          submitBehavior="submit"
          value={store.password}
          onChangeText={(password) => store.edit({ password })}
          onSubmitEditing={() => repeated.current?.focus()}
        />
        <PasswordInput
          ref={repeated}
          placeholder="确认密码(6-18位密码，支持数字、字母)"
          validator={(text: string) => text === store.password}
          errorInfo="两次输入密码不一致"
          value={store.newPassword}
          onChangeText={(newPassword) => store.edit({ newPassword })}
          onSubmitEditing={() => void submit()}
        />
      </Form>
      <MainButton title="确认修改" onPress={() => void submit()} />
    </SignInFrame>
  );
});

const styles = StyleSheet.create({ phone: { fontWeight: 'bold', color: '#ffe08a' } });
