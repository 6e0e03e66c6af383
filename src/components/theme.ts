import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { PLACEHOLDER } from '@/platform/placeholder';
import { startWindow } from '@/platform/window';

export const COLORS = {
  primary: '#159e7d',
  secondary: '#fa5e5b',
  navBarBg: '#159e7d',
  navBarColor: '#fff',
  listBg: '#FFF',
  listBorder: '#e3e3e3',
  listColor: '#333',
  btnBg: '#fa5e5b',
  btnColor: '#fff',
  btnRadius: 3,
  titleBar: '#00A2ED',
  price: '#fa5e5b',
  errorColor: '#fa5e5b',
  statusBar: '#162840',
  sliderBar: '#FFF',
  sliderBarColor: '#000',
  background: '#F3F3F3',
  line: '#DDD',
  containerBg: '#f5f5f5',
  /** The lower edge of the picture behind launch and sign-in, for what lies below it. */
  launchGround: '#f0f9f6',
  textBg: '#e6eaf2',
  link: '#42a6da',
  textBase: '#333',
  textLight: '#666',
  /** For what nobody needs to read, such as marks. */
  textLighter: '#999',
  /** The lightest grey that can be read on white and on the pages' ground. */
  textSecondary: '#6f6f6f',
  /** What waits, as a text: the orange that can be read. */
  textWaiting: '#b8541a',
  /** What breaks a rule, as a text: the red that can be read. */
  textWrong: '#c93532',
  correctColor: '#45da84',
  transparent: 'transparent',
} as const;

/** Distances. A page keeps `m` free at its edges, and `s` between its blocks. */
export const SPACE = { xs: 5, s: 10, m: 15, l: 20, xl: 30 } as const;

/** The kinds of text. Take one of these before a size of your own. */
export const TEXT = {
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: COLORS.textBase },
  heading: { fontSize: 16, lineHeight: 24, color: COLORS.textBase },
  body: { fontSize: 15, lineHeight: 22, color: COLORS.textBase },
  note: { fontSize: 13, lineHeight: 18, color: COLORS.textSecondary },
  caption: { fontSize: 12, lineHeight: 16, color: COLORS.textSecondary },
} as const satisfies Record<string, TextStyle>;

const growth = Math.max(1, startWindow.textScale);

/** Texts are so large that rows which are full already need a second line. */
export const hasLargeText = growth > 1.1;

/** The length that texts need, at the size that the user has them. */
export const forText = (length: number) => length * growth;

/** How far the texts of a form's rows grow: names and long numbers keep to their one line. */
export const ROW_GROWTH = 1.15;

const row: ViewStyle = { flex: 1, flexDirection: 'row' };

export const FLEXBOX = {
  // Measured when first asked for: a browser would draw the empty page for it at every start.
  get width() {
    return startWindow.width;
  },
  get height() {
    return startWindow.height;
  },
  get pixel() {
    return startWindow.pixelRatio;
  },
  rowContainer: row,
  columnContainer: { flex: 1, flexDirection: 'column' },
  columnCenterContainer: { justifyContent: 'center' },
  centerContainer: { justifyContent: 'center', alignItems: 'center' },
  rowCenterContainer: { ...row, justifyContent: 'center', alignItems: 'center' },
  flexBetween: { ...row, justifyContent: 'space-between' },
  flexStart: { ...row, justifyContent: 'flex-start' },
  flexEnd: { ...row, justifyContent: 'flex-end' },
  bottomSpace: { marginBottom: 10 },
} as const satisfies Record<string, number | ViewStyle>;

/** What the controls share, by the role that a colour or a size plays in them. */
export const theme = {
  color: {
    fill: '#fff',
    fillBody: COLORS.containerBg,
    fillTap: '#e8ecea',
    fillDisabled: '#ddd',
    overlay: 'rgba(45,45,45,0.9)',
    shade: 'rgba(0,0,0,0.4)',
    text: COLORS.textBase,
    textInverse: '#fff',
    textCaption: COLORS.textSecondary,
    textPlaceholder: PLACEHOLDER,
    textDisabled: '#bbb',
    border: '#ddd',
    brand: COLORS.primary,
    brandTap: '#0f7f64',
    primaryButton: COLORS.primary,
    primaryButtonTap: '#0f7f64',
    ghostButton: COLORS.primary,
    ghostButtonTap: 'rgba(21,158,125,0.6)',
    warning: COLORS.secondary,
    submitButton: COLORS.secondary,
    error: '#f50',
  },
  font: {
    iconText: 10,
    caption: 12,
    base: 14,
    subhead: 15,
    heading: 16,
    buttonSmall: 13,
    button: 17,
  },
  space: { xs: 3, s: 6, m: 9, l: 15, xl: 21 },
  /** Round ends for every button, but for bars as wide as the page. */
  radius: { s: 3, m: 5, l: 7, button: 24, sheet: 12 },
  icon: { xxs: 15, xs: 18, s: 21, m: 22, l: 36 },
  border: { hairline: StyleSheet.hairlineWidth, s: 1 },
  size: { listRow: 46, button: 47, buttonSmall: 30 },
} as const;
