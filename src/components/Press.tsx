import type { StyleProp, ViewStyle } from 'react-native';
import { PressBox, type PressBoxProps } from './PressBox';

/** Reaches beyond a small mark, so that a finger finds it. */
const REACH = { top: 8, bottom: 8, left: 8, right: 8 };

interface Props extends Omit<PressBoxProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** How it looks while pressed. */
  activeOpacity?: number;
}

/** The press area of texts and small marks: fades while pressed. */
export const Press = ({ style, activeOpacity = 0.7, ...props }: Props) => (
  <PressBox
    hitSlop={REACH}
    {...props}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  />
);
