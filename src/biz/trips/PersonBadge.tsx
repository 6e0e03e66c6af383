import { StyleSheet, View } from 'react-native';
import { SPACE, TEXT } from '../../components/theme';
import { Text } from '../../platform/Text';

const COLORS_OF_PEOPLE = ['#0f7f64', '#2f6fb0', '#8a5a9e', '#b0503a', '#5b6b7b', '#8a6312'];

/** Everybody keeps his colour wherever he is shown. */
const colorOf = (name: string) =>
  COLORS_OF_PEOPLE[(name.charCodeAt(name.length - 1) || 0) % COLORS_OF_PEOPLE.length];

interface Props {
  name: string;
  /** Below the circle; else the name. */
  text?: string;
}

/** Somebody who has no picture here: his name on a round ground, and once more below it. */
export const PersonBadge = ({ name, text = name }: Props) => (
  <View style={styles.badge}>
    <View style={[styles.circle, { backgroundColor: colorOf(name) }]} aria-hidden>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
    <Text numberOfLines={1} style={TEXT.caption}>
      {text}
    </Text>
  </View>
);

const SIZE = 44;

const styles = StyleSheet.create({
  badge: { width: 64, alignItems: 'center', gap: SPACE.xs },
  circle: {
    width: SIZE,
    height: SIZE,
    padding: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
  },
  name: { fontSize: 12, color: '#fff' },
});
