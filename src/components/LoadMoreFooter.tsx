/*
 * Draws a row 40 points high with a grey spinner and a text, announced as a status; the spinner is
 * hidden from screen readers, which are left with the text.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/platform/Spinner';
import { Text } from '@/platform/Text';
import { COLORS, SPACE, TEXT } from './theme';

export const LoadMoreFooter = ({ text = '正在加载更多......' }: { text?: string }) => (
  <View role="status" style={styles.row}>
    <Spinner aria-hidden color="gray" />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { ...TEXT.body, marginLeft: SPACE.s, color: COLORS.textSecondary },
});
