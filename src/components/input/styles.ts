import { StyleSheet, type TextStyle } from 'react-native';
import { theme } from '../theme';

const { color, font, space, icon, border, size } = theme;

/** The width of a label, in characters of its own size. */
export const labelWidth = (characters: number) => font.heading * characters * 1.05;

// Chinese text is not level with its neighbours unless all have the same height of line.
const line: TextStyle = { lineHeight: 20 };

const message: TextStyle = { fontSize: 11, lineHeight: 14, color: color.error };

/** The looks of the one-line row; a row given `styles` uses that table instead. */
export const inputItemStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: size.listRow + border.s,
    marginLeft: space.l,
    paddingRight: space.l,
    marginTop: 0,
    marginBottom: 0.5,
    borderBottomWidth: border.hairline,
    borderBottomColor: color.border,
  },
  label: {
    ...line,
    marginRight: space.s,
    fontSize: font.heading,
    color: color.text,
    textAlignVertical: 'center',
  },
  field: { flex: 1 },
  input: {
    height: size.listRow,
    paddingHorizontal: 0,
    paddingVertical: 0,
    fontSize: font.heading,
    color: color.text,
    backgroundColor: color.fill,
  },
  wrong: { color: color.error },
  // Makes room for the message without making the row higher.
  explained: { paddingBottom: 12 },
  message: { ...message, position: 'absolute', left: 0, right: 0, bottom: 2 },
  extra: { ...line, marginLeft: space.s, fontSize: font.subhead, color: color.textCaption },
  // The place to press reaches over the whole height and to the row's end.
  errorMark: {
    width: icon.s + space.l,
    height: size.listRow,
    marginLeft: space.s,
    marginRight: -space.l,
    justifyContent: 'center',
  },
});

export const AREA_LINE = Math.round(font.heading * 1.3);
export const AREA_PADDING = 10;
const AREA_MARGIN = 7;

/** The looks of the row of several lines. */
export const textAreaStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    marginHorizontal: AREA_MARGIN,
    paddingLeft: space.l - AREA_MARGIN, // in line with the labels of other rows
    borderBottomWidth: border.s,
    borderBottomColor: color.border,
  },
  title: {
    marginRight: space.s,
    paddingTop: AREA_PADDING,
    fontSize: font.heading,
    lineHeight: AREA_LINE,
    color: color.text,
  },
  input: {
    flex: 1,
    minWidth: 0,
    paddingLeft: 0,
    paddingRight: 0,
    paddingVertical: AREA_PADDING,
    fontSize: font.heading,
    lineHeight: AREA_LINE,
    textAlignVertical: 'top',
    color: color.text,
    backgroundColor: color.fill,
  },
  wrong: { color: color.error, paddingRight: 2 * space.l },
  errorMark: { position: 'absolute', right: 18, top: 12 },
  // Kept free also while there is nothing to clear: the lines would break anew otherwise.
  clear: { width: 26, height: size.listRow },
  // The counter and the message have a line of their own below the text.
  footed: { paddingBottom: 26 },
  counter: {
    position: 'absolute',
    right: space.m,
    bottom: space.m,
    fontSize: font.caption,
    color: color.textCaption,
  },
  message: {
    ...message,
    position: 'absolute',
    left: space.l - AREA_MARGIN,
    bottom: space.m,
  },
});

export type InputItemStyles = Partial<Record<keyof typeof inputItemStyles, TextStyle>>;
export type TextAreaStyles = Partial<typeof textAreaStyles>;
