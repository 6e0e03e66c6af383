/** Glyphs stay invisible until the font is there. */
export function loadFonts() {
  const address = require('../../assets/fonts/iconfont.ttf') as string;
  const font = new FontFace('iconfont', `url(${address})`);
  document.fonts.add(font);
  font.load().catch(() => undefined);
}
