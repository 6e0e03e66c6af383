import { cbc } from '@noble/ciphers/aes.js';
import { md5 as digest } from '@noble/hashes/legacy.js';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';

export { bytesToHex, hexToBytes, utf8ToBytes };

const BLOCK = 16;
/** The servers and the records on people's phones know no other start. */
const zeroVector = () => new Uint8Array(BLOCK);

export const bytesToUtf8 = (bytes: Uint8Array) =>
  new TextDecoder('utf-8', { ignoreBOM: true }).decode(bytes);

export function bytesToBase64(bytes: Uint8Array) {
  let binary = '';
  const step = 0x8000; // as many arguments as every engine takes
  for (let start = 0; start < bytes.length; start += step)
    binary += String.fromCharCode(...bytes.subarray(start, start + step));
  return btoa(binary);
}

export const base64ToBytes = (text: string) =>
  Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

/** The digest of a text, in lower-case hexadecimal digits. */
export const md5 = (text: string) => bytesToHex(digest(utf8ToBytes(text)));

/** AES-128-CBC with the padding of PKCS#7. */
export const encryptCbc = (bytes: Uint8Array, key: string) =>
  cbc(utf8ToBytes(key), zeroVector()).encrypt(bytes);

/** AES-128-OFB: enciphers and deciphers, and keeps the length. */
export function cipherOfb(bytes: Uint8Array, key: string) {
  // CBC over zeros is the key stream of OFB.
  const zeros = new Uint8Array(Math.ceil(bytes.length / BLOCK) * BLOCK);
  const stream = cbc(utf8ToBytes(key), zeroVector(), { disablePadding: true }).encrypt(zeros);
  return bytes.map((byte, position) => byte ^ stream[position]!);
}
