import { createContext, memo, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { ownMovement } from '@/platform/ownMovement';
import { Text } from '@/platform/Text';
import { COLORS } from './theme';

interface Props {
  letters: readonly string[];
  /** Called with a place in `letters` as soon as a finger or the mouse gets there. */
  onReach: (place: number) => void;
}

export const LETTERS_WIDTH = 14;
/** What rows leave free at their right, for letters that lie over them. */
export const RoomAtRight = createContext(0);
const LETTER = 17;
/** Nobody reads what stands closer together. */
const LOWEST_LETTER = 13;

/** Letters along the edge of a list. A finger that slides over them leads the list along. */
export const LetterIndex = memo(function LetterIndex({ letters, onReach }: Props) {
  const [room, setRoom] = useState(0);
  const [reached, setReached] = useState<number>();
  const pitch = Math.min(LETTER, room / letters.length);
  // Where there is no room for all, some go unnamed, but can be reached all the same.
  const step = Math.ceil(LOWEST_LETTER / pitch);

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const place = Math.floor(nativeEvent.locationY / pitch);
    const next = Math.max(0, Math.min(letters.length - 1, place));
    if (next === reached) return;
    setReached(next);
    onReach(next);
  };
  const leave = () => setReached(undefined);
  return (
    <View style={styles.edge} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      {room > 0 && (
        <View
          ref={ownMovement}
          aria-label="字母索引"
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={follow}
          onResponderMove={follow}
          onResponderRelease={leave}
          onResponderTerminate={leave}
          style={styles.letters}
        >
          {letters.map((letter, place) => (
            <View key={letter} style={{ height: pitch, justifyContent: 'center' }}>
              {place % step === 0 && (
                <Text style={[styles.letter, place === reached && styles.reached]}>{letter}</Text>
              )}
            </View>
          ))}
          {reached !== undefined && (
            <View style={[styles.bubble, { top: pitch * (reached + 0.5) - BUBBLE / 2 }]}>
              <Text style={styles.bubbleText}>{letters[reached]}</Text>
            </View>
          )}
        </View>
      )}
    </View>
  );
});

const BUBBLE = 52;

const styles = StyleSheet.create({
  // Above and below the letters the rows can be pressed.
  edge: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  letters: {
    width: 28,
    paddingRight: 4,
    alignItems: 'flex-end',
    pointerEvents: 'box-only',
    // In the browser the finger would else move the page, and the mouse select the letters.
    ...({ touchAction: 'none', userSelect: 'none', cursor: 'pointer' } as object),
  },
  letter: {
    width: LETTERS_WIDTH,
    fontSize: 11,
    lineHeight: 13,
    color: COLORS.textLight,
    textAlign: 'center',
  },
  reached: { color: COLORS.secondary, fontWeight: 'bold' },
  bubble: {
    position: 'absolute',
    right: 44,
    width: BUBBLE,
    height: BUBBLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUBBLE / 2,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  bubbleText: { fontSize: 26, lineHeight: 34, color: '#fff' },
});
