/*
 * Collects a mobile number and a six-digit code and carries them to the `NewPassword` screen. The
 * code is not sent to the server here: `goOn` asks only that the form is complete.
 */
import { useEffect, useState } from 'react';
import { Form, useForm } from '@/components/form';
import { screen, usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { ForgetPasswordStore } from './ForgetPasswordStore';
import { PhoneCodeBlock } from './PhoneCodeBlock';
import { MainButton, SignInFrame } from './SignInFrame';

/** The first half of a new password: whose it is. */
export function ForgetPassword() {
  const page = usePage()!;
  // The initializer function makes one store for the life of the page, not one per render.
  const [store] = useState(() => new ForgetPasswordStore(page));
  const { rows, isComplete } = useForm();
  useEffect(() => {
    analytics({ AccessURL: '找回密码', PageTypeCode: 'L', PageFunctionCode: 'OT' });
  }, []);

  const goOn = () => {
    if (!isComplete()) return;
    const { cellPhoneNum, verificationCode, code } = store;
    // The code request goes along so that the next screen can end it if the change fails.
    const passProps = { cellPhoneNum, verificationCode, code };
    page.push({ component: screen('NewPassword'), passProps });
  };
  return (
    <SignInFrame title="找回密码" navigator={page.navigator}>
      <Form ref={rows}>
        <PhoneCodeBlock store={store} digit={6} />
      </Form>
      <MainButton title="下一步" onPress={goOn} />
    </SignInFrame>
  );
}
