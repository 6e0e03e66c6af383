import { showTime, timeInChina } from '@/i18n/times';
import { settings } from '@/settings';
import { joinAddress } from './address';
import { isEmail, isPhoneNumber } from './checks';
import { bytesToHex, bytesToUtf8, cipherOfb, hexToBytes, utf8ToBytes } from './crypto';
import type { AirportTable } from './records';
import { getStaffInfo, setStaffInfo } from './staffRecord';

let airportInfo: AirportTable[] = [];
let USERINFO: unknown;

export class UtilFunc {
  static getStaffInfo = getStaffInfo;
  static setStaffInfo = setStaffInfo;

  static getAirportInfo = () => airportInfo;
  static setAirportInfo(airports: AirportTable[]) {
    airportInfo = airports;
  }

  static getUserInfo = () => USERINFO;
  static setUserInfo(info: unknown) {
    USERINFO = info;
  }

  static isEmail = isEmail;
  static isPhoneNumber = isPhoneNumber;

  /** A server's time as people read it; its fractions and zone don't count. */
  static showDate = (time: string) => showTime(time, 'YYYY.MM.DD HH:mm');

  /** As servers write it, wherever the phone is. */
  static _getCurrentTime = () => timeInChina();

  static getPosterImagePath = (path?: string | null) =>
    path ? joinAddress(settings.posterUrl, path) : defaultFace();

  static getFaceUrlPath = (path?: string | null, size: 60 | 120 = 60) =>
    path ? `${joinAddress(settings.faceUrl, path)}!${size}` : defaultFace();

  /**
   * The face of any user; the server finds it. Size 3 is the larger one. A new face of the adviser
   * himself makes a new address: phones go on showing what they have of the old one.
   */
  static getUserPicture(userCode: string | undefined, size: 2 | 3) {
    const { UserCode, UserLogo } = getStaffInfo();
    const version = UserLogo && UserCode === userCode ? `?${encodeURIComponent(UserLogo)}` : '';
    return joinAddress(settings.userPictureUrl, `userimg/${userCode ?? ''}/${size}${version}`);
  }

  /** Answers hexadecimal digits, two for each byte of the text. */
  static Encrypt = (text: string) => bytesToHex(cipherOfb(utf8ToBytes(text), settings.bodyKey));

  /** Fails when the value is anything but pairs of hexadecimal digits. */
  static Decrypt = (hex: string) => bytesToUtf8(cipherOfb(hexToBytes(hex), settings.bodyKey));
}

const defaultFace = () => joinAddress(settings.faceUrl, 'face.png!60');
