import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { BaseComponent } from '../i18n/BaseComponent';
import { Text } from '../platform/Text';
import { COLORS } from './theme';

const locale = BaseComponent.getLocale();

const NOTHING = {
  picture: require('../images/empty/no_data.png') as ImageSourcePropType,
  text: 'noDataTip_val',
} as const;

const states = {
  1: {
    picture: require('../images/empty/search_no_data.png') as ImageSourcePropType,
    text: 'noDataTip_val1',
  },
  2: {
    picture: require('../images/empty/timeout.png') as ImageSourcePropType,
    text: 'noDataTip_val2',
  },
  3: {
    picture: require('../images/empty/network.png') as ImageSourcePropType,
    text: 'noDataTip_val3',
  },
} as const;

interface Props {
  /** 1: nothing found, 2: timed out, 3: no network; any other: nothing there. */
  noDataState?: number;
  size?: 'large' | 'small';
}

const Tip = observer(({ noDataState = 1, size = 'large' }: Props) => {
  const { picture, text } = states[noDataState as keyof typeof states] ?? NOTHING;
  const small = size === 'small';
  return (
    <>
      <Image
        source={picture}
        style={small && noDataState === 1 ? styles.smaller : styles.picture}
      />
      <Text style={[styles.text, small && styles.smallText]}>{locale[text]}</Text>
    </>
  );
});

/** Lies over a list's place. */
export const NoData = (props: Props) => (
  <View pointerEvents="none" style={[styles.cover, props.size === 'small' && styles.raised]}>
    <Tip {...props} />
  </View>
);

/** Stands in the flow of a page. */
export const NoDataView = ({ noDataState }: Pick<Props, 'noDataState'>) => (
  <View style={styles.inFlow}>
    <Tip noDataState={noDataState} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    top: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  raised: { transform: [{ translateY: -120 }] },
  inFlow: { paddingTop: 100, alignItems: 'center' },
  picture: { width: 120, height: 120 },
  smaller: { width: 100, height: 100 },
  text: {
    marginVertical: 10,
    paddingHorizontal: 20,
    fontSize: 15,
    color: COLORS.textLight,
    textAlign: 'center',
  },
  smallText: { fontSize: 12 },
});
