import { happened, isoTime, moment } from '../dates';
import { dailyPosters } from '../posters/catalogue';

interface Poster {
  ID: number;
  Title: string;
  Summary: string;
  Remark: string;
  /** On the host of poster pictures. */
  ImagePath: string;
  /** While it is valid; an adviser's own one always is. */
  StartDate: string | null;
  EndDate: string | null;
  CreateDate: string;
  PosterCategoryID: number;
  /** Whose own poster it is. The back office's are there for everybody. */
  UserCode?: string;
}

/** The app gives posters of this category the long form from a number on. */
const MORNING = 2;
const FIRST_TALL = 8198;

/** A shorter series begins again. */
const SHORTEST = 9;

/** Each poster holds for three days. Two of a series run today, the third one is still to come. */
const startOf = (index: number) => [0, -1, 1][index] ?? 5 - 3 * index;

function series(category: number, isTall: boolean): Poster[] {
  const drawn = dailyPosters.filter(
    ({ tall = false, ...one }) => one.category === category && tall === isTall,
  );
  const length = isTall ? drawn.length : Math.max(drawn.length, SHORTEST);
  const last = category === MORNING ? FIRST_TALL - 1 : category * 1000;
  return Array.from({ length }, (_, index) => {
    const { file, title, summary, remark } = drawn[index % drawn.length]!;
    const start = startOf(index);
    return {
      ID: isTall ? FIRST_TALL + index : last - index,
      Title: title,
      Summary: summary,
      Remark: remark,
      ImagePath: `daily/${file}.jpg`,
      StartDate: moment(start, '00:00'),
      EndDate: moment(start + 2, '23:59'),
      CreateDate: happened(start - 1, '18:00'),
      PosterCategoryID: category,
    };
  });
}

/** What the back office publishes, the latest first. */
export const publishedPosters = () =>
  [...new Set(dailyPosters.map(({ category }) => category))]
    .flatMap((category) => [...series(category, false), ...series(category, true)])
    .toSorted((one, other) => other.StartDate!.localeCompare(one.StartDate!));

export const isOver = ({ EndDate }: Poster) => EndDate !== null && EndDate <= isoTime();

/** What advisers have made themselves, the newest first: 苏晓雯 twelve, in the app's editor. */
export const ownPosters = () =>
  Array.from({ length: 12 }, (_, index): Poster => {
    const CreateDate = moment(-4 * index - 1, `${9 + (index % 9)}:25`.padStart(5, '0'));
    return {
      ID: 9000 - index,
      // The app names them so.
      Title: CreateDate,
      Summary: '',
      Remark: '',
      ImagePath: `own/${index + 1}.jpg`,
      StartDate: null,
      EndDate: null,
      CreateDate,
      PosterCategoryID: 5,
      UserCode: '200001',
    };
  });

/** What has become of a poster with an adviser: false once it was made for him, 1 once he shared it. */
interface MadePoster {
  IsShare: false | 1;
  UserPosterCreateDate: string;
}

export const madeKey = (UserCode: string, PosterID: number) => `${UserCode}/${PosterID}`;

/** 苏晓雯 has made two of three in time, and shared every third. */
export const madePosters = () =>
  new Map<string, MadePoster>(
    publishedPosters()
      .filter(isOver)
      .flatMap(({ ID, StartDate }, index) => {
        const made = { IsShare: index % 3 ? false : 1, UserPosterCreateDate: StartDate! } as const;
        return index % 3 === 2 ? [] : [[madeKey('200001', ID), made]];
      }),
  );
