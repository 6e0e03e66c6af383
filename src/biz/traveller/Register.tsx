/*
 * Takes a number, its code and a password, opens an account with them and signs in without asking
 * for the password again. `RegisterStore` does the first part and calls `signIn` with the new
 * account number; a `TravellerLoginStore` made for that moment does the second and ends in
 * `finishSignIn`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Form, useForm } from '@/components/form';
import { usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { AgreementRow, handlAgreed } from './AgreementRow';
import { PASSWORD_RULE, PasswordInput } from './PasswordInput';
import { PhoneCodeBlock } from './PhoneCodeBlock';
import { RegisterStore } from './RegisterStore';
import { finishSignIn } from './signIn';
import { MainButton, SignInFrame } from './SignInFrame';
import { TravellerLoginStore } from './TravellerLoginStore';

/** Opens an account and signs its owner in. */
export const Register = observer(() => {
  const page = usePage()!;
  const [store] = useState(() => new RegisterStore(page));
  const { rows, isComplete } = useForm();
  useEffect(() => {
    analytics({ AccessURL: '注册页', PageTypeCode: 'R', PageFunctionCode: 'OT' });
  }, []);

  // Called while the progress toast of `toRegister` is still showing.
  const signIn = (accountNo: string) =>
    void new TravellerLoginStore(page).getAccountInfo(accountNo, '', () => finishSignIn(page));
  const submit = () => {
    // Asks for the agreement before it checks the fields; the request needs both. The password
    // field's submit key comes through here too, so it cannot pass by the agreement.
    if (!store.agreed) handlAgreed();
    else if (isComplete()) void store.toRegister(signIn);
  };
  return (
    <SignInFrame title="注册" navigator={page.navigator} footer={<AgreementRow store={store} />}>
      <Form ref={rows}>
        <PhoneCodeBlock store={store} digit={4} />
        <PasswordInput
          {...PASSWORD_RULE}
          placeholder="新密码6-18位密码，支持数字、字母"
          value={store.password}
          onChangeText={(password) => store.edit({ password })}
          onSubmitEditing={submit}
        />
      </Form>
      <MainButton title="立即注册" onPress={submit} />
    </SignInFrame>
  );
});
