const channels = (colour: string) => {
  const short = colour.length === 4;
  return [0, 1, 2].map((at) =>
    short
      ? Number.parseInt(colour[at + 1]!.repeat(2), 16)
      : Number.parseInt(colour.slice(at * 2 + 1, at * 2 + 3), 16),
  );
};

const hex = (values: number[]) =>
  `#${values.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

/** The colour that lies at `share` of the way from one to another. */
export function mix(from: string, to: string, share: number) {
  const end = channels(to);
  return hex(channels(from).map((value, at) => value + (end[at]! - value) * share));
}

/** A thing of one colour in a light of another. */
export function lit(colour: string, light: string) {
  const lamp = channels(light);
  return hex(channels(colour).map((value, at) => (value * lamp[at]!) / 255));
}

export interface Light {
  /** From the zenith to the horizon. */
  sky: [string, ...string[]];
  /** What far things fade into. */
  haze: string;
  /** The colour of the light that falls on things. */
  lamp: string;
  /** What lies in the shade. */
  shade: string;
  cloud: string;
  /** Far and near. */
  water: [string, string];
  sun: { x: number; y: number; size: number; colour: string };
  isNight?: boolean;
  /** So pale that white texts are lost on it. */
  isPale?: boolean;
}

const sun = (x: number, y: number, size: number, colour: string) => ({ x, y, size, colour });

/** The hours in which the pictures are drawn. */
export const lights = {
  dawn: {
    sky: ['#5d8fb8', '#a5c3d2', '#f3dcc6', '#fbd0ab'],
    haze: '#f2d9c6',
    lamp: '#fff1e2',
    shade: '#5b6b8c',
    cloud: '#fff3e6',
    water: ['#f0d3bd', '#5c8ba6'],
    sun: sun(700, -130, 38, '#fff6dc'),
  },
  mist: {
    sky: ['#a9c4c6', '#cfdedb', '#eef1e8', '#f6f1e2'],
    haze: '#e9efe8',
    lamp: '#f2f8f4',
    shade: '#52707a',
    cloud: '#ffffff',
    water: ['#dfe9e4', '#7fa6a6'],
    sun: sun(680, -330, 40, '#fffdf0'),
    isPale: true,
  },
  day: {
    sky: ['#2f7fc0', '#6cb0dd', '#b9def0', '#eaf6f4'],
    haze: '#cfe6ef',
    lamp: '#ffffff',
    shade: '#41618c',
    cloud: '#ffffff',
    water: ['#8fd6dc', '#1f7fa6'],
    sun: sun(180, -1240, 46, '#ffffff'),
  },
  tropic: {
    sky: ['#1f86c9', '#58b4e3', '#aee0ee', '#f3f8ec'],
    haze: '#d5eeee',
    lamp: '#fffdf6',
    shade: '#2f6a86',
    cloud: '#ffffff',
    water: ['#37b9c4', '#3fd0c4'],
    sun: sun(800, -1240, 46, '#ffffff'),
  },
  autumn: {
    sky: ['#5f9cc4', '#a3cbdc', '#e6e8da', '#fae6c4'],
    haze: '#f0e2c8',
    lamp: '#fff5e4',
    shade: '#6a5a6e',
    cloud: '#fffaf0',
    water: ['#e5dcc4', '#5f8f9c'],
    sun: sun(230, -420, 34, '#fffbe8'),
  },
  gold: {
    sky: ['#5b7fae', '#c9a9a8', '#f7bd85', '#ffd98f'],
    haze: '#fbc893',
    lamp: '#ffe2bd',
    shade: '#6b4a63',
    cloud: '#ffe3c0',
    water: ['#fdca88', '#6f7f9c'],
    sun: sun(640, -110, 46, '#fff3c8'),
  },
  dusk: {
    sky: ['#2c3d73', '#6d5b97', '#d97f8f', '#ffb27a'],
    haze: '#dc8f90',
    lamp: '#e9b7b5',
    shade: '#33305f',
    cloud: '#ffb7a0',
    water: ['#f7a783', '#3b4277'],
    sun: sun(360, -64, 44, '#ffe7b4'),
  },
  blue: {
    sky: ['#131f4a', '#28407c', '#5a6fa8', '#e2a58f'],
    haze: '#7d7fae',
    lamp: '#8f9cc8',
    shade: '#101a3c',
    cloud: '#8d92c0',
    water: ['#8a84a8', '#142450'],
    sun: sun(880, -430, 20, '#fdf3d6'),
    isNight: true,
  },
  night: {
    sky: ['#0a1436', '#14265a', '#27467c', '#4d7398'],
    haze: '#34568a',
    lamp: '#6a80b4',
    shade: '#081029',
    cloud: '#4a6596',
    water: ['#34568a', '#0b1738'],
    sun: sun(130, -450, 24, '#fdf6dd'),
    isNight: true,
  },
} as const satisfies Record<string, Light>;
