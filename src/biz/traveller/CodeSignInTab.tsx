import { useEffect, useRef } from 'react';
import { Form, useForm } from '@/components/form';
import { PhoneCodeBlock } from './PhoneCodeBlock';
import type { TravellerLoginStore } from './TravellerLoginStore';

const DIGITS = 4;
/** For a digit that is taken back at once. */
const SUBMIT_DELAY_MS = 300;

interface Props {
  store: TravellerLoginStore;
  onSignedIn: () => void;
}

/** Signs in by itself once the code is complete. */
export function CodeSignInTab({ store, onSignedIn }: Props) {
  const { rows, isComplete } = useForm();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const submitSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (store.verificationCode.length === DIGITS && isComplete())
        void store.fastLogin(onSignedIn);
    }, SUBMIT_DELAY_MS);
  };
  return (
    <Form ref={rows}>
      <PhoneCodeBlock store={store} digit={DIGITS} onChange={submitSoon} />
    </Form>
  );
}
