/*
 * Measurements and colours for the block with the adviser's photo, lines and code, one look for
 * each kind of template. Positions mostly scale with the poster's width, while font sizes stay
 * fixed in points. All of it is computed once, when the module loads, so a later change of the
 * window's width has no effect here.
 */
import type { ImageSourcePropType, TextStyle } from 'react-native';
import type { PersonLook } from '../person/PersonBlock';
import { WIDTH } from './templates';

/** The blocks are drawn on a poster of this many units. */
const UNIT = WIDTH / 301;

/**
 * The parameters are unknown because require gives no image type; the casts supply it.
 */
const icons = (name: unknown, phone: unknown) => ({
  name: name as ImageSourcePropType,
  phone: phone as ImageSourcePropType,
  size: 10 * UNIT,
});
/**
 * Shared by the standard and header looks; the white pair belongs to the band.
 */
const green = icons(require('../images/templateName.png'), require('../images/templatePhone.png'));
const white = icons(require('../images/varticalName.png'), require('../images/verticalPhone.png'));
const bold = (color: string): TextStyle => ({
  fontSize: 10,
  lineHeight: 12,
  fontWeight: 'bold',
  color,
});
/**
 * Used by standard and band, so a change moves the photo on both. At a WIDTH of 335 a unit is
 * about 1.11 points and the photo about 57 wide.
 */
const photo = { left: 7.5 * UNIT, top: 15 * UNIT, size: 51 * UNIT };

/** On a narrow phone the longest line would run under the code. */
const letterSpacing = WIDTH < 350 ? -0.6 : 0;

/**
 * largeCode copies this look and adds 16 points to the code's size. Its inner spread of code is
 * needed, as the outer one is shallow and would lose the position, frame and caption. Changes here
 * therefore reach both looks.
 */
const standard: PersonLook = {
  height: 84 * UNIT,
  photo,
  code: {
    top: 12 * UNIT - 5,
    right: 6 * UNIT,
    size: 49 * UNIT,
    frame: 0.5,
    emptyFrame: 2,
    caption: { fontSize: 8, lineHeight: 10, color: '#666' },
  },
  lines: {
    left: 65 * UNIT,
    top: 15 * UNIT + 5,
    icons: green,
    gap: 5 * UNIT,
    text: bold('rgb(28,103,90)'),
    slogan: { fontSize: 9, lineHeight: 12, letterSpacing, color: 'rgb(102,102,102)' },
  },
};

/** How the adviser stands on the templates. */
export const personLooks = {
  standard,
  largeCode: { ...standard, code: { ...standard.code, size: standard.code.size + 16 } },
  band: {
    height: 84 * UNIT,
    photo,
    code: {
      top: 12 * UNIT,
      right: 6 * UNIT,
      size: 55 * UNIT,
      frame: 2,
      emptyFrame: 2,
      caption: { fontSize: 7, lineHeight: 10, color: '#fff' },
    },
    lines: {
      left: 65 * UNIT,
      top: 15 * UNIT + 15,
      icons: white,
      gap: 5 * UNIT,
      text: bold('#fff'),
    },
  },
  header: {
    height: 84 * UNIT,
    photo: { left: 0.076 * WIDTH, top: 0.06 * WIDTH, size: (59 / 375) * WIDTH },
    code: {
      top: 0.06 * WIDTH,
      right: 0.06 * WIDTH,
      size: 0.156 * WIDTH,
      frame: 0,
      emptyFrame: 0,
      // One line, which begins far to the left of the code.
      caption: {
        width: 140,
        marginTop: 5,
        marginLeft: 0.156 * WIDTH - 130,
        fontSize: 10,
        lineHeight: 12,
        textAlign: 'right',
        color: '#fff',
      },
    },
    lines: {
      left: 0.26 * WIDTH,
      top: 0.06 * WIDTH,
      icons: green,
      gap: 5 * UNIT,
      text: bold('rgb(51,51,51)'),
      slogan: { fontSize: 7, lineHeight: 10, fontWeight: 'bold', color: 'rgb(51,51,51)' },
    },
  },
} satisfies Record<string, PersonLook>;
