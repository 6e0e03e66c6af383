/*
 * Builds the style tables of buttons from the theme: boxes and captions, at rest and pressed.
 * Entries are keyed by kind, size or state and hold only a part of the look, so several are laid
 * over each other to make one button. The tables are computed once, when the module loads, and a
 * theme value changed later does not reach them.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { hasLargeText, theme } from './theme';

const { color, font, radius, size, space } = theme;

export type ButtonKind = 'default' | 'primary' | 'ghost' | 'warning' | 'submit' | 'barButton';
export type ButtonSize = 'large' | 'small';

/**
 * Entries may be missing, so whoever reads a table has to cope with undefined.
 */
type Table<Entry extends string, Style> = Partial<Record<Entry, Style>>;

/** The boxes of a button; the other three tables come along where they differ too. */
export interface ButtonStyles extends Table<
  'box' | 'disabled' | ButtonSize | ButtonKind,
  ViewStyle
> {
  pressed?: Table<ButtonKind, ViewStyle>;
  caption?: Table<'disabled' | ButtonSize | ButtonKind, TextStyle>;
  pressedCaption?: Table<ButtonKind, TextStyle>;
}

const filled = (backgroundColor: string, borderColor: string): ViewStyle => ({
  backgroundColor,
  borderColor,
});
/**
 * Its radius of 0 has to beat the one in `box`, so a kind must come after `box` when styles are
 * combined.
 */
const bar: ViewStyle = { ...filled(color.submitButton, color.submitButton), borderRadius: 0 };
const inverse: TextStyle = { color: color.textInverse };

/** Large captions may need a second line. */
const heightOf = (height: number): ViewStyle => (hasLargeText ? { minHeight: height } : { height });

/**
 * Each kind sets both fill and border colour, and so does `disabled`, which therefore covers a
 * kind when laid on after it. No entry sets a border width; the border colours show only where
 * another style adds one.
 */
export const boxes = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.button },
  large: { ...heightOf(size.button), paddingHorizontal: space.l },
  small: { ...heightOf(size.buttonSmall), paddingHorizontal: space.s },
  default: filled(color.fill, color.border),
  primary: filled(color.primaryButton, color.primaryButton),
  ghost: filled('transparent', color.ghostButton),
  warning: filled(color.fill, color.warning),
  submit: bar,
  barButton: bar,
  disabled: filled(color.fillDisabled, color.fillDisabled),
});

/**
 * `submit` and `barButton` repeat their fill at rest, so a press does not change their colour.
 */
export const pressedBoxes = StyleSheet.create({
  default: filled(color.fillTap, color.border),
  primary: filled(color.primaryButtonTap, color.primaryButton),
  ghost: filled(color.ghostButtonTap, color.ghostButton),
  warning: filled(color.warning, color.warning),
  submit: { backgroundColor: color.submitButton },
  barButton: { backgroundColor: color.submitButton },
});

export const captions = StyleSheet.create({
  // A long caption has room for its second line.
  large: { fontSize: font.button, lineHeight: 21 },
  small: { fontSize: font.buttonSmall },
  default: { color: color.text },
  primary: inverse,
  ghost: { color: color.ghostButton },
  warning: { color: color.warning },
  submit: {},
  barButton: { color: '#fff' },
  disabled: { color: color.textDisabled },
});

/**
 * `ghost` and `warning` turn inverse because their pressed boxes are filled. The empty entries
 * leave the caption as it is at rest.
 */
export const pressedCaptions = StyleSheet.create({
  default: { color: color.text },
  primary: inverse,
  ghost: inverse,
  warning: inverse,
  submit: {},
  barButton: {},
});
