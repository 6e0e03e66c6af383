import { TouchableOpacity, type TouchableOpacityProps, type ViewStyle } from 'react-native';

/** Reaches beyond a small mark, so that a finger finds it. */
const REACH = { top: 8, bottom: 8, left: 8, right: 8 };

// A finger that rests on a text would select it in the browser, and the press would be lost.
const still = { userSelect: 'none' } as ViewStyle;

/** The press area of texts and small marks: fades while pressed, works by key too. */
export const Press = ({ style, ...props }: TouchableOpacityProps) => (
  <TouchableOpacity
    activeOpacity={0.7}
    role="button"
    hitSlop={REACH}
    {...props}
    style={[still, style]}
  />
);
