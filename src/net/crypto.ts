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

/** Whole blocks of the cipher and of Base64; enciphered within some hundredths of a second. */
const PIECE = 3 * BLOCK * 4096;

/** The same in Base64, piece by piece: the screen goes on answering while a picture is enciphered. */
export async function encryptLarge(bytes: Uint8Array, key: string) {
  const pieces: string[] = [];
  let vector = zeroVector();
  let start = 0;
  for (; start + PIECE < bytes.length; start += PIECE) {
    const cipher = cbc(utf8ToBytes(key), vector, { disablePadding: true });
    const piece = cipher.encrypt(bytes.subarray(start, start + PIECE));
    vector = piece.slice(-BLOCK);
    pieces.push(bytesToBase64(piece));
    await new Promise((resolve) => setTimeout(resolve));
  }
  pieces.push(bytesToBase64(cbc(utf8ToBytes(key), vector).encrypt(bytes.subarray(start))));
  return pieces.join('');
}

/** AES-128-OFB: enciphers and deciphers, and keeps the length. */
export function cipherOfb(bytes: Uint8Array, key: string) {
  // CBC over zeros is the key stream of OFB.
  const zeros = new Uint8Array(Math.ceil(bytes.length / BLOCK) * BLOCK);
  const stream = cbc(utf8ToBytes(key), zeroVector(), { disablePadding: true }).encrypt(zeros);
  return bytes.map((byte, position) => byte ^ stream[position]!);
}
