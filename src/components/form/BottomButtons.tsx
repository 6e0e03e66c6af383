/*
 * Lays out a row of buttons in the order given. One or two share the width equally; from three on,
 * each starts from the width of its text, takes a share of what is left over and gets smaller
 * letters.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../Button';
import { COLORS, SPACE } from '../theme';

export interface BottomButton {
  /**
   * Also the React key, so no two buttons of one bar may have the same title.
   */
  title: string;
  /** It leads on. */
  isMain?: boolean;
  onPress: () => void;
}

/** Below a page that scrolls. */
export const BottomButtons = ({ buttons }: { buttons: readonly BottomButton[] }) => (
  <View style={styles.bar}>
    {buttons.map(({ title, isMain, onPress }) => (
      <Button
        key={title}
        type={isMain ? 'primary' : 'ghost'}
        onClick={onPress}
        style={[styles.button, buttons.length > 2 && styles.narrow]}
        textStyle={buttons.length > 2 && styles.small}
      >
        {title}
      </Button>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    padding: SPACE.s,
    flexDirection: 'row',
    gap: SPACE.s,
    backgroundColor: '#fff',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.line,
  },
  button: { flex: 1, paddingHorizontal: SPACE.xs, borderWidth: 1 },
  /** As wide as its text needs. */
  narrow: { flexBasis: 'auto' },
  small: { fontSize: 15, lineHeight: 19 },
});
