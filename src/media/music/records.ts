export interface MusicTrack {
  ID: number;
  MusicName: string;
  /** Who uploaded it. */
  UserName?: string;
  Intro?: string;
  /** The first is its genre. */
  Labels?: { Name: string }[];
  /** Its files, by their paths on the host of media; the first is played. */
  MusicDetails?: { Url?: string }[];
}

/** That an adviser has downloaded a track. */
export interface MusicDownloadRecord {
  MusicID: number;
  MusicName: string;
  MusicUrl?: string;
  UserName?: string;
  Intro?: string;
  /** The genre, as it is saved or as tracks have it. */
  LabelName?: string;
  Labels?: { Name: string }[];
}
