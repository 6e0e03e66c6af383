import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View, type LayoutRectangle } from 'react-native';
import { Text } from '@/platform/Text';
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
  const width = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);
  /** Does nothing until strip and tab are measured, which calls it again. */
  const follow = () => {
    const place = places.current[chosen];
    if (!place || !width.current) return;
    // Long titles would leave the chosen one behind.
    const x = clamp(STEP * chosen, place.x + place.width - width.current, place.x);
    strip.current?.scrollTo({ x, animated: true });
  };
  useEffect(follow, [chosen]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
        follow();
      }}
    >
      {titles.map((title, index) => {
        const isChosen = index === chosen;
        return (
          <Press
            key={index}
            role="tab"
            aria-selected={isChosen}
            style={[styles.tab, tabWidth ? { width: tabWidth } : styles.free]}
            onPress={() => onChoose(index)}
            onLayout={({ nativeEvent }) => {
              places.current[index] = nativeEvent.layout;
              if (isChosen) follow();
            }}
          >
            <Text
              numberOfLines={1}
              // Tabs as wide as their titles would move away from the finger.
              style={[styles.title, isChosen && { color }, isChosen && !!tabWidth && styles.larger]}
            >
              {title}
            </Text>
            {isChosen && <View style={[styles.mark, { backgroundColor: color }]} />}
          </Press>
        );
      })}
    </ScrollView>
  );
}

const clamp = (value: number, least: number, most: number) =>
  Math.max(least, Math.min(value, most));

const styles = StyleSheet.create({
  strip: { height: 40, flexGrow: 0, flexShrink: 0, backgroundColor: '#fff' },
  tab: { height: 40, alignItems: 'center', justifyContent: 'center' },
  free: { paddingHorizontal: 12 },
  title: TEXT.body,
  larger: { fontSize: 17 },
  mark: { position: 'absolute', bottom: 0, left: 12, right: 12, height: 2 },
});
