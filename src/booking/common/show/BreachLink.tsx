import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';

/** Tells which rules of the travel policy are broken. */
export const BreachLink = observer(({ text }: { text: string }) => (
  <Press
    style={styles.place}
    onPress={() => Alert.alert(locale.contraryDetail, text, [{ text: locale.ok }])}
  >
    <Text style={styles.text}>{locale.contraryDetail}</Text>
  </Press>
));

const styles = StyleSheet.create({
  // As tall as a finger needs, without making the line taller.
  place: { paddingVertical: 11, marginVertical: -11 },
  text: { ...TEXT.note, color: COLORS.textWrong, textDecorationLine: 'underline' },
});
