import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '../../components/Press';
import { COLORS } from '../../components/theme';
import { Text } from '../../platform/Text';
import type { InputElement } from '../../platform/TextInput';
import type { StaffLoginStore } from '../StaffLoginStore';
import { CodeButton } from './CodeButton';
import { Field } from './Field';

interface FormProps {
  store: StaffLoginStore;
  onSignIn: () => void;
}

const PasswordFields = observer(({ store, onSignIn }: FormProps) => {
  const password = useRef<InputElement>(null);
  return (
    <>
      <Field
        icon="0xe65c"
        placeholder="输入员工账号/手机号码/邮箱"
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        value={store.accountNr}
        onChangeText={(accountNr) => store.edit({ accountNr })}
        onSubmitEditing={() => password.current?.focus()}
      />
      <Field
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
  onAskForCode: () => void;
}

const CodeFields = observer(({ store, onSignIn, onAskForCode }: Props) => {
  const code = useRef<InputElement>(null);
  return (
    <>
      <Field
        icon="0xe65d"
        placeholder="输入手机号码"
        keyboardType="numeric"
        autoComplete="tel"
        returnKeyType="next"
        submitBehavior="submit"
        value={store.phoneNr}
        onChangeText={(phoneNr) => store.edit({ phoneNr })}
        onSubmitEditing={() => code.current?.focus()}
      />
      <Field
        ref={code}
        icon="0xe65e"
        placeholder="输入验证码"
        keyboardType="numeric"
        autoComplete="one-time-code"
        returnKeyType="go"
        value={store.verCode}
        onChangeText={(verCode) => store.edit({ verCode })}
        onSubmitEditing={onSignIn}
      >
        <CodeButton time={store.time} onPress={onAskForCode} />
      </Field>
    </>
  );
});

const ways = [
  { title: '普通登录', loginType: true },
  { title: '快速登录', loginType: false },
];

/** The white panel: two ways to sign in, their fields and the button. */
export const SignInPanel = observer((props: Props) => {
  const { store, onSignIn } = props;
  return (
    <View style={styles.panel}>
      <View role="tablist" style={styles.ways}>
        {ways.map(({ title, loginType }) => {
          const chosen = loginType === store.loginType;
          return (
            <Press
              key={title}
              role="tab"
              aria-selected={chosen}
              style={styles.way}
              onPress={() => store.edit({ loginType })}
            >
              <Text style={[styles.wayText, chosen && styles.chosen]}>{title}</Text>
              <View style={[styles.mark, chosen && styles.shownMark]} />
            </Press>
          );
        })}
      </View>
      {store.loginType ? <PasswordFields {...props} /> : <CodeFields {...props} />}
      <Press style={styles.button} onPress={onSignIn}>
        <Text style={styles.caption}>登录</Text>
      </Press>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: 20,
    paddingTop: 8,
    paddingBottom: 24,
    borderRadius: 12,
    backgroundColor: '#fff',
    boxShadow: '0 8px 24px rgba(8, 60, 48, 0.18)',
  },
  ways: { flexDirection: 'row', justifyContent: 'space-around', marginBottom: 6 },
  way: { height: 48, paddingHorizontal: 12, justifyContent: 'center', alignItems: 'center' },
  wayText: { fontSize: 17, color: COLORS.textLighter },
  chosen: { color: COLORS.primary, fontWeight: 'bold' },
  mark: { position: 'absolute', bottom: 4, width: 28, height: 3, borderRadius: 2 },
  shownMark: { backgroundColor: COLORS.primary },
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
