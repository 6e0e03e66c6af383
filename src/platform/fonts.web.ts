import { loadAsync } from 'expo-font';

/** Glyphs stay invisible until the font is there. */
export function loadFonts() {
  loadAsync({ iconfont: require('../../assets/fonts/iconfont.ttf') as number }).catch(
    () => undefined,
  );
}
