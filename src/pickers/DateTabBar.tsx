import type { Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS, forText, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

const SLIDE_MS = 500;

interface Props {
  tabs: readonly string[];
  date: readonly (Dayjs | null)[];
  /** The tab that is underlined. */
  position: number;
  /** Only the first one can be pressed. */
  onPress: () => void;
}

/** The days of the way there and back, as far as they are chosen. */
export function DateTabBar({ tabs, date, position, onPress }: Props) {
  const [place] = useState(() => new Animated.Value(position));
  useEffect(() => {
    // Told as a share of the width, which only the script can animate.
    const options = { toValue: position, duration: SLIDE_MS, useNativeDriver: false };
    Animated.timing(place, options).start();
  }, [place, position]);
  const left = place.interpolate({ inputRange: [0, 1], outputRange: ['0%', '50%'] });
  return (
    <View style={styles.bar}>
      {tabs.map((tab, index) => (
        <Press
          key={index}
          disabled={index > 0}
          aria-label={tab}
          onPress={onPress}
          style={styles.tab}
        >
          <Text style={styles.label}>{tab}</Text>
          <Text style={styles.date}>{date[index]?.format('YYYY-MM-DD')}</Text>
        </Press>
      ))}
      <Animated.View style={[styles.underline, { left }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 50,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: '#ebebeb',
    backgroundColor: '#fff',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { ...TEXT.body, color: COLORS.primary },
  date: { ...TEXT.note, minHeight: forText(TEXT.note.lineHeight) },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: '50%',
    height: 2,
    backgroundColor: COLORS.secondary,
  },
});
