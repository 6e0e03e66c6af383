import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../components/Icon';
import { CodeButton } from '../../components/input/CodeButton';
import { PhoneInput } from '../../components/input/PhoneInput';
import { Press } from '../../components/Press';
import { COLORS } from '../../components/theme';
import { Toast } from '../../components/Toast';
import { screen, usePage } from '../../navigation';
import { Text } from '../../platform/Text';
import { Captcha } from './Captcha';
import { isPhoneNum } from './checks';
import type { PhoneCodeStore } from './PhoneCodeStore';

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
  const { countryAreaCode, cellPhoneNum, verificationCode } = store;

  const chooseCountry = () => {
    const confirm = ({ AreaCode }: { AreaCode: string }) =>
      store.edit({ countryAreaCode: AreaCode });
    page?.push({ component: screen('CountryAreaCodePicker'), passProps: { confirm } });
  };
  const askForCode = () => {
    if (!isPhoneNum(cellPhoneNum)) {
      Toast.info(WRONG_PHONE, 3);
      return;
    }
    void store.getVerCode();
    code.current?.focus();
  };
  const changeCode = (typed: string) => {
    store.edit({ verificationCode: typed });
    if (typed.length === 4) onChange?.();
  };
  return (
    <>
      <PhoneInput
        lead={
          <Press style={styles.country} aria-label="国家或地区代码" onPress={chooseCountry}>
            <Text style={styles.areaCode}>+{countryAreaCode}</Text>
            <Icon icon="0xe631" size={12} color={COLORS.textLighter} />
          </Press>
        }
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
  country: { height: 44, flexDirection: 'row', alignItems: 'center' },
  areaCode: { marginRight: 4, fontSize: 16, lineHeight: 44, color: COLORS.textBase },
  code: { marginTop: 20, marginBottom: 8 },
});
