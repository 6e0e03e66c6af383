/*
 * Shows a spinner with an optional text in one of two looks: a row within the page, or a dark box
 * laid over its parent. It keeps no state, so whoever draws it decides by `animating` whether
 * there is anything to see.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/platform/Spinner';
import { Text } from '@/platform/Text';
import { COLORS } from './theme';

interface Props {
  animating?: boolean;
  /** A dark box over the screen, which is out of reach meanwhile. */
  toast?: boolean;
  /**
   * Where it is given, screen readers get it in place of the spinner. An empty one counts as none.
   */
  text?: string;
  /**
   * Counts for the row only, as `size` does: the dark box has a large white spinner whatever is
   * passed.
   */
  color?: string;
  size?: 'small' | 'large';
}

export function ActivityIndicator(props: Props) {
  const { animating = true, toast = false, text, color = 'gray', size = 'small' } = props;
  if (!animating) return null;
  if (!toast)
    return (
      <View role="status" style={styles.row}>
        <Spinner aria-hidden={!!text} color={color} size={size} />
        {!!text && <Text style={styles.text}>{text}</Text>}
      </View>
    );
  return (
    <View role="status" style={styles.cover}>
      <View style={styles.box}>
        <Spinner aria-hidden={!!text} color="#fff" size="large" />
        {!!text && <Text style={styles.boxText}>{text}</Text>}
      </View>
    </View>
  );
}

/**
 * In `cover`, `top` follows the spread and replaces its 0, so the cover begins 50 below its
 * parent's upper edge.
 */
const styles = StyleSheet.create({
  row: { padding: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { marginLeft: 8, fontSize: 14, color: COLORS.textSecondary },
  cover: {
    ...StyleSheet.absoluteFill,
    top: 50,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    minWidth: 98,
    height: 98,
    paddingTop: 4,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: 'rgba(0,0,0,0.8)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  boxText: { marginTop: 10, fontSize: 14, color: '#fff' },
});
