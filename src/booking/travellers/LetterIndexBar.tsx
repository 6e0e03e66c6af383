/*
 * Draws section letters in a column at the right edge and reports the one under the finger. A
 * clear layer over the whole column takes the touches, so `locationY` counts from the column's top
 * and not from a single letter; `follow` turns it into an index by the measured height.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { COLORS } from '../../components/theme';
import { Text } from '../../platform/Text';

interface Props {
  letters: readonly string[];
  onLetterPress: (letter: string) => void;
}

/** The titles of a list's sections down its right edge; a finger runs over them to jump. */
export function LetterIndexBar({ letters, onLetterPress }: Props) {
  const [height, setHeight] = useState(0);
  // In a ref, as a change needs no redraw; it keeps moves within one letter from calling
  // `onLetterPress` again.
  const last = useRef<string>(undefined);
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    // With 26 letters on a height of 546, a touch at 50 gives 2.38 and so index 2, the third
    // letter. Beyond the column, or before its height is known, there is no such index and the
    // touch is ignored.
    const letter = letters[Math.floor((nativeEvent.locationY / height) * letters.length)];
    if (letter === undefined || letter === last.current) return;
    last.current = letter;
    onLetterPress(letter);
  };
  // `box-none` leaves the strip around the column to what lies beneath.
  return (
    <View style={styles.edge} pointerEvents="box-none">
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {letters.map((letter) => (
          <Text key={letter} style={styles.letter}>
            {letter}
          </Text>
        ))}
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderGrant={follow}
          onResponderMove={follow}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 45, justifyContent: 'center' },
  letter: {
    paddingVertical: 2,
    fontSize: 13,
    lineHeight: 17,
    fontWeight: '500',
    color: COLORS.textLight,
    textAlign: 'center',
  },
});
