/*
 * Shows a block that explains the search, with one city written three ways: WENGEHUA in pinyin,
 * VANCOUVER in English and 温哥华 in Chinese. These examples are fixed here, while the words around
 * them come from locale.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { SPACE, TEXT } from '../theme';

/** What can be typed, with an example. */
export const SearchHelp = observer(() => (
  <View style={styles.block}>
    <Text style={styles.title}>
      {locale.city_list_search}
      <Text style={styles.note}> ({locale.city_list_searchhelp1})</Text>
    </Text>
    <View style={styles.example}>
      <Text style={styles.question}>
        {locale.city_list_searchhelp2}
        {'\n'}
        {locale.city_list_or}
      </Text>
      <View>
        <Text style={TEXT.note}>{locale.city_list_searchhelp3}：WENGEHUA</Text>
        <Text style={TEXT.note}>{locale.city_list_searchhelp4}：VANCOUVER</Text>
        <Text style={TEXT.note}>{locale.city_list_searchhelp5}：温哥华</Text>
      </View>
    </View>
  </View>
));

/**
 * The question takes the room that the examples leave and is set to the right, so that its text
 * ends next to them.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: SPACE.m, paddingHorizontal: 3, gap: SPACE.s },
  title: { ...TEXT.body, fontWeight: 'bold' },
  note: { ...TEXT.caption, fontWeight: 'normal' },
  example: { flexDirection: 'row', gap: SPACE.s },
  question: { ...TEXT.note, flex: 1, textAlign: 'right' },
});
