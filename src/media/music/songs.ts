import { countedPage } from '@/components/load/PagedList';
import { answerOf } from '@/net/answers';
import { joinAddress } from '@/net/address';
import { settings } from '@/settings';
import type { MusicDownloadRecord, MusicTrack } from './records';
import { musicDownloadRecordGets, musicGets } from './requests';

/** A track, or the record of a download, as the lists show and play it. What is unknown is empty. */
export interface Song {
  /** Of the track: who downloaded it twice has two songs with the same one. */
  ID: number;
  MusicName: string;
  UserName: string;
  Intro: string;
  /** Its genre. */
  LabelName: string;
  /** Its file, on the host of music; some tracks have none. */
  MusicUrl: string;
}

export const songAddress = ({ MusicUrl }: Song) => joinAddress(settings.musicUrl, MusicUrl);

const songOf = (ID: number, from: MusicTrack | MusicDownloadRecord): Omit<Song, 'MusicUrl'> => ({
  ID,
  MusicName: from.MusicName ?? '',
  UserName: from.UserName ?? '',
  Intro: from.Intro ?? '',
  LabelName: from.Labels?.[0]?.Name ?? '',
});

const songOfTrack = (track: MusicTrack): Song => ({
  ...songOf(track.ID, track),
  MusicUrl: track.MusicDetails?.[0]?.Url ?? '',
});

const songOfRecord = (record: MusicDownloadRecord): Song => ({
  ...songOf(record.MusicID, record),
  LabelName: record.Labels?.[0]?.Name ?? record.LabelName ?? '',
  MusicUrl: record.MusicUrl ?? '',
});

export const PAGE_SIZE = 30;

/** A page of the library, counted from 1. */
export async function fetchSongs(
  page: number,
  signal: AbortSignal,
  Keywords: string,
  Labels?: number[],
) {
  const question = { PageSize: PAGE_SIZE, PageNo: page - 1, Keywords, Labels };
  const { Musics, TotalResults } = await answerOf(() => musicGets(question, signal));
  return countedPage(Musics?.map(songOfTrack), TotalResults, page, PAGE_SIZE);
}

/** A page of what an adviser has downloaded, counted from 1. */
export async function fetchDownloads(page: number, UserCode?: string, signal?: AbortSignal) {
  const question = { PageSize: PAGE_SIZE, PageNo: page - 1, UserCode };
  const { MusicDownloadRecords, TotalResults } = await answerOf((own) =>
    musicDownloadRecordGets(question, signal ?? own),
  );
  return countedPage(MusicDownloadRecords?.map(songOfRecord), TotalResults, page, PAGE_SIZE);
}
