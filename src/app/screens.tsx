import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../components/ActivityIndicator';
import { LoadError } from '../components/LoadError';
import { NavBar } from '../components/NavBar';
import { COLORS } from '../components/theme';
import { registerScreens, WEB_VIEW, type Navigator, type ScreenEntry } from '../navigation';
import { Text } from '../platform/Text';

/** All of messaging loads through one module, which says why. */
function messaging(name: keyof typeof import('../messaging/lazy').messagingScreens): ScreenEntry {
  return { load: () => import('../messaging/lazy').then((lazy) => lazy.messagingScreens[name]) };
}

/**
 * Every screen by the name under which other areas open it: `screen('ServiceAgreement')`. The code
 * loads when a screen is first shown. An entry without `load` stands for a screen that is not built.
 */
const screens = {
  // Left out of the builds that people get.
  DevPage: process.env.EXPO_PUBLIC_DEV_PAGE
    ? { load: () => import('./dev/DevPage').then((module) => module.DevPage) }
    : {},
  Login: { load: () => import('./Login').then((module) => module.Login) },
  Index: { load: () => import('./Index').then((module) => module.Index) },
  WelcomePager: { load: () => import('./WelcomePager').then((module) => module.WelcomePager) },
  MessagesTab: messaging('MessagesTab'),
  WorkbenchTab: {
    load: () => import('../workbench/WorkbenchTab').then((module) => module.WorkbenchTab),
  },
  MinePage: { load: () => import('../mine/MinePage').then((module) => module.MinePage) },
  ServiceAgreement: {
    load: () => import('./legal/ServiceAgreement').then((module) => module.ServiceAgreement),
  },
  PrivacyPolicy: {
    load: () => import('./legal/PrivacyPolicy').then((module) => module.PrivacyPolicy),
  },
  ServiceAgreementPage: {
    load: () => import('./legal/formerPages').then((module) => module.ServiceAgreementPage),
  },
  PrivacyPolicyPage: {
    load: () => import('./legal/formerPages').then((module) => module.PrivacyPolicyPage),
  },
  // Pages of the mobile website.
  CustomWebView: {
    load: () => import('./web/CustomWebView').then((module) => module.CustomWebView),
    kind: WEB_VIEW,
  },
  WebPage: { load: () => import('./web/WebPage').then((module) => module.WebPage) },
  HomeWebTab: { load: () => import('./web/WebTab').then((module) => module.HomeWebTab) },
  TravelNotesWebTab: {
    load: () => import('./web/WebTab').then((module) => module.TravelNotesWebTab),
  },
  // A traveller's own account.
  TravellerLoginPage: {
    load: () =>
      import('../biz/traveller/TravellerLoginPage').then((module) => module.TravellerLoginPage),
  },
  Register: { load: () => import('../biz/traveller/Register').then((module) => module.Register) },
  ForgetPassword: {
    load: () => import('../biz/traveller/ForgetPassword').then((module) => module.ForgetPassword),
  },
  NewPassword: {
    load: () => import('../biz/traveller/NewPassword').then((module) => module.NewPassword),
  },
  BindPhone: {
    load: () => import('../biz/traveller/BindPhone').then((module) => module.BindPhone),
  },
  CountryAreaCodePicker: {
    load: () =>
      import('../booking/travellers/CountryAreaCodePicker').then(
        (module) => module.CountryAreaCodePicker,
      ),
  },
  // Messaging.
  ChatListScreen: messaging('ChatListScreen'),
  ChatScreen: messaging('ChatScreen'),
  ChatSettingsScreen: messaging('ChatSettingsScreen'),
  ContactSelectScreen: messaging('ContactSelectScreen'),
  ContactsScreen: messaging('ContactsScreen'),
  NewFriendsScreen: messaging('NewFriendsScreen'),
  AddFriendScreen: messaging('AddFriendScreen'),
  FriendDetailScreen: messaging('FriendDetailScreen'),
  GroupListScreen: messaging('GroupListScreen'),
  CustomerListScreen: messaging('CustomerListScreen'),
  OrganizationScreen: messaging('OrganizationScreen'),
  LabelListScreen: messaging('LabelListScreen'),
  LabelEditScreen: messaging('LabelEditScreen'),
  LabelMembersScreen: messaging('LabelMembersScreen'),
  // Other areas.
  VideoDetailPage: {},
  HotelSearchPage: {},
};

type AppScreens = typeof screens;

declare module '../navigation/screens' {
  interface Screens extends AppScreens {}
}

interface StandInProps {
  navigator?: Navigator;
}

const Loading = () => (
  <View style={styles.page}>
    <View style={styles.bar} />
    <View style={styles.middle}>
      <ActivityIndicator size="large" color={COLORS.primary} />
    </View>
  </View>
);

interface FailedProps extends StandInProps {
  onRetry: () => void;
  /** The screen was there and broke. */
  broken?: boolean;
}

const Failed = ({ navigator, onRetry, broken }: FailedProps) => (
  <View style={styles.page}>
    <NavBar navigator={navigator} />
    <LoadError
      message={broken ? '页面出错了，请重试' : '页面加载失败，请检查网络后重试'}
      onRetry={onRetry}
    />
  </View>
);

const Missing: ComponentType<StandInProps & { name: string }> = ({ navigator, name }) => (
  <View style={styles.page}>
    <NavBar title="尚未开放" navigator={navigator} />
    <View style={styles.middle}>
      <Text style={styles.text}>此功能正在建设中</Text>
      <Text style={styles.name}>{name}</Text>
    </View>
  </View>
);

registerScreens(screens as Record<string, ScreenEntry>, { Loading, Failed, Missing });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.containerBg },
  bar: { height: 70, backgroundColor: COLORS.navBarBg },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 17, color: COLORS.textLight },
  name: { marginTop: 8, fontSize: 12, color: COLORS.textLighter },
});
