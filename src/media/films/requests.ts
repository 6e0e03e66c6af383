/*
 * Declares the calls that the film pages make, each typed by its reply and then its request, and
 * bound to the name of a service method. `serviceCall` does the sending for all but
 * `signatureGet`, which fetches from an address of its own and checks the reply itself. Most reply
 * fields are optional, so callers have to cope with a list or an `ID` that is absent.
 */
import { joinAddress } from '@/net/address';
import { serviceCall } from '@/net/facade';
import { request } from '@/net/http';
import { parseJson } from '@/net/json';
import { settings } from '@/settings';
import type {
  TicketFile,
  VideoComment,
  VideoDetail,
  FilmFolder,
  VideoListItem,
  VideoPlayRecord,
  VideoSaveRequest,
} from './records';

/**
 * Null and an absent field both occur for a condition that is not set: the library sends null from
 * a filter that counts and leaves the dates, label and class out otherwise.
 */
export interface FilmQuery {
  Title?: string | null;
  /** From 1. */
  PageCount: number;
  PageSize: number;
  IsPublish?: boolean | null;
  LoginUserCode?: string;
  LoginPersonCode?: string;
  IsLoginUserFavorite?: boolean;
  /** true: one's own, false: those of others, null: all. */
  IsOwnVideo?: boolean | null;
  /**
   * A bare day or a day with a time. The filter ends a period with 23:59:59, as in
   * 2019-05-22T23:59:59, so that the last day is included.
   */
  StartDate?: string | null;
  EndDate?: string | null;
  /**
   * The library's filter sends the `ID` as text, for example '47'.
   */
  LabelID?: number | string | null;
  /**
   * Numbered from 1, as `filmClasses` is, so the class at place 2 of that array is 3.
   */
  ClassID?: number | null;
  FolderID?: number | null;
}

export const videoByCondition = serviceCall<
  { RowCount?: number; VideoList?: VideoListItem[] },
  FilmQuery
>('Channel.VideoByCondition');

export const videoByIDGet = serviceCall<{ VideoDetail?: VideoDetail }, { ID: number | string }>(
  'Channel.VideoByIDGet',
);

interface Viewer {
  VideoID: number;
  UserCode?: string;
  PersonCode?: string;
}

export const videoPlayAdd = serviceCall<object, Viewer>('Channel.VideoPlayAdd');

/**
 * The literal type fixes the page at 100 and there is no field for a further page. The comments
 * below are asked for in the same way.
 */
export const videoPlayByVideoID = serviceCall<
  { VideoPlays?: VideoPlayRecord[] },
  { VideoID: number; PageSize: 100 }
>('Channel.VideoPlayByVideoID');

export const videoCommentByVideoID = serviceCall<
  { VideoComments?: VideoComment[] },
  { VideoID: number; PageSize: 100 }
>('Channel.VideoCommentByVideoID');

interface Vote {
  VideoID: number;
  VoterUserCode?: string;
  VoteTypeID: 1;
}

export const checkVideoVote = serviceCall<{ Flag?: boolean }, Vote & { IP: string }>(
  'Channel.CheckVideoVote',
);

/**
 * The numbers themselves are sent as `Action`, so they must stay as they are. Without its explicit
 * 3, `remove` would become 2.
 */
export enum Change {
  add = 1,
  remove = 3,
}

export const videoVoteAdd = serviceCall<object, Vote & { Action: Change }>('Channel.VideoVoteAdd');

/** Answers the `ID` of a new favourite, which its removal names. */
export const videoFavouriteCD = serviceCall<
  { ID?: number },
  Viewer & { Action: Change; ID: number | null }
>('Channel.VideoFavouriteCD');

export const videoCommentAdd = serviceCall<{ ID?: number }, Viewer & { Content: string }>(
  'Channel.VideoCommentAdd',
);

export const videoDelete = serviceCall<object, { ID: number }>('Channel.VideoDelete');

/**
 * One call serves both new and existing films: `ID` in the request may be null.
 */
export const videoCU = serviceCall<object, VideoSaveRequest>('Channel.VideoCU');

/** The folders into which an adviser may put films. */
export const folderByUserCode = serviceCall<{ FolderList?: FilmFolder[] }, { UserCode?: string }>(
  'Channel.FolderByUserCode',
);

/** The folders whose films an adviser may watch. */
export const folderByLoginUserCode = serviceCall<
  { FolderList?: FilmFolder[] },
  { LoginUserCode?: string; PageSize: number; PageCount: number }
>('Channel.FolderByLoginUserCode');

/** The labels under which films are found. */
export const labelMTRGetAllV2 = serviceCall<
  { LabelMTRList?: { ID: number; Name: string }[] },
  { LabelTypeID: 19 }
>('BaseDest.LabelMTRGetAllV2');

export const fileInfoBasic = serviceCall<
  { FileInfos?: TicketFile[] },
  { FileStatus: 'B'; Condition: string }
>('ProStored.FileInfoBasic');

/** What the film service wants to see before it takes a film. */
export async function signatureGet(signal?: AbortSignal): Promise<string> {
  // `request` is used directly here, so the text has to be parsed and checked below. The signal
  // lets the caller break off the fetch.
  const address = joinAddress(settings.destinationUrl, 'Article/GetSignature');
  const { text } = await request(address, { signal });
  // A parse result of null becomes an empty object, so it ends in the error below and not in a
  // failed destructuring.
  const { result } = (parseJson(text) ?? {}) as { result?: { SIG?: unknown } };
  // The caller gets a non-empty string or an exception, never undefined. A reply of {"result":{}}
  // throws, and so does a `SIG` that is a number.
  if (typeof result?.SIG !== 'string' || !result.SIG) throw new Error('There is no signature');
  return result.SIG;
}
