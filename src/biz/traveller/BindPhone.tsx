/*
 * Has a telephone number bound after sign-in: the form collects number and code, the store binds
 * the number and signs its account in, and finishSignIn goes on from there.
 */
import { useEffect, useState } from 'react';
import { Form, useForm } from '@/components/form';
import { usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { BindPhoneStore } from './BindPhoneStore';
import { PhoneCodeBlock } from './PhoneCodeBlock';
import { finishSignIn } from './signIn';
import { MainButton, SignInFrame } from './SignInFrame';

/** Offers to bind a telephone number; the traveller stays signed in without it. */
export function BindPhone() {
  const page = usePage()!;
  const [store] = useState(() => new BindPhoneStore(page));
  const { rows, isComplete } = useForm();
  useEffect(() => {
    analytics({ AccessURL: '绑定手机号', PageTypeCode: 'L', PageFunctionCode: 'OT' });
  }, []);

  const { goback } = page.route;
  // Without a goback in the route both header buttons get no handler. With one, a press counts
  // only while this page is on top.
  const leave = goback && (() => page.onTop && goback());
  const bind = async () => {
    // The order matters: an incomplete form sends nothing, and finishSignIn runs only after the
    // store has answered that binding and signing in are both done.
    if (isComplete() && (await store.bindPhoneNumber())) finishSignIn(page);
  };
  return (
    <SignInFrame
      title="绑定手机号"
      navigator={page.navigator}
      rightText="跳过"
      onLeftClick={leave}
      onRightClick={leave}
      intro={
        '只需一次，您的手机号即可便捷登录 \n【VelunorAPP】、【BriselAPP】以及Velunor旗下超过 10个微信小程序，同步您与不同旅行顾问的对话信息。'
      }
    >
      <Form ref={rows}>
        <PhoneCodeBlock store={store} digit={4} />
      </Form>
      <MainButton title="立即绑定" onPress={() => void bind()} />
    </SignInFrame>
  );
}
