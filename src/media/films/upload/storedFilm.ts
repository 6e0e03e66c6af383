import dayjs, { type Dayjs } from 'dayjs';
import { filmClasses, type VideoDetail } from '../records';
import { audienceOf } from './audience';

/** What the form says at first of a film that was published before. */
export function storedFields(film: VideoDetail) {
  const { ClassID = 1, PlayStartDate, PlayEndDate } = film;
  const hasPeriod = !!PlayStartDate || !!PlayEndDate;
  return {
    videoTitle: film.Title ?? '',
    videoDescribe: film.Intro ?? '',
    category: { value: ClassID, label: film.ClassName ?? filmClasses[ClassID - 1] ?? '' },
    canDown: film.IsAllowDownload ?? true,
    audience: audienceOf(film.IsPublic, film.VideoAccessAuthoritys),
    labelIDs: film.VideoLabels?.map(({ LabelID }) => LabelID) ?? [],
    selectTicketOrder: film.VideoRelateds ?? [],
    allTimePlayer: !hasPeriod,
    ...(hasPeriod && {
      startDate: PlayStartDate ? dayjs(PlayStartDate) : undefined,
      endDate: PlayEndDate ? dayjs(PlayEndDate) : undefined,
    }),
  };
}

/** A period's limit in the server's form; one that was not changed stays as it came. */
export const limitText = (date?: Dayjs, stored?: string | null) =>
  stored && date?.isSame(stored) ? stored : (date?.format('YYYY-MM-DD HH:mm') ?? null);
