/*
 * Signs in with an account name and a password. Both live in the store that the page hands in, so
 * they outlast a switch to the other tab, which unmounts this one. The button and the password
 * field's keyboard key run the same `submit`, and two links push the pages for registration and
 * for a forgotten password.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Form, useForm } from '@/components/form';
import { IconInput } from '@/components/input/IconInput';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { screen, usePage, type ScreenName } from '@/navigation';
import { Text } from '@/platform/Text';
import type { InputElement } from '@/platform/TextInput';
import { handlAgreed } from './AgreementRow';
import { MainButton } from './SignInFrame';
import type { TravellerLoginStore } from './TravellerLoginStore';

interface Props {
  store: TravellerLoginStore;
  onSignedIn: () => void;
}

export const PasswordSignInTab = observer(({ store, onSignedIn }: Props) => {
  const page = usePage();
  const { rows, isComplete } = useForm();
  // The name field's return key does not blur it; its handler moves the focus here through this
  // ref.
  const password = useRef<InputElement>(null);

  // Returns a handler instead of pushing at once, because it is called while rendering. Without a
  // page the link does nothing.
  const open = (name: ScreenName) => () => page?.push({ component: screen(name) });
  const submit = () => {
    // The agreement comes first: as long as it is missing, the fields are not even checked and no
    // request is made.
    if (!store.agreed) handlAgreed();
    else if (isComplete()) void store.ordinaryLogin(onSignedIn);
  };
  return (
    <Form ref={rows}>
      <IconInput
        icon="0xe65c"
        placeholder="账号"
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        value={store.accountNum}
        onChangeText={(accountNum) => store.edit({ accountNum })}
        onSubmitEditing={() => password.current?.focus()}
      />
      <IconInput
        ref={password}
        icon="0xe65e"
        placeholder="密码"
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="go"
        value={store.password}
        onChangeText={(text) => store.edit({ password: text })}
        onSubmitEditing={submit}
      />
      <View style={styles.links}>
        <Press role="link" style={styles.link} onPress={open('Register')}>
          <Text style={styles.linkText}>立即注册</Text>
        </Press>
        <Press role="link" style={styles.link} onPress={open('ForgetPassword')}>
          <Text style={styles.linkText}>忘记密码?</Text>
        </Press>
      </View>
      <MainButton title="登录" onPress={submit} />
    </Form>
  );
});

/**
 * The negative margin draws the button nearer: -16 here and the 28 above the button come to 12.
 */
const styles = StyleSheet.create({
  links: { marginTop: 8, marginBottom: -16, flexDirection: 'row', justifyContent: 'space-between' },
  link: { height: 40, justifyContent: 'center' },
  linkText: { fontSize: 14, lineHeight: 20, color: COLORS.primary },
});
