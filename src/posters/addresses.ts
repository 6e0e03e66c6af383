import { joinAddress } from '../net/address';
import { UtilFunc } from '../net/UtilFunc';
import { settings } from '../settings';

/** What customers see of an adviser: the page that a QR code leads to, unless he chooses another. */
export const adviserPage = (userCode: string) =>
  joinAddress(settings.domain, `homepage/adviserHome/${userCode}`);

/** A picture of the poster host in the size of its place, in whole points. */
export const posterPicture = (path: string | undefined, width: number, height: number) =>
  `${UtilFunc.getPosterImagePath(path)}!/fwfh/${Math.floor(width)}x${Math.floor(height)}`;
