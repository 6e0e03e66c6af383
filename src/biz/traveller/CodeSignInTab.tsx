import { useEffect, useRef, useState } from 'react';
import { Form, useForm } from '@/components/form';
import { PhoneCodeBlock } from './PhoneCodeBlock';
import { MainButton } from './SignInFrame';
import type { TravellerLoginStore } from './TravellerLoginStore';

const DIGITS = 4;
/** For a digit that is taken back at once. */
const SUBMIT_DELAY_MS = 300;

interface Props {
  store: TravellerLoginStore;
  onSignedIn: () => void;
}

/**
 * Signs in by itself once the code is complete. Whoever has then chosen no account, or was told that a
 * step failed, goes on with a button: his code still counts.
 */
export function CodeSignInTab({ store, onSignedIn }: Props) {
  const { rows, isComplete } = useForm();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [hasTried, setTried] = useState(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  const signIn = async () => {
    if (!isComplete()) return;
    await store.fastLogin(onSignedIn);
    setTried(true);
  };
  const submitSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (store.verificationCode.length === DIGITS) void signIn();
    }, SUBMIT_DELAY_MS);
  };
  return (
    <Form ref={rows}>
      <PhoneCodeBlock store={store} digit={DIGITS} onChange={submitSoon} />
      {hasTried && <MainButton title="登录" onPress={() => void signIn()} />}
    </Form>
  );
}
