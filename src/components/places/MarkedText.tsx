import { Text, type TextProps } from '@/platform/Text';
import { cutAtMatches } from './matches';

interface Props extends Omit<TextProps, 'children'> {
  text: string;
  /** What somebody looks for: it shows in red wherever it occurs. */
  typed: string;
}

export const MarkedText = ({ text, typed, ...props }: Props) => (
  <Text {...props}>
    {cutAtMatches(text, typed).map((piece, place) =>
      place % 2 ? (
        <Text key={place} style={red}>
          {piece}
        </Text>
      ) : (
        piece
      ),
    )}
  </Text>
);

const red = { color: '#d9232b' };
