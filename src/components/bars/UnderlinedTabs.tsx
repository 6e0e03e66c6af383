import { StyleSheet, View } from 'react-native';
import { Text } from '../../platform/Text';
import { Press } from '../Press';
import { COLORS } from '../theme';

interface Props {
  titles: readonly string[];
  chosen: number;
  onChoose: (index: number) => void;
  /** Over the views of a page, in place of a panel. */
  onPage?: boolean;
}

/** A few views or ways to fill in a form, under which they stand. */
export const UnderlinedTabs = ({ titles, chosen, onChoose, onPage }: Props) => (
  <View role="tablist" style={[styles.tabs, onPage && styles.onPage]}>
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
  onPage: {
    marginBottom: 0,
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  tab: {
    height: 48,
    flexGrow: 1,
    paddingHorizontal: 12,
    justifyContent: 'center',
    alignItems: 'center',
  },
  title: { fontSize: 17, color: COLORS.textSecondary },
  chosen: { color: COLORS.primary, fontWeight: 'bold' },
  mark: { position: 'absolute', bottom: 4, width: 28, height: 3, borderRadius: 2 },
  shownMark: { backgroundColor: COLORS.primary },
});
