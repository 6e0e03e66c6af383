import { useState } from 'react';
import { Text, type TextProps } from './Text';

/** Three lines are lower, four are higher. */
const MOST_CENTRED = 75;

/** What a dialog says: a few lines are centred, more are read from a straight edge. */
export function DialogText({ style, ...props }: TextProps) {
  const [isLong, setIsLong] = useState(false);
  return (
    <Text
      {...props}
      style={[style, { textAlign: isLong ? 'left' : 'center' }]}
      onLayout={({ nativeEvent: { layout } }) => setIsLong(layout.height > MOST_CENTRED)}
    />
  );
}
