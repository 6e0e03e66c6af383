import { joinAddress } from '../../net/address';
import { settings } from '../../settings';
import type { VideoListItem } from './records';

/** What shows of a film before it plays. */
export const coverOf = ({ VideoDetail }: VideoListItem) =>
  VideoDetail?.ImageUrl || VideoDetail?.ImageVideo?.ImgUrls?.[0]?.Url || settings.noCoverPictureUrl;

/** Where anybody can watch it. */
export const filmPage = (ID: number) => joinAddress(settings.filmSiteUrl, `video/detail/${ID}`);
