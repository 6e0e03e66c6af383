import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostScreen } from '../components/HostScreen';
import { StateView } from '../components/StateView';
import { COLORS } from '../components/theme';
import type { Navigator } from '../navigation';

interface StandInProps {
  navigator?: Navigator;
}

/** While a screen's code is on its way. */
export const Loading = () => (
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

export const Failed = ({ navigator, onRetry, broken }: FailedProps) => (
  <HostScreen navigator={navigator}>
    <StateView
      state="failed"
      text={broken ? '页面出错了，请重试' : '页面加载失败，请检查网络后重试'}
      onAction={onRetry}
    />
  </HostScreen>
);

/** In the place of a screen that is not built. */
export const Missing: ComponentType<StandInProps> = ({ navigator }) => (
  <HostScreen title="尚未开放" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.containerBg },
  bar: { height: 70, backgroundColor: COLORS.navBarBg },
});
