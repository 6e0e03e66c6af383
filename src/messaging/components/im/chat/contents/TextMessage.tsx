import { useMemo } from 'react';
import { StyleSheet, View, type ImageStyle, type TextStyle } from 'react-native';
import { LinkText, wholeNumbers } from '@/components/html';
import { COLORS } from '@/components/theme';
import { EmojiPicture, maps, splitAtCodes } from '@/im';
import { Text } from '@/platform/Text';
import { LongContent, type OpenUrl } from './LongContent';
import { textParts } from './parts';
import { splitAtLinks } from './textLinks';

/** In the browser; the phone, too, breaks only words that are longer than a line. */
export const brokenAnywhere = { overflowWrap: 'anywhere' } as TextStyle;

/** In the browser addresses use the whole line. */
const filling = { wordBreak: 'break-all' } as TextStyle;

interface Props {
  content: string;
  onOpenUrl?: OpenUrl;
}

/** A text with pictures in place of its emoji codes; its addresses and telephone numbers are links. */
export const TextMessage = ({ content, onOpenUrl }: Props) => (
  <View style={styles.box}>
    <LongContent
      parts={() => textParts(content)}
      draw={(part, open) => <Part content={part} onOpenUrl={open} />}
      onOpenUrl={onOpenUrl}
    />
  </View>
);

function Part({ content, onOpenUrl }: Props) {
  const pieces = useMemo(() => splitAtCodes(content).map(readPiece), [content]);
  return (
    <Text style={[styles.text, brokenAnywhere]}>
      {pieces.map((piece, index) =>
        typeof piece === 'string' ? (
          <EmojiPicture key={index} code={piece} size={20} style={styles.emoji} />
        ) : (
          piece.map(({ text, href }, place) =>
            href ? (
              <LinkText
                key={`${index} ${place}`}
                href={href}
                style={href === text && filling}
                onOpenUrl={onOpenUrl}
              >
                {wholeNumbers(text)}
              </LinkText>
            ) : (
              text
            ),
          )
        ),
      )}
    </Text>
  );
}

/** An emoji code stays as it is. */
const readPiece = (piece: string) => (maps.has(piece) ? piece : splitAtLinks(piece));

const styles = StyleSheet.create({
  box: { padding: 10 },
  text: { fontSize: 16, lineHeight: 18, color: COLORS.textBase, textAlign: 'left' },
  // The browser's place for it on the line; the phone has but one.
  emoji: { verticalAlign: 'middle' } as ImageStyle,
});
