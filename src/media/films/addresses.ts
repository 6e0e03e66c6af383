import { settings } from '../../settings';
import type { VideoListItem } from './records';

/** What shows of a film before it plays. */
export const coverOf = ({ VideoDetail }: VideoListItem) =>
  VideoDetail?.ImageUrl || VideoDetail?.ImageVideo?.ImgUrls?.[0]?.Url || settings.noCoverPictureUrl;
