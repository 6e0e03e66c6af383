/** A film as the channel's lists have it. */
export interface VideoListItem {
  ID: number;
  Title?: string;
  /** Who uploaded it. */
  UserCode?: string;
  PersonName?: string;
  UploadDate?: string;
  PlayCount?: number;
  /** Above 0: the adviser keeps it. */
  UserVideoFavouriteID?: number | null;
  /** Its cover. */
  VideoDetail?: { ImageUrl?: string; ImageVideo?: { ImgUrls?: { Url?: string }[] } } | null;
}

export interface FilmLabel {
  LabelID: number;
  LabelName: string;
}

/** Something that a film is about; 1 is a ticket order. */
export interface FilmRelated {
  ID?: number | null;
  RelateOwnerTypeID: number;
  RecordID: string | number;
  DisplayName?: string;
}

/** Who may watch a public film: some of the staff (6), companies (7), other agencies (8). */
export interface FilmAccess {
  AccessOwnerTypeID: number;
  AccessOwnerCode?: string;
}

export interface VideoDetail {
  ID: number;
  Title?: string;
  Intro?: string;
  ClassID?: number;
  ClassName?: string;
  UserCode?: string;
  PersonName?: string;
  PlayCount?: number;
  /** How many like it. */
  PlacetCount?: number;
  IsAllowDownload?: boolean;
  IsPublic?: boolean;
  /** YYYY-MM-DDTHH:mm:ss; more may follow. */
  CreateDate?: string;
  VideoLabels?: FilmLabel[];
  VideoRelateds?: FilmRelated[];
  /** The film as the film service keeps it, with an address for each definition. */
  OutVideoDetail?: {
    ImageUrl?: string;
    ImageVideo?: { VideoUrls?: { Definition: number; Url: string }[] };
  } | null;
  UserVideoFavouriteID?: number | null;
  FileID?: string;
  FileName?: string;
  FolderID?: number | null;
  /** The period in which it may be played, local time; null without limits. */
  PlayStartDate?: string | null;
  PlayEndDate?: string | null;
  VideoAccessAuthoritys?: FilmAccess[];
}

export interface VideoComment {
  UserCode: string;
  PersonName: string;
  CreateDate: string;
  Content: string;
  /** The address of the face picture, filled in here. */
  UserFace?: string;
}

/** Somebody who watched. */
export interface VideoPlayRecord {
  UserCode: string;
  PersonName: string;
  UserFace?: string;
}

export interface FilmFolder {
  ID: number;
  Name: string;
}

/** What is sent when a film is published or corrected. */
export interface VideoSaveRequest {
  ID: number | null;
  ChannelID: 1;
  FolderID: number | null;
  FileID: string;
  FileName: string;
  Title: string;
  Intro: string;
  ClassID: number;
  UpLoadDate: string;
  UserCode?: string;
  PersonCode?: string;
  IsPublic: boolean;
  Labels: FilmLabel[];
  PlayStartDate: string | null;
  PlayEndDate: string | null;
  VideoAccessAuthoritys: FilmAccess[];
  IsAllowDownload: boolean;
  VideoRelateds: FilmRelated[];
}

/** A ticket order that a film may be about. */
export interface TicketFile {
  Nr?: string;
  AirwaysTitle?: string;
  Provider?: string;
  SaleDateStart?: string;
  FileInfoID: string | number;
  DisplayName?: string;
}

/** The classes of films, numbered from 1. */
export const filmClasses = [
  '航空',
  '酒店',
  '保险',
  '签证',
  '退税',
  '欧铁',
  '船票',
  '贵宾室',
  '电话卡',
  'Wi-Fi',
  '租车',
  '接送机',
  '票价',
  '其它',
] as const;
