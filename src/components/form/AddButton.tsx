/*
 * Draws a card with a plus sign and the title in its centre, and hands a press on to the caller,
 * which does the adding itself.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';
import { Card } from '../Card';
import { COLORS, TEXT } from '../theme';

interface Props {
  title: string;
  onPress: () => void;
}

/** Below cards of rows: adds one more. */
export const AddButton = ({ title, onPress }: Props) => (
  <Card style={styles.button} onPress={onPress}>
    <Text style={styles.title}>+ {title}</Text>
  </Card>
);

const styles = StyleSheet.create({
  button: { height: 44, padding: 0, alignItems: 'center', justifyContent: 'center' },
  title: { ...TEXT.body, color: COLORS.primary },
});
