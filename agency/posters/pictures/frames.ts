/*
 * Builds tall SVG posters of 1080 by 1920 units, painted at the top and bottom only. A table pairs
 * texts with a light, foot colours and a function that paints the land, and `frame` turns one
 * entry into one SVG string. It makes a scene from the light, hands that scene to the painters and
 * joins their strings from back to front. The scene gathers gradients, clips and filters while
 * those strings are made, so its `defs` must be read last.
 */
import { lanterns, oldTown, skyline } from './buildings';
import { mosque } from './landmarks';
import { lights, mix } from './colours';
import { FOLIAGE, aurora, dune, firs, karst, leaves, palm, tree } from './nature';
import { Scene, at, clouds, fog, hills, mountains } from './scene';
import { balloon, caravan, gull, sailingBoat } from './things';

/** The video shows through between the head and the foot; the app writes on the foot. */
const HEAD = 440;
const FOOT = 1640;

interface Frame {
  /**
   * Goes into the markup as it stands, so it must hold no bare `&` or `<`. It is one unwrapped
   * line: a full-width character takes 92 + 3 units from x 52, so about ten fit into 1080.
   */
  title: string;
  line: string;
  light: keyof typeof lights;
  /** Of the foot: light enough for dark texts, and dark enough for white marks. */
  foot: [string, string];
  /** What stands on the lower edge of the head, 1800 wide and up to 500 high. */
  land: (s: Scene) => string;
}

/**
 * Straddles the ground line, from 60 above it to 10 below, so it hides the feet of what is painted
 * before it. Boats and palms therefore come after it.
 */
const sea = (s: Scene) =>
  `<rect y="-60" width="1800" height="70" fill="${s.fade(-60, 10, ...s.light.water)}"/>`;

/**
 * In `land`, y 0 is the lower edge of the head and up is negative. What is named first is painted
 * first and may be covered by what follows. Parts at positive y are cut off by the clip in
 * `frame`, so trunks and slopes can start there without a visible foot.
 */
const frames: Frame[] = [
  {
    title: '去海边，吹吹风',
    line: '带上喜欢的人，机票酒店我来订',
    light: 'tropic',
    foot: ['#8ad8cc', '#5cc0b8'],
    land: (s) =>
      `${hills(s, '700 -60, 900 -150, 1100 -190, 1300 -110, 1500 -62', '#4f8f6a', 0.35)}${sea(s)}${sailingBoat(s, 1080, -22, 0.9)}${palm(s, 1560, 30, 480, -0.16)}${palm(s, 1690, 40, 360, -0.1)}`,
  },
  {
    title: '新年新旅程',
    line: '把团圆的日子，过到远方去',
    light: 'gold',
    foot: ['#f8c878', '#f0a860'],
    land: (s) =>
      `${mountains(s, '600 -40, 900 -190, 1080 -120, 1300 -250, 1500 -140, 1820 -230', '#a8604a', { distance: 0.4 })}${oldTown(s, 560, 1840, -40, 120, '#a8483c', '#f6e0bc')}${lanterns(s, [900, -700], [1820, -640], 7, 1.7)}`,
  },
  {
    title: '山在等你',
    line: '雪山、湖水，和一列慢火车',
    light: 'day',
    foot: ['#a8d0ee', '#84b4dc'],
    land: (s) =>
      `${mountains(s, '500 -40, 700 -190, 820 -150, 1020 -330, 1160 -220, 1340 -430, 1480 -270, 1620 -340, 1820 -200', '#6f8aa4', { distance: 0.15, snow: 0.6 })}${firs(s, '-20 0, 500 -10, 1100 -16, 1820 -30', 110, '#2f5f54', 0.1)}`,
  },
  {
    title: '跟着花期去旅行',
    line: '花开的日子，别只在照片里看',
    light: 'dawn',
    foot: ['#fdeaec', '#f8d0d8'],
    land: (s) =>
      `${hills(s, '-20 -60, 400 -120, 900 -60, 1300 -150, 1820 -90', '#6f9a8c', 0.4)}${tree(s, 1200, 10, 380, FOLIAGE.cherry)}${tree(s, 1580, 20, 480, FOLIAGE.cherry)}${leaves(
        s,
        [
          [900, -20, 70],
          [1010, -10, 60],
          [1380, 0, 70],
        ],
        FOLIAGE.cherry,
      )}`,
  },
  {
    title: '今晚，住进夜色里',
    line: '落地就有人接，推窗就是灯火',
    light: 'blue',
    foot: ['#c8bcec', '#a89cd8'],
    land: (s) =>
      `${skyline(s, 600, 1820, 380, 0.35, '#6c7fa8')}${skyline(s, -20, 1820, 150, 0.05, '#4f628c')}`,
  },
  {
    title: '跟着阳光走',
    line: '沙漠很大，心事很小',
    light: 'gold',
    foot: ['#fff0d4', '#fbdcae'],
    land: (s) =>
      `${dune(s, '700 0, 960 -130, 1240 -300, 1460 -150, 1840 -40', 20, 0.2)}${dune(s, '-40 -10, 300 -60, 700 -90, 1100 -30, 1840 10', 20, 0.05)}${caravan(s, '560 -62, 700 -78, 840 -66', 0.8)}`,
  },
  {
    title: '慢慢走，慢慢看',
    line: '一条江，一叶舟，一个不赶路的早晨',
    light: 'mist',
    foot: ['#b8dccc', '#94c4b4'],
    land: (s) =>
      `${karst(s, 820, 220, 250, 0.6)}${karst(s, 1060, 230, 360, 0.45)}${karst(s, 1300, 200, 290, 0.5)}${karst(s, 1540, 270, 430, 0.25)}${karst(s, 1760, 220, 300, 0.35)}${fog(s, -20, 90)}`,
  },
  {
    title: '追一场极光',
    line: '多留几个晚上，好运气会来',
    light: 'night',
    foot: ['#b0c4f0', '#8ca8e0'],
    land: (s) =>
      `<g transform="translate(500 60) scale(1.3 1)">${aurora(s, ['#5ff0a8', '#9a7bf0'])}</g>${mountains(s, '-20 -40, 400 -90, 800 -60, 1100 -210, 1300 -120, 1560 -260, 1820 -110', '#5f7fb0', { distance: 0.1, snow: 0.6 })}`,
  },
  {
    title: '坐上热气球',
    line: '换个高度，看看这个世界',
    light: 'dawn',
    foot: ['#f8c8a4', '#eca888'],
    land: (s) =>
      `${mountains(s, '-20 -50, 400 -90, 800 -60, 1200 -130, 1500 -80, 1820 -120', '#c08a70', { distance: 0.35, rough: 0.05 })}${balloon(s, 1240, -230, 1.6, ['#e8503c', '#ffd98a'])}${balloon(s, 1560, -360, 1.2, ['#2f8f98', '#f4efe2'])}${balloon(s, 980, -150, 0.7, ['#f2a93c', '#fff3dc'])}`,
  },
  {
    title: '老城的好时光',
    line: '海峡的风，和一杯刚泡好的红茶',
    light: 'dusk',
    foot: ['#f4b8a4', '#e09c98'],
    // The mosque's foot is at -50 and the sea begins at -60, so the water covers its lowest 10
    // units. Painted the other way round, the building would stand on top of the water.
    land: (s) =>
      `${at(1340, -50, 0.95, mosque(s))}${sea(s)}${gull(s, 900, -330, 0.9, -8)}${gull(s, 1720, -420, 0.7, 8)}`,
  },
];

