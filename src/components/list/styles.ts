/*
 * Builds the default table of looks from the theme and derives its type, so that another table can
 * stand in for it. Two partial styles, one for the texts in a row and one for those above and
 * below a list, are spread into the entries that share them. In a row, `row` sets the mark beside
 * `content`, and `line` is added to `content` where the row has its line style.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { theme } from '../theme';

const { color, font, space, icon, border, size } = theme;

/**
 * Shared by `label` and `extra`, so that both sides of a row have the same line height. It is
 * rounded to whole units: a size of 17 would give 18.7, so 19.
 */
const text: TextStyle = {
  fontSize: font.heading,
  lineHeight: Math.round(font.heading * 1.1),
  textAlignVertical: 'center',
};

/**
 * Has no top padding, because `header` and `footer` each add their own.
 */
const edgeText: TextStyle = {
  fontSize: font.base,
  color: color.textCaption,
  paddingHorizontal: space.l,
  paddingBottom: space.m,
  backgroundColor: color.fillBody,
};

/** The looks of lists and their rows; a control given `styles` uses that table instead. */
export const listStyles = StyleSheet.create({
  header: { ...edgeText, paddingTop: space.l },
  footer: { ...edgeText, paddingTop: space.m },
  body: {
    backgroundColor: color.fill,
    borderTopWidth: border.hairline,
    borderTopColor: color.border,
  },
  // Covers the line of the last row, which starts further right.
  bottomLine: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 1,
    backgroundColor: color.fill,
    borderBottomWidth: border.hairline,
    borderBottomColor: color.border,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingLeft: space.l,
    backgroundColor: color.fill,
  },
  content: { flex: 1, flexDirection: 'row' },
  line: {
    alignItems: 'center',
    minHeight: size.listRow,
    paddingRight: space.l,
    paddingVertical: space.s,
    borderBottomWidth: border.hairline,
    borderBottomColor: color.border,
  },
  multipleLine: { paddingVertical: space.s },
  thumb: { width: icon.m, height: icon.m, marginRight: space.l },
  multipleThumb: { width: icon.l, height: icon.l, marginRight: space.l },
  column: { flex: 1 },
  // As wide as its text, but some of the label always stays in view.
  extraColumn: { maxWidth: '60%', paddingLeft: space.s },
  label: { ...text, color: color.text },
  extra: { ...text, color: color.textCaption, textAlign: 'right' },
  extraAtLeft: { textAlign: 'left' },
  brief: { minHeight: font.iconText },
  briefText: { fontSize: font.subhead, color: color.textCaption, paddingTop: space.xs },
  checked: { color: color.brandTap },
  arrow: { color: '#999', transform: [{ translateX: 5 }] },
  verticalArrow: { width: 13, height: 8, marginLeft: space.m },
  noArrow: { width: 8, height: 13, marginLeft: space.m, marginTop: space.xs },
  tap: { backgroundColor: color.fillTap, opacity: 0.5 },
});

/**
 * Entries may be left out, but nothing fills them in: `ListItem` takes a given table in place of
 * the default one, so a part without an entry is drawn without that style.
 */
export type ListStyles = Partial<typeof listStyles>;
