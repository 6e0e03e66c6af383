/*
 * Offers sign-in by SMS code, by password or through WeChat, with one store behind all three. The
 * tabs swap the form but keep the store, so the agreement and what was typed outlast a switch.
 * Both forms, the account popup and WeChat end in `finish`, except that a WeChat user without a
 * phone number goes to the binding page first.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlinedTabs } from '@/components/bars/UnderlinedTabs';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, TEXT } from '@/components/theme';
import { events } from '@/globals';
import { usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { Text } from '@/platform/Text';
import { AccountIdentityPopup } from './AccountIdentityPopup';
import { AgreementRow, handlAgreed, wasAgreed } from './AgreementRow';
import { CodeSignInTab } from './CodeSignInTab';
import { PasswordSignInTab } from './PasswordSignInTab';
import type { TravellerAccountRecord } from './record';
import { bindingRoute, finishSignIn, type SignInRequest } from './signIn';
import { SignInFrame } from './SignInFrame';
import { TravellerLoginStore } from './TravellerLoginStore';

/**
 * Each `Content` is rendered with the same two props, `store` and `onSignedIn`, so a further tab
 * has to accept these.
 */
const tabs = [
  { title: '验证码登录', Content: CodeSignInTab },
  { title: '账号密码登录', Content: PasswordSignInTab },
];

/** Where travellers sign in, for whichever screen needs one. */
export const TravellerLoginPage = observer<SignInRequest>(() => {
  const page = usePage()!;
  const [store] = useState(() => new TravellerLoginStore(page));
  const [tab, setTab] = useState(0);
  // The titles come from the same list, so the index chosen there has an entry here.
  const { Content } = tabs[tab]!;
  // With a single route there is no page to go back to; the bar then gets a blank as its left
  // text.
  const isAlone = page.navigator.getCurrentRoutes().length === 1;
  // The store stays the same for the life of the page, so later renders do not repeat this.
  useEffect(() => {
    analytics({ AccessURL: '登录页', PageTypeCode: 'L', PageFunctionCode: 'OT' });
    // Whoever ticks the box before the answer keeps his tick.
    void wasAgreed().then((agreed) => agreed && store.edit({ agreed }));
  }, [store]);

  // Shared by the tabs, the popup and WeChat, so that they leave the page in the same way.
  const finish = () => finishSignIn(page);
  const finishWeChat = (user: TravellerAccountRecord) => {
    // A user with a phone number is signed in: `Login` is emitted before the page is left. Without
    // one, nothing is emitted here and the binding page takes over.
    if (user.Phone) {
      events.emit('Login', '');
      finish();
      return;
    }
    // Read when WeChat sign-in calls back, not while rendering, so it is what the store holds by
    // then.
    const { thirPartyUserInfo } = store;
    page.push(bindingRoute(page.navigator, { userInfo: user, thirPartyUserInfo }));
  };
  const signInWithWeChat = () => {
    // WeChat needs the agreement as well; without it `handlAgreed` runs and no sign-in starts.
    if (store.agreed) void store.weChatLogin(finishWeChat);
    else handlAgreed();
  };
  return (
    <SignInFrame
      title="登录"
      navigator={page.navigator}
      leftText={isAlone ? ' ' : undefined}
      intro="一个手机号，即享Velunor®全平台1对1 、咨询、预订、 积分等服务。"
      footer={
        <>
          <View style={styles.others}>
            <Text style={styles.othersTitle}>第三方登录</Text>
            <Press style={styles.weChat} onPress={signInWithWeChat}>
              <View style={styles.mark}>
                <Icon icon="0xe6d6" size={26} color="#fff" />
              </View>
              <Text style={styles.weChatText}>微信登录</Text>
            </Press>
          </View>
          <AgreementRow store={store} />
        </>
      }
    >
      <UnderlinedTabs titles={tabs.map(({ title }) => title)} chosen={tab} onChoose={setTab} />
      <Content store={store} onSignedIn={finish} />
      <AccountIdentityPopup
        store={store}
        onChoose={(account) => void store.chooseAccount(account, finish)}
      />
    </SignInFrame>
  );
});

/**
 * The radius of `mark` is half its side, 23 of 46, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  others: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  othersTitle: TEXT.note,
  weChat: { marginTop: 8, marginBottom: 16, padding: 8, alignItems: 'center' },
  mark: {
    width: 46,
    height: 46,
    borderRadius: 23,
    backgroundColor: '#07c160',
    alignItems: 'center',
    justifyContent: 'center',
  },
  weChatText: { marginTop: 6, fontSize: 13, lineHeight: 20, color: COLORS.textLight },
});