/**
 * Single quotes inside, because the value is set into an attribute that is itself in double
 * quotes.
 */
const SERIF = "'Noto Serif CJK SC', serif";

function frame({ title, line, light, foot, land }: Frame, index: number) {
  const s = new Scene(lights[light], `frame-${index}`);
  const { sky, sun, isNight } = s.light;
  // The scale of .6 turns the 1800 units of the land into the page's 1080, and the shift puts its
  // y 0 at the head's lower edge. The glow takes size and colour from the light's sun but not its
  // place: its centre is at page y 440 - 220 * .6 = 308, or 80 at night.
  const view = `<g transform="translate(0 ${HEAD}) scale(.6)"><circle cx="1400" cy="${isNight ? -600 : -220}" r="${sun.size * 9}" fill="${s.glow(sun.colour, 0.7)}"/><g transform="scale(1.8 1)">${clouds(s, 'some', -740, -60)}</g>${land(s)}</g>`;
  // Darkens the top of the sky behind the white texts. For `dawn`, 45% of the way from #5d8fb8 to
  // #5b6b8c gives #5c7fa4.
  const veil = mix(lights[light].sky[0], s.light.shade, 0.45);
  // Without this clip the glow and the land would spill into the open middle.
  const head = s.define((id) => `<clipPath ${id}><path d="M0 0h1080v${HEAD}H0z"/></clipPath>`);
  const low = `M0 ${FOOT}H1080V1920H0z`;
  const content = `<g clip-path="${head}"><path d="M0 0h1080v${HEAD}H0z" fill="${s.fade(0, HEAD, ...sky)}"/>${view}<path d="M0 0h1080v330H0z" fill="${s.fade(0, 330, `${veil}/.6`, `${veil}/0`)}"/></g>
    <g fill="#fff" filter="${s.filter(`<feDropShadow dx="0" dy="3" stdDeviation="9" flood-color="${s.light.shade}" flood-opacity=".6"/>`)}"><text x="56" y="84" font-size="30" font-weight="700" letter-spacing="2">Velunor®国际机票网</text><text x="52" y="212" font-size="92" font-weight="700" font-family="${SERIF}" style="font-feature-settings:'halt'" letter-spacing="3">${title}</text><text x="56" y="280" font-size="36" letter-spacing="2">${line}</text></g>
    <path d="${low}" fill="${s.fade(FOOT, 1920, ...foot)}"/><path d="M0 1846q160-40 330-10t360-14 390 4v94H0z" fill="#fff" opacity=".22"/>
    <text x="848" y="1894" font-size="30" fill="#333" text-anchor="middle" letter-spacing="2">扫码找我聊聊</text><text x="56" y="1894" font-size="28" fill="#333" letter-spacing="1" opacity=".75">您的专属旅行顾问</text>`;
  // The `defs` stand first in the markup but are read here, once every painter has run. Read
  // earlier, they would lack what later calls add, and fills would point at nothing.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="540" height="960" viewBox="0 0 1080 1920" font-family="'Noto Sans CJK SC', sans-serif">${s.defs}${content}</svg>`;
}

/** The frames of video posters, as SVG pictures. */
export const filmFrames = () => frames.map(frame);
