import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/platform/Text';

interface Props {
  icon: string | number;
  title: string;
  size?: number;
  /** Of both the glyph and the title. */
  color?: string;
  fontSize?: number;
  /** Between them. */
  marginTop?: number;
}

/** Says that there is nothing yet: a glyph over a title. */
export const PosterEmptyView = ({
  icon,
  title,
  size = 70,
  color,
  fontSize = 16,
  marginTop = 10,
}: Props) => (
  <View style={styles.place}>
    <Icon icon={icon} size={size} color={color ?? 'rgb(204,204,204)'} />
    <Text style={{ marginTop, fontSize, color: color ?? 'rgb(153,153,153)' }}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({ place: { flex: 1, paddingTop: 100, alignItems: 'center' } });
