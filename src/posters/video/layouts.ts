import type { ImageSourcePropType, TextStyle, ViewStyle } from 'react-native';
import { WIDTH } from '../editor/templates';
import type { PersonLook } from '../person/PersonBlock';

export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** The frames are drawn 1080 wide and 1920 high. */
const px = (length: number) => (length / 1080) * WIDTH;
export const HEIGHT = px(1920);
const box = (left: number, top: number, width: number, height: number): Box => ({
  left: px(left),
  top: px(top),
  width: px(width),
  height: px(height),
});

/** What an adviser can write on his poster, by the names of the store. */
export type CaptionName = 'Template1BigTitleText' | 'Template4TopTitleText' | 'tp1CityText';

export interface Caption {
  name: CaptionName;
  place: ViewStyle;
  text: TextStyle;
  lines: number;
  /** An emptied text takes its place with it, unless this is set. */
  isKept?: boolean;
  /** Where the colour is kept, and what it becomes when none was chosen; else it stays. */
  color?: 'selectTitleColor' | 'selectSubtitleColor';
  usualColor?: string;
  /** Behind the text, by the number of the frame. */
  ground?: Record<number, string>;
  /** The frame that does without. */
  notOn?: number;
  /** Of the page where it is written. */
  title?: string;
  hint: string;
  /** The rest of a longer text is dropped. */
  most?: number;
}

interface Person {
  look: PersonLook;
  /** From the poster's upper edge. */
  top: number;
  codeCaption?: string;
  slogans?: readonly string[];
}

/** How a video poster is put together. */
export interface VideoLayout {
  frame: (selectIndex: number) => ImageSourcePropType;
  /** Where the film shows in the saved poster: the frame is cut out there. */
  film: Box;
  /** What a touch chooses the film with, and in it the places of its preview and of the invitation. */
  area: Box;
  preview?: Box;
  invitation?: Box;
  person: (selectIndex: number) => Person;
  captions?: readonly Caption[];
  /** Under the texts. */
  marks?: readonly (Box & { source: ImageSourcePropType })[];
  footer?: { text: string; color: (selectIndex: number) => string };
}

const pictures = (...all: unknown[]) => all as ImageSourcePropType[];
const frames = pictures(
  require('../images/NewYearBg1.png'),
  require('../images/NewYearBg2.png'),
  require('../images/NewYearBg3.png'),
  require('../images/NewYearBg4.png'),
  require('../images/NewYearBg5.png'),
  require('../images/NewYearBg6.png'),
  require('../images/NewYearBg7.png'),
  require('../images/NewYearBg8.png'),
  require('../images/NewYearBg9.png'),
  require('../images/NewYearBg10.png'),
);
const [black, white] = [
  pictures(require('../images/NameBlack.png'), require('../images/phoneBlack.png')),
  pictures(require('../images/varticalName.png'), require('../images/verticalPhone.png')),
].map(([name, phone]) => ({ name: name!, phone: phone! })) as [Icons, Icons];
type Icons = { name: ImageSourcePropType; phone: ImageSourcePropType };

/** A person block is drawn on a poster of this many units. */
const UNIT = WIDTH / 301;
const bold = (fontSize: number, color?: string): TextStyle => ({
  fontSize,
  lineHeight: Math.round(fontSize * 1.2),
  fontWeight: 'bold',
  color,
});
const iconsOf = (selectIndex: number) => ({
  ...([3, 5].includes(selectIndex) ? black : white),
  size: 10 * UNIT,
});

const newYearPerson = (selectIndex: number): Person => ({
  top: px(1620) - 15,
  look: {
    height: 84 * UNIT,
    photo: { left: WIDTH / 24, top: 15, size: 51 * UNIT },
    code: { top: 0, right: 0.09 * WIDTH, size: WIDTH / 4, frame: 2, emptyFrame: 2, caption: {} },
    lines: {
      left: 65 * UNIT,
      top: WIDTH / 12 + 13,
      icons: iconsOf(selectIndex),
      gap: 5 * UNIT,
      text: bold(10, '#333'),
    },
  },
});

/** The composer's own layout: the one that advisers see. */
const newYear: VideoLayout = {
  frame: (selectIndex) => frames[selectIndex]!,
  film: box(0, 440, 1080, 1200),
  area: box(0, 360, 1080, 1200),
  preview: { left: 10, top: 30, width: WIDTH - 20, height: WIDTH - 60 },
  invitation: { left: 10, top: 30, width: WIDTH - 20, height: px(1200) - 60 },
  person: newYearPerson,
};

export const videoLayouts = { newYear };
export type LayoutName = keyof typeof videoLayouts;
