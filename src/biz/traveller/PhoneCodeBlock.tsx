/*
 * Joins the phone field, the country choice, the button that asks for a code and the code boxes,
 * and writes what they take in to the store. It is shared by sign-in, registration and password
 * reset: what asking for a code involves is up to each store's `isMember`.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AreaCode } from '@/components/input/AreaCode';
import { CodeButton } from '@/components/input/CodeButton';
import { PhoneInput } from '@/components/input/PhoneInput';
import { Toast } from '@/components/Toast';
import { screen, usePage } from '@/navigation';
import { Captcha } from './Captcha';
import { isPhoneNum } from './checks';
import type { PhoneCodeStore } from './PhoneCodeStore';

/**
 * Used by the field and by the toast, so that both say the same.
 */
const WRONG_PHONE = '请输入正确的手机号';

interface Props {
  store: PhoneCodeStore;
  /** The length of the code. */
  digit: number;
  /** Called whenever the code has four digits. */
  onChange?: () => void;
}

/** A mobile number with its country, and the code that is sent to it. */
export const PhoneCodeBlock = observer(({ store, digit, onChange }: Props) => {
  const page = usePage();
  const code = useRef<{ focus: () => void }>(null);
  // Read during the render of an observer, so a change of any of these in the store renders the
  // block again.
  const { countryAreaCode, cellPhoneNum, verificationCode } = store;

  const chooseCountry = () => {
    // The picker calls this with the choice. The store's initial `0086` has no plus sign; the
    // label adds it.
    const confirm = ({ AreaCode }: { AreaCode: string }) =>
      store.edit({ countryAreaCode: AreaCode });
    page?.push({ component: screen('CountryAreaCodePicker'), passProps: { confirm } });
  };
  const askForCode = () => {
    // Stops a wrong number before any request is made.
    if (!isPhoneNum(cellPhoneNum)) {
      Toast.info(WRONG_PHONE, 3);
      return;
    }
    void store.getVerCode();
    // Does not wait for the request: the code can be typed as soon as it arrives.
    code.current?.focus();
  };
  const changeCode = (typed: string) => {
    // The store comes first, so that `onChange` finds the new code there. Going from four digits
    // to three and back calls it again, which restarts the delay in the sign-in tab.
    store.edit({ verificationCode: typed });
    if (typed.length === 4) onChange?.();
  };
  return (
    <>
      <PhoneInput
        lead={<AreaCode onPress={chooseCountry}>{`+${countryAreaCode}`}</AreaCode>}
        placeholder="手机号码"
        validator={isPhoneNum}
        errorInfo={WRONG_PHONE}
        value={cellPhoneNum}
        onChangeText={(phone) => store.edit({ cellPhoneNum: phone })}
      >
        <CodeButton
          waiting={store.code.waiting((seconds) => `剩余${seconds}秒`)}
          onPress={askForCode}
        />
      </PhoneInput>
      <View style={styles.code}>
        <Captcha
          ref={code}
          digit={digit}
          value={verificationCode}
          callbackValue={changeCode}
          validator={() => store.verificationCode !== ''}
          errorInfo="请输入验证码"
        />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  code: { marginTop: 20, marginBottom: 8 },
});
