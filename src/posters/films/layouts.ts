import type { ImageSourcePropType, TextStyle, ViewStyle } from 'react-native';
import { personLooks } from '../editor/personLooks';
import { usualSlogans, WIDTH } from '../editor/templates';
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
type CaptionName = 'Template1BigTitleText' | 'Template4TopTitleText' | 'tp1CityText';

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
interface FilmLayout {
  frame: (selectIndex: number) => ImageSourcePropType;
  /** Where the film shows in the saved poster: the frame is cut out there. */
  film: Box;
  /**
   * What a touch chooses the film with, and in it the places of its preview and of the invitation: all
   * of them the film's own place, unless they are set.
   */
  area?: Box;
  preview?: Box;
  invitation?: Box;
  emptyFilm?: ImageSourcePropType;
  person: (selectIndex: number) => Person;
  captions?: readonly Caption[];
  /** Under the texts. */
  marks?: readonly (Box & { source: ImageSourcePropType })[];
  footer?: string;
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
const newYear: FilmLayout = {
  frame: (selectIndex) => frames[selectIndex]!,
  film: box(0, 440, 1080, 1200),
  area: box(0, 360, 1080, 1200),
  preview: { left: 10, top: 30, width: WIDTH - 20, height: WIDTH - 60 },
  invitation: { left: 10, top: 30, width: WIDTH - 20, height: px(1200) - 60 },
  person: newYearPerson,
};

const older = (selectIndex: number): Person => {
  const color = { 3: '#000000', 5: '#545353', 6: '#545353' }[selectIndex] ?? '#ffffff';
  const { band } = personLooks;
  return {
    top: px(1620),
    look: {
      ...band,
      code: { ...band.code, caption: { ...band.code.caption, color } },
      lines: {
        ...band.lines,
        top: 15 * UNIT + 5,
        icons: iconsOf(selectIndex),
        text: bold(10, color),
        slogan: { fontSize: 8, lineHeight: 10, color },
      },
    },
    codeCaption: '扫码看特价行程',
    slogans: Object.values(usualSlogans),
  };
};

const horizontalPerson = (selectIndex: number): Person => {
  const isDark = [1, 4].includes(selectIndex);
  return {
    top: 0,
    look: {
      height: HEIGHT,
      photo: { left: px(40), top: px(68), size: px(200) },
      code: {
        top: px(1480),
        right: px(40),
        size: px(224),
        frame: 2,
        emptyFrame: 2,
        caption: { fontSize: 10, lineHeight: 12, color: '#fff' },
      },
      lines: {
        left: px(280),
        top: px(90),
        icons: { ...(isDark ? white : black), size: px(50) },
        gap: 5,
        text: bold(18, isDark ? '#fff' : '#000'),
      },
    },
    codeCaption: '扫码看原文',
  };
};

const bigTitle = {
  name: 'Template1BigTitleText',
  color: 'selectTitleColor',
  hint: '这里录入标题',
  most: 100,
} as const;
const subtitle = {
  name: 'tp1CityText',
  color: 'selectSubtitleColor',
  hint: '请输入副标题',
  most: 200,
} as const;
const onBlack: ViewStyle = { borderRadius: 10, backgroundColor: '#000', opacity: 0.7 };
const oldFrame = (selectIndex: number) => frames[selectIndex === 0 ? 0 : 1]!;
const [fourthFrame, emptyFrame, topShade, bottomShade, logo] = pictures(
  require('../images/posterVideoTemplateFourEmpty.jpg'),
  require('../images/posterVideoEmptyBg.png'),
  require('../images/posterVideoShadowTop.png'),
  require('../images/posterVideoShadowBottom.png'),
  require('@/images/logo.png'),
) as [ImageSourcePropType, ...ImageSourcePropType[]];

const fourth: FilmLayout = {
  frame: () => fourthFrame,
  film: box(40, 680, 1000, 560),
  person: older,
  captions: [
    {
      name: 'Template4TopTitleText',
      place: box(700, 50, 340, 100),
      text: bold(20, 'rgb(244,72,72)'),
      lines: 2,
      isKept: true,
      title: '编辑',
      hint: '输入小标题',
      most: 100,
    },
    { ...bigTitle, place: box(40, 356, 1000, 220), text: bold(24), lines: 3, title: '编辑' },
    {
      ...subtitle,
      place: box(320, 1300, 720, 300),
      text: { ...bold(16), textAlign: 'right' },
      lines: 3,
      title: '编辑',
    },
  ],
};

const country: FilmLayout = {
  frame: oldFrame,
  film: box(0, 408, 1080, 608),
  person: older,
};

const horizontal: FilmLayout = {
  frame: oldFrame,
  film: box(40, 316, 1000, 630),
  person: horizontalPerson,
  captions: [
    {
      ...bigTitle,
      place: box(40, 944, 1000, 440),
      text: { ...bold(24), textAlign: 'center' },
      lines: 3,
      ground: { 1: '#ffde00', 4: '#FFE6B7' },
    },
    {
      ...subtitle,
      place: box(40, 1470, 720, 300),
      text: { ...bold(16), textAlign: 'center' },
      lines: 4,
      notOn: 4,
    },
  ],
  footer: '本文内容供您参考,详情请咨询Velunor®旅行顾问',
};

const short: FilmLayout = {
  frame: () => emptyFrame!,
  film: box(0, 0, 1080, 1920),
  emptyFilm: emptyFrame,
  person: older,
  marks: [
    { source: topShade!, ...box(0, 0, 1080, 242) },
    { source: bottomShade!, ...box(0, 1614, 1080, 306) },
    { source: logo!, ...box(24, 32, 290, 86) },
  ],
  captions: [
    {
      ...subtitle,
      place: { ...onBlack, left: px(24), top: px(1474), height: px(120) },
      text: { ...bold(18), textAlign: 'center' },
      lines: 1,
      usualColor: '#BFF232',
      hint: '请录入副标题',
      most: undefined,
    },
    {
      ...bigTitle,
      place: { ...onBlack, left: px(24), top: px(1264) },
      text: bold(35),
      lines: 1,
      usualColor: '#EC2914',
      hint: '请录入标题',
      most: undefined,
    },
  ],
};

export const filmLayouts = { newYear, fourth, country, horizontal, short };
export type LayoutName = keyof typeof filmLayouts;
