import { getRandomBytes } from 'expo-crypto';

/** Nobody mistakes one of these for another. There are 32, so each is as likely as the others. */
const CHARACTERS = '23456789abcdefghijkmnpqrstuvwxyz';

/** What a new account is opened with; the traveller gets it by SMS. */
export const initialPassword = () =>
  Array.from(getRandomBytes(8), (byte) => CHARACTERS[byte % CHARACTERS.length]).join('');
