import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Picture, type PictureProps } from '@/platform/Picture';
import { Icon } from './Icon';
import { useLost } from './useLost';

interface Props {
  /** None leaves the place empty. */
  uri?: string;
  /** What screen readers call it, where no text beside it does. */
  label?: string;
  /** Its width by its height, for a picture that takes the width that there is. */
  ratio?: number;
  /** Has to tell its size where there is no `ratio`. */
  style?: StyleProp<ViewStyle>;
  /** What shows of a picture that has not the form of its place. */
  fit?: PictureProps['fit'];
}

/**
 * A picture from a server: it moves nothing around it while it loads, and marks what failed to, until
 * the network may be back.
 */
export function Photo({ uri, label, ratio, style, fit }: Props) {
  const [lost, setLost] = useLost();
  return (
    <View
      role={label ? 'img' : undefined}
      aria-label={label}
      style={[styles.place, ratio !== undefined && { width: '100%', aspectRatio: ratio }, style]}
    >
      {!!uri && uri !== lost && (
        <Picture uri={uri} fit={fit} style={styles.whole} onError={() => setLost(uri)} />
      )}
      {!!uri && uri === lost && <Icon icon="0xf002" size={24} color="#b5b5b5" />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#ebebeb',
  },
  whole: { width: '100%', height: '100%' },
});
