import { PosterCategory, type UserPoster } from '../records';

/** Where the adviser stands on a poster: measures of its picture, which is `width` wide. */
export interface AdviserBand {
  top: number;
  height: number;
  photo: { left: number; top: number; size: number };
  /** The name; the phone follows below it. */
  texts: { left: number; top: number; between: number };
  code: { right: number; size: number; photo: number };
}

export interface PosterLayout {
  width: number;
  height: number;
  /** Posters that advisers have made carry everything in their picture. */
  band?: AdviserBand;
}

const standard: PosterLayout = {
  width: 569,
  height: 1000,
  band: {
    top: 826,
    height: 125,
    photo: { left: 32, top: 15, size: 96 },
    texts: { left: 170, top: 63, between: 13 },
    code: { right: 57, size: 128, photo: 26 },
  },
};

const tall: PosterLayout = {
  width: 1080,
  height: 2245,
  band: {
    top: 1899.8,
    height: 250,
    photo: { left: 64, top: 30, size: 182.4 },
    texts: { left: 306, top: 126, between: 26 },
    code: { right: 114, size: 256, photo: 26 },
  },
};

const own: PosterLayout = { width: 1, height: 1.695578231292517 };

/** Morning posters have been taller since this one. */
const LAST_SHORT_MORNING = 8197;

export function layoutOf({ PosterCategoryID, ID }: UserPoster): PosterLayout {
  if (PosterCategoryID === PosterCategory.own) return own;
  const isTall = PosterCategoryID === PosterCategory.morning && ID > LAST_SHORT_MORNING;
  return isTall ? tall : standard;
}
