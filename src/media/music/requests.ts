/*
 * Declares the typed calls for finding songs and for reading and saving downloads; `songs.ts`
 * turns its pages, counted from 1, into the 0-based `PageNo`.
 */
import { serviceCall } from '@/net/facade';
import type { MusicDownloadRecord, MusicTrack } from './records';

/** Pages count from 0; `Labels` are genres. */
export const musicGets = serviceCall<
  { TotalResults?: number; Musics?: MusicTrack[] },
  { PageSize: number; PageNo: number; Keywords: string; Labels?: number[] }
>('MusicXSer.MusicGets');

/** Pages count from 0. */
export const musicDownloadRecordGets = serviceCall<
  { TotalResults?: number; MusicDownloadRecords?: MusicDownloadRecord[] },
  { PageSize: number; PageNo: number; UserCode?: string }
>('MusicXSer.MusicDownloadRecordGets');

/**
 * `Required` makes `LabelName` and `MusicUrl` mandatory here, although records that are read may
 * lack them.
 */
export const musicDownloadRecordSave = serviceCall<
  object,
  Required<Pick<MusicDownloadRecord, 'MusicID' | 'MusicName' | 'LabelName' | 'MusicUrl'>> & {
    UserCode?: string;
  }
>('MusicXSer.MusicDownloadRecordSave');
