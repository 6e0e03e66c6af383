import { StyleSheet, type ImageStyle, type TextStyle } from 'react-native';
import { COLORS } from '../../../../../components/theme';
import { EmojiPicture, maps, splitAtCodes } from '../../../../../im';
import { Text } from '../../../../../platform/Text';

/** In the browser; the phone keeps words together as long as they fit on a line. */
export const brokenAnywhere = { wordBreak: 'break-all' } as TextStyle;

/** A text with pictures in place of its emoji codes. */
export const TextMessage = ({ content }: { content: string }) => (
  <Text style={[styles.text, brokenAnywhere]}>
    {splitAtCodes(content).map((piece, index) =>
      maps.has(piece) ? (
        <EmojiPicture key={index} code={piece} size={20} style={styles.emoji} />
      ) : (
        piece
      ),
    )}
  </Text>
);

const styles = StyleSheet.create({
  text: { padding: 10, fontSize: 16, lineHeight: 18, color: COLORS.textBase, textAlign: 'left' },
  // The browser's place for it on the line; the phone has but one.
  emoji: { verticalAlign: 'middle' } as ImageStyle,
});
