import { joinAddress } from '@/net/address';
import { UtilFunc } from '@/net/UtilFunc';
import { isWebAddress } from '@/platform/nativeParts';
import { settings } from '@/settings';
import type { ArticleTripItem } from './records';

/** What customers see of an adviser: the page that a QR code leads to, unless he chooses another. */
export const adviserPage = (userCode: string) =>
  joinAddress(settings.domain, `homepage/adviserHome/${userCode}`);

/** A picture of the poster host in the size of its place, in whole points. */
export const posterPicture = (path: string | undefined, width: number, height: number) =>
  `${UtilFunc.getPosterImagePath(path)}!/fwfh/${Math.floor(width)}x${Math.floor(height)}`;

export const articlePage = (id: ArticleTripItem['ID']) =>
  joinAddress(settings.articleUrl, `Weixin/Article/${id}`);

export const planPage = (id: ArticleTripItem['ID']) =>
  joinAddress(settings.planUrl, `Travelplan/Detail/${id}`);

export function articleCover(path?: string | null) {
  if (!path) return settings.logoPictureUrl;
  return isWebAddress(path) ? path : `${joinAddress(settings.articlePictureUrl, path)}!300x200`;
}

export const planCover = (path?: string | null) =>
  path ? `${joinAddress(settings.planPictureUrl, path)}!385x170` : settings.logoPictureUrl;
