import { StyleSheet, View } from 'react-native';
import { Text } from '../../platform/Text';
import { Press } from '../Press';
import { COLORS } from '../theme';

interface Props {
  titles: readonly string[];
  chosen: number;
  onChoose: (index: number) => void;
}

/** The ways to fill in a form, as the head of its panel. */
export const UnderlinedTabs = ({ titles, chosen, onChoose }: Props) => (
  <View role="tablist" style={styles.tabs}>
    {titles.map((title, index) => {
      const isChosen = index === chosen;
      return (
        <Press
          key={title}
          role="tab"
          aria-selected={isChosen}
          style={styles.tab}
          onPress={() => onChoose(index)}
        >
          <Text style={[styles.title, isChosen && styles.chosen]}>{title}</Text>
          <View style={[styles.mark, isChosen && styles.shownMark]} />
        </Press>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-around', marginBottom: 6 },
  tab: { height: 48, paddingHorizontal: 12, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 17, color: COLORS.textSecondary },
  chosen: { color: COLORS.primary, fontWeight: 'bold' },
  mark: { position: 'absolute', bottom: 4, width: 28, height: 3, borderRadius: 2 },
  shownMark: { backgroundColor: COLORS.primary },
});
