/*
 * Lays out buttons of equal width in one row, with the last in the primary style and those before
 * it as ghosts; a single button is therefore primary.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { COLORS, SPACE } from '../../components/theme';

export interface BottomButton {
  /**
   * Serves as the React key too, so two buttons in one bar need different titles.
   */
  title: string;
  onPress: () => void;
}

interface Props {
  /** The last one leads on. */
  buttons: BottomButton[];
}

/** Below a page that scrolls. */
export const BottomButtons = ({ buttons }: Props) => (
  <View style={styles.bar}>
    {buttons.map(({ title, onPress }, place) => (
      <Button
        key={title}
        type={place === buttons.length - 1 ? 'primary' : 'ghost'}
        onClick={onPress}
        style={styles.button}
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
  button: { flex: 1, borderWidth: 1 },
});
