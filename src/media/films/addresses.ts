import { joinAddress } from '@/net/address';
import { settings } from '@/settings';
import type { VideoDetail, VideoListItem } from './records';

/** What shows of a film before it plays. */
export const coverOf = ({ VideoDetail }: VideoListItem) =>
  VideoDetail?.ImageUrl || VideoDetail?.ImageVideo?.ImgUrls?.[0]?.Url || settings.noCoverPictureUrl;

/** Of the definitions of a film, the one that plays everywhere. */
const DEFINITION = 30;

/** The film itself; none of a film without that definition. */
export const playedAddress = ({ OutVideoDetail }: VideoDetail) =>
  OutVideoDetail?.ImageVideo?.VideoUrls?.find((one) => one.Definition === DEFINITION)?.Url;

/** Where anybody can watch it. */
export const filmPage = (ID: number) => joinAddress(settings.filmSiteUrl, `video/detail/${ID}`);
