/** The browser fetches the font with the first glyph, which stays invisible until then. */
export function loadFonts() {
  const address = require('../../assets/fonts/iconfont.ttf') as string;
  document.fonts.add(new FontFace('iconfont', `url(${address})`));
}
