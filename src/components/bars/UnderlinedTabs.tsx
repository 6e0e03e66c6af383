/*
 * Draws a row of tabs that keeps no state of its own. The owner passes the titles and the chosen
 * index, a press reports its index through `onChoose`, and the mark moves once a new `chosen`
 * comes in. Two style sheets with the same keys serve one markup, so a page and a panel differ in
 * looks and not in behaviour. The row does not scroll, so the titles have to share its width.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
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
export const UnderlinedTabs = ({ titles, chosen, onChoose, onPage }: Props) => {
  // The markup reads `tabs`, `tab`, `title` and `mark` from whichever sheet is picked, so a key
  // added to one is needed in the other. Without `onPage` the panel look holds.
  const styles = onPage ? pageStyles : panelStyles;
  return (
    <View role="tablist" style={styles.tabs}>
      {titles.map((title, index) => {
        // An index outside `titles`, such as -1, leaves all tabs unmarked. The titles are the keys
        // below, so no two may be alike.
        const isChosen = index === chosen;
        return (
          <Press
            key={title}
            role="tab"
            aria-selected={isChosen}
            style={styles.tab}
            onPress={() => onChoose(index)}
          >
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              style={[styles.title, isChosen && chosenTitle]}
            >
              {title}
            </Text>
            {isChosen && <View style={styles.mark} />}
          </Press>
        );
      })}
    </View>
  );
};

const chosenTitle = { color: COLORS.primary, fontWeight: 'bold' } as const;

const panelStyles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-around', marginBottom: 6 },
  tab: {
    height: 48,
    flexGrow: 1,
    paddingHorizontal: 12,
    justifyContent: 'center',
    alignItems: 'center',
  },
  title: { fontSize: 17, color: COLORS.textSecondary },
  mark: {
    position: 'absolute',
    bottom: 4,
    width: 28,
    height: 3,
    borderRadius: 2,
    backgroundColor: COLORS.primary,
  },
});

/** Equal ones, as long as their titles fit. */
const pageStyles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  tab: { height: 44, flex: 1, minWidth: 'auto', justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 14, textAlign: 'center', color: COLORS.textSecondary },
  mark: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 2,
    backgroundColor: COLORS.primary,
  },
});
