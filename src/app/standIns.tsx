import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { TEXT } from '@/components/theme';
import type { Navigator } from '@/navigation';
import { Text } from '@/platform/Text';

interface StandInProps {
  navigator?: Navigator;
}

/** While a screen's code is on its way. */
export const Loading = () => (
  <HostScreen leftText=" ">
    <StateView state="loading" />
  </HostScreen>
);

interface FailedProps extends StandInProps {
  onRetry: () => void;
  /** The screen was there and broke. */
  broken?: boolean;
}

export const Failed = ({ navigator, onRetry, broken }: FailedProps) => (
  // A tab has no page below it.
  <HostScreen navigator={navigator} leftText={navigator?.index ? undefined : ' '}>
    <StateView
      state="failed"
      text={broken ? '页面出错了，请重试' : '页面加载失败，请检查网络后重试'}
      onAction={onRetry}
    />
  </HostScreen>
);

/** In the place of a screen that is not built. Developers see what it was given. */
export const Missing: ComponentType<StandInProps> = ({ navigator, ...given }) => (
  <HostScreen title="尚未开放" navigator={navigator}>
    {process.env.EXPO_PUBLIC_DEV_PAGE ? (
      <ScrollView>
        <StateView state="unbuilt" />
        <Text selectable aria-label="页面参数" style={TEXT.caption}>
          {JSON.stringify(given, null, 2)}
        </Text>
      </ScrollView>
    ) : (
      <StateView state="unbuilt" />
    )}
  </HostScreen>
);
