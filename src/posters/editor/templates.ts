import type { ImageSourcePropType } from 'react-native';
import { FLEXBOX } from '@/components/theme';

/** A poster's width: it stands 20 points from both sides of the window. */
export const WIDTH = FLEXBOX.width - 40;

/** How the parts of a poster lie to each other. */
export type Layout = 'open' | 'band' | 'badge' | 'header' | 'head';

export interface Template {
  layout: Layout;
  /** Of the background, until a picture brings its own proportions. */
  height: number;
  /** The picture over the top, as wide as the poster; a badge has a place of its own. */
  head?: { source: ImageSourcePropType; top: number; height: number };
  /** Free room above the background. */
  above?: number;
  /** Added to the background's height in any case. */
  extra?: number;
  /** What the adviser can write on the background. */
  texts?: 'title' | 'columns' | 'offer';
  slogans?: Slogans;
  hasLargeCode?: boolean;
}

interface Slogans {
  personalLabel1: string;
  personalLabel2: string;
}

export const usualSlogans: Slogans = {
  personalLabel1: '本文内容供您参考，详情请咨询Velunor®旅行顾问',
  personalLabel2: '本旅行方案由Velunor®国际机票网整理出品',
};
const flights: Slogans = {
  personalLabel1: '我将为您提供专业的国际机票预订服务',
  personalLabel2: '预留机位 优选座位 全程1对1贴心跟进',
};
const allDay: Slogans = {
  personalLabel1: '我将为您提供24小时专业机票酒店预订服务',
  personalLabel2: '航班查询、优选座位、全程1对1贴心跟进！',
};
const partner: Slogans = {
  personalLabel1: 'Velunor®Trivo · 20年服务经验 稳健可靠',
  personalLabel2: '航班查询、优选座位、全程1对1贴心跟进！',
};

const picture = (source: unknown) => source as ImageSourcePropType;
const headOf = (source: unknown, top: number, height: number) => ({
  source: picture(source),
  top,
  height,
});

const open: Template = {
  layout: 'open',
  height: (407 / 301) * WIDTH,
  head: headOf(require('../images/templateHead.png'), 0, (66 / 301) * WIDTH),
  slogans: usualSlogans,
};
const badge = (source: unknown): Template => ({
  layout: 'badge',
  height: (16 / 9) * WIDTH,
  head: headOf(source, (7 / 135) * WIDTH, (19 / 162) * WIDTH),
  slogans: usualSlogans,
});
const head = { layout: 'head', height: 1.5 * WIDTH, above: 68, slogans: usualSlogans } as const;
const narrowHead: Template = {
  ...head,
  head: headOf(require('../images/poster8Head.png'), 0, WIDTH / 6),
  above: WIDTH / 6 - 6,
};
const highHead = headOf(require('../images/poster13Head.png'), 0, WIDTH / 4);

/** The templates of the picture posters, by their numbers. */
export const templates: readonly Template[] = [
  { ...open, texts: 'title' },
  { ...open, texts: 'columns' },
  { ...open, texts: 'offer' },
  { layout: 'band', height: (16 / 9) * WIDTH },
  badge(require('../images/poster5sHead.png')),
  badge(require('../images/poster6sHead.png')),
  {
    layout: 'header',
    height: (16 / 9) * WIDTH,
    head: headOf(require('../images/poster7HeaderEmpty.png'), 0, 0.488 * WIDTH),
    slogans: flights,
  },
  { ...narrowHead, height: (158 / 93) * WIDTH },
  { ...narrowHead, height: (1307 / 790) * WIDTH },
  narrowHead,
  { ...narrowHead, head: headOf(require('../images/poster10Head.png'), 7, WIDTH / 6) },
  open,
  { ...head, head: highHead, above: 0 },
  // Under the shallow end of its wave.
  { ...head, head: highHead, above: 0.16 * WIDTH },
  {
    ...head,
    head: headOf(require('../images/poster14Head.png'), 10, WIDTH / 5),
    slogans: allDay,
  },
  { ...head, head: headOf(require('../images/poster16Head.png'), 12, WIDTH / 4.4) },
  {
    ...head,
    above: Math.max(0, 68 - WIDTH / 4),
    extra: WIDTH / 4,
    slogans: partner,
    hasLargeCode: true,
  },
  {
    ...head,
    head: headOf(require('../images/poster18Head.png'), 12, WIDTH / 5.6),
    slogans: allDay,
    hasLargeCode: true,
  },
];

/** Pictures from the phone tell their size; most templates then take their proportions. */
export function backgroundHeight(template: Template, size?: { width?: number; height?: number }) {
  const { layout, height, extra = 0 } = template;
  const isOwn = layout !== 'open' && size?.width && size.height;
  return (isOwn ? WIDTH * (size.height! / size.width!) : height) + extra;
}
