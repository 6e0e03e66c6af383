import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import type { HostProps } from '../../components/HostScreen';
import { IconInput } from '../../components/input/IconInput';
import { NavBar } from '../../components/NavBar';
import { Panel } from '../../components/Panel';
import { locale } from '../../i18n/locale';
import { usePage } from '../../navigation';
import { BackPicture } from '../../platform/BackPicture';
import { KeyboardAvoider } from '../../platform/KeyboardAvoider';
import { Picture } from '../../platform/Picture';
import { Text } from '../../platform/Text';
import type { InputElement } from '../../platform/TextInput';
import { MainButton } from '../traveller/SignInFrame';
import { BizLoginStore } from './BizLoginStore';

/** Where the employees of client companies sign in. */
export const BizLoginPage = observer(({ navigator }: HostProps) => {
  const page = usePage()!;
  const [store] = useState(() => new BizLoginStore(page));
  const password = useRef<InputElement>(null);
  return (
    <View style={styles.fill}>
      <BackPicture own={require('../../images/login_bg.png') as ImageSourcePropType} />
      <NavBar transparent navigator={navigator} />
      <KeyboardAvoider behavior="padding" style={styles.fill}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          bounces={false}
        >
          <Picture
            own={require('../../images/icon_biz.png') as ImageSourcePropType}
            style={styles.logo}
          />
          <Text role="heading" style={styles.title}>
            {locale.appName}
          </Text>
          <Panel>
            <IconInput
              icon="0xe65c"
              placeholder={locale.account}
              autoComplete="username"
              returnKeyType="next"
              submitBehavior="submit"
              value={store.account}
              onChangeText={(account) => store.edit({ account })}
              onSubmitEditing={() => password.current?.focus()}
            />
            <IconInput
              ref={password}
              icon="0xe65e"
              placeholder={locale.password}
              secureTextEntry
              autoComplete="current-password"
              returnKeyType="go"
              value={store.password}
              onChangeText={(text) => store.edit({ password: text })}
              onSubmitEditing={() => void store.signInWithPassword()}
            />
            <MainButton title={locale.login} onPress={() => void store.signInWithPassword()} />
          </Panel>
        </ScrollView>
      </KeyboardAvoider>
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 24 },
  logo: { width: 70, height: 70, alignSelf: 'center' },
  title: {
    marginTop: 10,
    marginBottom: 22,
    fontSize: 22,
    lineHeight: 30,
    fontWeight: 'bold',
    color: '#fff',
    textAlign: 'center',
  },
});
