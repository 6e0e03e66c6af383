/*
 * Declares the poster requests as typed callables, pairing a service method's name with the shapes
 * of its answer and its question. An upload uses three of them together: posterCU makes the
 * poster, the ID it answers goes to userPosterAdd as PosterID, and userPosterList looks either
 * result up again. Most answer fields are optional, so callers have to bring their own defaults.
 */
import { restCall, serviceCall } from '@/net/facade';
import type { ArticleTripItem, MaterialItem, MaterialLabelInfo, UserPoster } from './records';

/** The posters that there are for an adviser, or with `PosterUserCode` those that somebody has made. */
export const userPosterList = serviceCall<
  { RowCount?: number; UserPosterList?: UserPoster[] },
  {
    UserCode: string;
    PosterUserCode?: string;
    PosterCategoryID: number;
    PageSize: number;
    /**
     * Which page is wanted: findOwn passes 1 for the first, with 20 posters to a page.
     */
    PageCount: number;
  }
>('Channel.UserPosterListByUserCode');

interface PosterOfUser {
  UserCode?: string;
  StaffCode?: string;
  PosterID: number;
}

export const userPosterBatchCreate = serviceCall<object, { UserPosters: PosterOfUser[] }>(
  'Channel.UserPosterBatchCreate',
);
export const userPosterAdd = serviceCall<object, PosterOfUser>('Channel.UserPosterAdd');

/**
 * The ID may be absent from the answer. The upload treats a missing or zero one as a failure,
 * because it could not be recorded for the adviser without it.
 */
export const posterCU = serviceCall<
  { ID?: number },
  {
    PosterCategoryID: number;
    ImagePath: string;
    UserCode?: string;
    StaffCode?: string;
    Title: string;
    PlatFormID: 3;
  }
>('Channel.PosterCU');

export const labelInfoGetAll = serviceCall<MaterialLabelInfo, object>('Channel.LabelInfoGetAll');

export const materialLibraryByCondition = serviceCall<
  { RowCount?: number; MaterialLibraryList?: MaterialItem[] },
  {
    StartDate: string;
    EndDate: string;
    PageSize: number;
    PageCount?: number;
    FileTypeID?: number;
    LabelTypeID?: number;
    LabelID?: number | null;
    Condition?: string;
  }
>('Channel.MaterialLibraryByCondition');

export const articleListGetForMobile = restCall<
  { RowCount: number; ArticleList?: ArticleTripItem[] },
  { Title: string | null; ArticleAccessAuthorityIDs: '1'; PageCount: number; PageSize: number }
>('Knowledge.ArticleListGetForMobile');

/** Has the server draw a QR code that leads to a page. `Result.QRCode` is the picture's address. */
export const createRoute = restCall<{ QRCode?: string }, { Url: string; CreateQRCode: true }>(
  'Base.CreateRoute',
);
