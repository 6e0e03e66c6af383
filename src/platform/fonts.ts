import type { StyleProp, TextStyle } from 'react-native';

/** The phone app carries its fonts inside. */
export const loadFonts = () => undefined;

/** A phone's own font has all that is written here. */
export const inTextFont = (style: StyleProp<TextStyle>) => style;
