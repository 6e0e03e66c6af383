import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** Reaches beyond a small mark, so that a finger finds it. */
const REACH = { top: 8, bottom: 8, left: 8, right: 8 };

/** The one press area of rows, marks and texts: fades while pressed, works by key too. */
export const Press = (props: TouchableOpacityProps) => (
  <TouchableOpacity activeOpacity={0.7} role="button" hitSlop={REACH} {...props} />
);
