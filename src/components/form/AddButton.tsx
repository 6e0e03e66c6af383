import { StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';
import { Press } from '../Press';
import { COLORS, TEXT } from '../theme';

interface Props {
  title: string;
  onPress: () => void;
}

/** Below rows: adds more of them. */
export const AddButton = ({ title, onPress }: Props) => (
  <Press style={styles.button} onPress={onPress}>
    <Text style={styles.title}>+ {title}</Text>
  </Press>
);

const styles = StyleSheet.create({
  button: { height: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  title: { ...TEXT.body, color: COLORS.primary },
});
