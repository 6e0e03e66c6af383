import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';

const COLOURS = ['#0f7f64', '#2b6cb0', '#9c4221', '#6b46c1', '#b83280', '#4a5568'];

/** Everybody keeps his colour wherever he is shown. */
const colourOf = (name: string) => COLOURS[(name.charCodeAt(0) || 0) % COLOURS.length];

/** Stands for somebody who has no picture here; his name is beside or below it. */
export const PersonBadge = ({ name }: { name: string }) => (
  <View aria-hidden style={[styles.badge, { backgroundColor: colourOf(name) }]}>
    <Text isName allowFontScaling={false} numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </View>
);

export const BADGE = 44;

const styles = StyleSheet.create({
  badge: {
    width: BADGE,
    height: BADGE,
    paddingHorizontal: 3,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: 12, lineHeight: 16, color: '#fff' },
});
