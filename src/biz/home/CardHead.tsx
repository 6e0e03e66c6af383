import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { COLORS, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  icon: string;
  color?: string;
  title: string;
  /** How long something takes: beside the title, or below it where there is no room. */
  time?: string;
}

/** What a card of the home is about. */
export const CardHead = ({ icon, color = COLORS.primary, title, time }: Props) => (
  <View style={styles.head}>
    <Icon icon={icon} size={18} color={color} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      {!!time && <Text style={styles.time}>{time}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 6 },
  icon: { lineHeight: 22 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  title: { ...TEXT.body, flexGrow: 1, fontWeight: 'bold' },
  time: { ...TEXT.note, color: COLORS.textWaiting },
});
