/*
 * Holds the ciphers, digest and encodings to fixed results and to each other. The fixed ones
 * matter most: servers and stored records depend on the exact bytes, which a mere round trip would
 * not prove.
 */
import {
  base64ToBytes,
  bytesToBase64,
  bytesToHex,
  bytesToUtf8,
  cipherOfb,
  encryptCbc,
  encryptLarge,
  hexToBytes,
  md5,
  utf8ToBytes,
} from './crypto';

const key = '0123456789abcdef';

it.each([
  ['{}', 'y3DdwloqIEW0wTCEQYqauw=='],
  ['{"UserCode":"1"}', 'P3Z+R0WikzvU9QpGoZCssaH49kLONA7rHd6y8UGnjYA='],
])('enciphers the body %s', (text, body) => {
  expect(bytesToBase64(encryptCbc(utf8ToBytes(text), key))).toBe(body);
});

// A piece has 196,608 bytes. That length still goes through in one go, one byte more makes a piece
// and a rest of 1, and 500,000 make two pieces and a rest.
it.each([1, 196_608, 196_609, 500_000])(
  'enciphers %i bytes in pieces as in one',
  async (length) => {
    const bytes = Uint8Array.from({ length }, (_, position) => position % 251);
    expect(await encryptLarge(bytes, key)).toBe(bytesToBase64(encryptCbc(bytes, key)));
  },
);

it('enciphers a record and reads it back', () => {
  const hex = '70b940a92e36e39a7178edfee2fa89755d45dcbf1d';
  expect(bytesToHex(cipherOfb(utf8ToBytes('{"UserCode":"张三"}'), key))).toBe(hex);
  expect(bytesToUtf8(cipherOfb(hexToBytes(hex), key))).toBe('{"UserCode":"张三"}');
});

it('digests the UTF-8 bytes of a text', () => {
  expect(md5('')).toBe('d41d8cd98f00b204e9800998ecf8427e');
  expect(md5('张三')).toBe('615db57aa314529aaa0fbe95b3e95bd3');
});

it('carries a picture of 200 KB through Base64', () => {
  // Long enough for several of the steps in which `bytesToBase64` builds its string.
  const bytes = Uint8Array.from({ length: 200_001 }, (_, position) => position % 251);
  expect(bytesToBase64(bytes)).toBe(Buffer.from(bytes).toString('base64'));
  expect(base64ToBytes(bytesToBase64(bytes))).toEqual(bytes);
});
