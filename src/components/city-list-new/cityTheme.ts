import { COLORS } from '../theme';

type Colors = {
  [Name in keyof typeof COLORS]: (typeof COLORS)[Name] extends number ? number : string;
};

/** The app's colours but for two. Whoever opens the picker may bring further ones. */
export const cityTheme = {
  COLORS: { ...COLORS, primary: '#f44848', navBarBg: '#f44848' } as Colors,
};
