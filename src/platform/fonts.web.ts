import { StyleSheet } from 'react-native';
import type { inTextFont as InTextFont } from './fonts';

/** The browser fetches the font with the first glyph, which stays invisible until then. */
export function loadFonts() {
  const address = require('../../assets/fonts/iconfont.ttf') as string;
  document.fonts.add(new FontFace('iconfont', `url(${address})`));
}

// Made once: a style that the browser knows costs nothing for each text.
const { font } = StyleSheet.create({
  font: { fontFamily: 'PingFang SC,Microsoft YaHei,Noto Sans SC,Noto Sans CJK SC,System' },
});

/**
 * A computer whose own font has no Chinese would take figures and letters from that one, and the
 * characters from another.
 */
export const inTextFont: typeof InTextFont = (style) => [font, style];
