import { diallingCode } from '../input/phone';

/** Stricter and looser than the tests of other places in the app, each in its own way. */
export const isEmail = (text: string) =>
  /^[A-Za-z0-9_.-]+@([A-Za-z0-9-]+\.)+[A-Za-z0-9]{2,}$/.test(text);

/** A number that gets SMS. Of those abroad no more is known than how long they can be. */
export const isMobile = (text: string, areaCode = '86') =>
  (diallingCode(areaCode) === '86' ? /^1[3-9]\d{9}$/ : /^\d{5,11}$/).test(text);

export const isPhone = (text: string) => /^\d{11}$/.test(text);
