/*
 * Shows a picture and a text where a list or page has no data, in two forms that share one mapping
 * from a number to a key of `states`. The first covers its parent from 50 points below the top and
 * lets touches through to what lies beneath; the second hands the key to `StateView`.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { StateView, states } from './StateView';
import { COLORS } from './theme';

interface Props {
  /** 1: nothing found, 2: timed out, 3: no network; any other: nothing there. */
  noDataState?: number;
  size?: 'large' | 'small';
}

/**
 * The number is an index: 2 gives 'timeout'. Left out it counts as 1, 'notFound', while 0, 7 or -1
 * end at 'empty', the last two because the index finds nothing.
 */
const stateOf = (noDataState = 1) =>
  (['empty', 'notFound', 'timeout', 'failed'] as const)[noDataState] ?? 'empty';

/** Lies over a list's place. */
export const NoData = observer(({ noDataState, size = 'large' }: Props) => {
  const { picture, text } = states[stateOf(noDataState)];
  // Small raises the whole by 120 points and shrinks the text, but the picture shrinks to 100 for
  // 'notFound' alone.
  const isSmall = size === 'small';
  return (
    <View pointerEvents="none" style={[styles.cover, isSmall && styles.raised]}>
      <Image
        source={picture}
        style={isSmall && stateOf(noDataState) === 'notFound' ? styles.smaller : styles.picture}
      />
      <Text style={[styles.text, isSmall && styles.smallText]}>{locale[text]}</Text>
    </View>
  );
});

/** Stands in the flow of a page. */
export const NoDataView = ({ noDataState }: Pick<Props, 'noDataState'>) => (
  <StateView state={stateOf(noDataState)} />
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    top: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  raised: { transform: [{ translateY: -120 }] },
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
