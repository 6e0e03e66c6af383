import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { Button } from '../Button';
import { SPACE, TEXT } from '../theme';

interface Props {
  /** How each mode of a picker opens; what it hands over goes to the function. */
  modes: Record<string, (take: (...pick: unknown[]) => void) => void>;
}

/** Opens pickers as the booking pages do, and tells what each of them handed over. */
export function Picks({ modes }: Props) {
  const [picks, setPicks] = useState<string[]>([]);
  const take = (...pick: unknown[]) => {
    const text = pick.map((part) => JSON.stringify(part, null, 1)).join(' ');
    setPicks((earlier) => [text, ...earlier]);
  };
  return (
    <View style={styles.picks}>
      {Object.entries(modes).map(([title, open]) => (
        <Button key={title} onClick={() => open(take)}>
          {title}
        </Button>
      ))}
      {picks.map((pick, index) => (
        <Text key={index} testID="pick" style={styles.pick}>
          {pick}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  picks: { gap: SPACE.s },
  pick: { ...TEXT.note, paddingHorizontal: SPACE.m },
});
