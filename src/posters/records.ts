/** A poster as the channel's servers list it for an adviser. */
export interface UserPoster {
  ID: number;
  Title?: string;
  Summary?: string;
  Remark?: string;
  /** On the host of poster pictures. */
  ImagePath?: string;
  /** While it is valid, in local time. */
  StartDate?: string;
  EndDate?: string;
  /** null until it has been made for the adviser; then false, or 1 once it was shared. */
  IsShare?: boolean | number | null;
  UserPosterCreateDate?: string;
  CreateDate?: string;
  PosterCategoryID: PosterCategory;
}

export enum PosterCategory {
  noon = 1,
  morning = 2,
  evening = 3,
  promotion = 4,
  /** What advisers have made themselves. */
  own = 5,
  Lumbra = 6,
  colleagues = 7,
}

export enum FileType {
  picture = 1,
  video = 2,
}

/** A picture or a video of the agency's library. */
export interface MaterialItem {
  FileTypeID: FileType;
  /** On the host of poster pictures. */
  FilePath?: string;
  FileID?: string;
  Video?: { ImageUrl?: string } | null;
}

export interface MaterialLabel {
  ID: number;
  SourceTypeID: number;
  /** null stands for all of the type. */
  LabelID: number | null;
  LabelName: string;
}

export interface MaterialDistrict {
  DistrictName: string;
}

export interface MaterialLabelType {
  ID: number;
  LabelTypeID: number;
  LabelTypeName: string;
  LabelInfos: (MaterialLabel | MaterialDistrict)[];
}

/** How the library is ordered. */
export interface MaterialLabelInfo {
  LabelTypeInfos?: MaterialLabelType[];
  MLOfDistricts?: MaterialDistrict[];
}

/** An article or a travel plan. */
export interface ArticleTripItem {
  ID: string | number;
  Title?: string;
  CoverImagePath?: string | null;
  AreaLists?: { ReferTypeID: number; DisplayName?: string }[] | null;
}
