/*
 * Holds what is drawn in the place of a screen: while its code loads, after loading or drawing
 * failed, and where there is none to show. All three use the same host frame with a `StateView`
 * inside. They are registered as a set with the screen list, so the export names are part of that
 * contract.
 */
import { useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE, TEXT } from '@/components/theme';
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

/**
 * One component covers two failures that differ in their text: `broken` picks "页面出错了", and leaving
 * it out blames the network.
 */
interface FailedProps extends StandInProps {
  onRetry: () => void;
  /** The screen was there and broke. */
  broken?: boolean;
}

/**
 * An index of 0 and a missing navigator are both falsy and give a blank `leftText`. At index 2,
 * say, it is undefined, which leaves the choice to `HostScreen`.
 */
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

/** What a screen was given, for whoever will build it. */
function DeveloperInfo({ given }: { given: object }) {
  // Starts folded. Folding only sets `display: 'none'`, so the text is built and mounted either
  // way. `Missing` takes the navigator out of `given` beforehand, so it does not reach
  // `JSON.stringify`.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Press aria-expanded={isOpen} style={styles.toggle} onPress={() => setOpen(!isOpen)}>
        <Text style={TEXT.note}>开发者信息</Text>
        <Icon icon={isOpen ? '0xe684' : '0xe679'} size={14} color={COLORS.textSecondary} />
      </Press>
      <Text selectable aria-label="页面参数" style={[styles.given, !isOpen && styles.folded]}>
        {JSON.stringify(given, null, 2)}
      </Text>
    </>
  );
}

/** In the place of a screen that is not built. */
export const Missing: ComponentType<StandInProps> = ({ navigator, ...given }) => (
  <HostScreen title="尚未开放" navigator={navigator}>
    <ScrollView>
      <StateView state="unbuilt" />
      {!!process.env.EXPO_PUBLIC_DEV_PAGE && <DeveloperInfo given={given} />}
    </ScrollView>
  </HostScreen>
);

const styles = StyleSheet.create({
  toggle: {
    height: 44,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: SPACE.xs,
  },
  given: { ...TEXT.caption, padding: SPACE.m },
  folded: { display: 'none' },
});
