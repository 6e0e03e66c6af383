import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { TELEPHONE } from './telephone';

const SPLITTER = new RegExp(`(${TELEPHONE.source})`, 'g');

/** In the browser; the phone breaks a number only at its blanks. */
const onOneLine = { whiteSpace: 'nowrap' } as TextStyle;

/** A text whose telephone numbers never go on in the next line. */
export function wholeNumbers(text: string): ReactNode {
  const pieces = text.split(SPLITTER);
  if (pieces.length === 1) return text;
  return pieces.map((piece, place) =>
    place % 2 ? (
      <Text key={place} style={onOneLine}>
        {piece.replaceAll(' ', '\u00a0')}
      </Text>
    ) : (
      piece
    ),
  );
}
