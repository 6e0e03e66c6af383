import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostScreen } from '../components/HostScreen';
import { StateView } from '../components/StateView';
import { COLORS } from '../components/theme';
import { bizScreens } from '../biz/screens';
import { travellerScreens } from '../booking/travellers/screens';
import { messagingScreens } from '../messaging/screens';
import { mineScreens } from '../mine/screens';
import { areaScreens, registerScreens, type Navigator, type ScreenEntry } from '../navigation';
import { workbenchScreens } from '../workbench/screens';
import { legalScreens } from './legal/screens';
import { webScreens } from './web/screens';

/**
 * Every screen by the name under which others open it: `screen('ServiceAgreement')`. Each area
 * brings a list of its own. The code loads when a screen is first shown.
 */
const screens = {
  ...areaScreens(() => import('./Login'), ['Login']),
  ...areaScreens(() => import('./Index'), ['Index']),
  ...areaScreens(() => import('./WelcomePager'), ['WelcomePager']),
  ...legalScreens,
  ...webScreens,
  ...messagingScreens,
  ...workbenchScreens,
  ...mineScreens,
  ...bizScreens,
  ...travellerScreens,
  // Left out of the builds that people get.
  ...(process.env.EXPO_PUBLIC_DEV_PAGE
    ? areaScreens(() => import('./dev/DevPage'), ['DevPage'])
    : {}),
  // Not built yet.
  VideoDetailPage: {} as ScreenEntry,
  HotelSearchPage: {} as ScreenEntry,
  BizTravelHome: {} as ScreenEntry,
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
    <StateView state="loading" />
  </View>
);

interface FailedProps extends StandInProps {
  onRetry: () => void;
  /** The screen was there and broke. */
  broken?: boolean;
}

const Failed = ({ navigator, onRetry, broken }: FailedProps) => (
  <HostScreen navigator={navigator}>
    <StateView
      state="failed"
      text={broken ? '页面出错了，请重试' : '页面加载失败，请检查网络后重试'}
      onAction={onRetry}
    />
  </HostScreen>
);

const Missing: ComponentType<StandInProps> = ({ navigator }) => (
  <HostScreen title="尚未开放" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);

registerScreens(screens, { Loading, Failed, Missing });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.containerBg },
  bar: { height: 70, backgroundColor: COLORS.navBarBg },
});
