import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../platform/Text';
import { Press } from '../Press';
import { COLORS, TEXT } from '../theme';

/** How far the strip goes along with each choice, so that the next tabs come into sight. */
const STEP = 50;

interface Props {
  titles: readonly string[];
  chosen: number;
  onChoose: (index: number) => void;
  /** Of one tab; else as wide as its title. */
  tabWidth?: number;
  color?: string;
}

/** More tabs than fit beside each other: they scroll sideways. */
export function TabStrip({ titles, chosen, onChoose, tabWidth, color = COLORS.primary }: Props) {
  const strip = useRef<ScrollView>(null);
  const choose = (index: number) => {
    strip.current?.scrollTo({ x: STEP * index, animated: true });
    onChoose(index);
  };
  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {titles.map((title, index) => {
        const isChosen = index === chosen;
        return (
          <Press
            key={title}
            role="tab"
            aria-selected={isChosen}
            style={[styles.tab, tabWidth ? { width: tabWidth } : styles.free]}
            onPress={() => choose(index)}
          >
            <Text numberOfLines={1} style={[styles.title, isChosen && [styles.chosen, { color }]]}>
              {title}
            </Text>
            {isChosen && <View style={[styles.mark, { backgroundColor: color }]} />}
          </Press>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { height: 40, flexGrow: 0, flexShrink: 0, backgroundColor: '#fff' },
  tab: { height: 40, alignItems: 'center', justifyContent: 'center' },
  free: { paddingHorizontal: 12 },
  title: TEXT.body,
  chosen: { fontSize: 17 },
  mark: { position: 'absolute', bottom: 0, left: 12, right: 12, height: 2 },
});
