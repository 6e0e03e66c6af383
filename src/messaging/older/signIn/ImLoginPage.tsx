/*
 * Signs a messaging account in by name and password. The gateway's token starts messaging through
 * the mounted IMApp, and then the chat list opens. Mounting logs out what ran before, coming back
 * from a further screen stops the account again, and closing hands messaging back to the app's
 * user. Wrong credentials come back as a result, while other failures are thrown, so the two are
 * told in different words.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { IconInput } from '@/components/input/IconInput';
import { useAsk } from '@/components/load/useSubmit';
import { Press } from '@/components/Press';
import { SPACE } from '@/components/theme';
import { useOpen, useReturn } from '@/navigation';
import { refusalOf, Refused, Unreadable } from '@/net/answers';
import type { IMTokenResult } from '@/net/services/IM';
import { log } from '@/platform/log';
import { Text } from '@/platform/Text';
import type { InputElement } from '@/platform/TextInput';
import { settings } from '@/settings';
import { Chat } from '../../Chat';
import { ACCENT } from '../../components/colors';
import IMApp from '../../components/im';
import { imClient, pagePaths } from '../../core';
import { IMGatewayClient } from '../../core/IMGatewayClient';
import { pageFramework } from '../../pageFramework';
import { startOwnMessaging } from '../ownMessaging';

const { imUrl, xserverUrl, imResUrl, faceUrl, messagingSource } = settings;
const config = { imUrl, xserverUrl, imResUrl, faceUrl };
/**
 * Kept outside the component, like config, so that IMApp receives the same objects with each
 * render.
 */
const events = {
  onKickOff: () => undefined,
  onUnreadMessageCountChanged: (count: number) => log.debug('Unread messages', count),
};

interface Login {
  userName: string;
  password: string;
}

type Reply = IMTokenResult & { Msg?: string };

/** Answers nothing when name or password are wrong. */
async function askForToken({ userName, password }: Login) {
  const request = {
    Platform: 'WXApp',
    Source: messagingSource,
    UserName: userName,
    Password: password,
  };
  const reply = await new IMGatewayClient().invokeAsync<Reply>('IM.GetToken', request);
  // Compared with false itself: a reply without the field goes on to the checks below. It stands
  // before refusalOf, so that wrong credentials are returned and not thrown as a refusal.
  if (reply.IsSuccess === false) return undefined;
  const refusal = refusalOf(reply);
  if (refusal) throw new Refused(refusal);
  // Past this point the token is not empty, so a caller gets a usable string, undefined or an
  // error.
  if (!reply.Token) throw new Unreadable();
  return reply.Token;
}

const tell = (title: string, content: string) =>
  pageFramework.showModal({ title, content, showCancel: false });

/**
 * Signs an account of messaging in by itself, beside the app's own sign-in. Meanwhile messaging is
 * that account's; whoever is signed in to the app has his own back when the page closes.
 */
export function ImLoginPage({ navigator }: HostProps) {
  const [login, setLogin] = useState<Login>({ userName: '', password: '' });
  const password = useRef<InputElement>(null);
  // Gives access to start and stop of the mounted instance. It is null before mounting and after
  // unmounting, hence the optional calls.
  const app = useRef<IMApp>(null);
  const open = useOpen(navigator);
  const ask = useAsk({
    loading: '正在登录',
    tell: (problem) => tell('连接IM服务器失败', problem),
  });
  useEffect(() => {
    void Chat.logout();
    // On closing, the account from this page is stopped first, and then the app user's messaging
    // is started.
    return () => {
      void imClient.stop();
      void startOwnMessaging();
    };
  }, []);
  // Back from the chat list, the account signed in here is stopped, and the form can sign in
  // another.
  useReturn(() => void app.current?.stop());

  const signIn = async (signal: AbortSignal) => {
    const token = await askForToken(login);
    // A token that arrives after the abort is dropped, so messaging doesn't start for a sign-in
    // that was given up.
    if (!token || signal.aborted) return { isKnown: false };
    await app.current?.start(token, messagingSource);
    // A failed start is read from the client here. Thrown, it goes the way of other failures; left
    // out, the chat list would open although messaging had not started.
    if (imClient.startError) throw imClient.startError;
    return { isKnown: true };
  };
  const handleSubmit = () =>
    void ask(signIn, ({ isKnown }) => {
      // Just a known account leads on. Otherwise the dialog opens over the form, whose entries
      // stay for another try.
      if (isKnown) open('ChatListScreen');
      else tell('', '用户名/密码错误');
    });

  return (
    <HostScreen title="Zimmo登录" navigator={navigator}>
      <IMApp ref={app} config={config} routes={pagePaths} events={events} />
      <View style={styles.form}>
        <IconInput
          icon="0xe65c"
          placeholder="账户"
          autoComplete="username"
          returnKeyType="next"
          submitBehavior="submit"
          value={login.userName}
          onChangeText={(userName) => setLogin({ ...login, userName })}
          onSubmitEditing={() => password.current?.focus()}
        />
        <IconInput
          ref={password}
          icon="0xe65e"
          placeholder="密码"
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="go"
          value={login.password}
          onChangeText={(text) => setLogin({ ...login, password: text })}
          onSubmitEditing={handleSubmit}
        />
        <Press style={styles.button} onPress={handleSubmit}>
          <Text style={styles.caption}>登录</Text>
        </Press>
      </View>
    </HostScreen>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, padding: 40, backgroundColor: '#fff' },
  button: {
    height: 44,
    marginTop: SPACE.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: ACCENT,
  },
  caption: { fontSize: 18, color: '#fff' },
});
