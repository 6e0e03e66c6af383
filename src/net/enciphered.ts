import { bytesToBase64, encryptCbc, encryptLarge, utf8ToBytes } from './crypto';
import { post, type RequestOptions } from './http';

export const encoded = (text: string, key: string) =>
  bytesToBase64(encryptCbc(utf8ToBytes(text), key));

/** Letters. Whatever is longer carries a picture. */
const LARGE = 100_000;

/** The service gateway's form of a request, for any application that it knows. */
export async function postEnciphered(
  text: string,
  key: string,
  address: string,
  query: Record<string, string>,
  options?: RequestOptions,
) {
  const pairs = Object.entries(query).map(
    ([name, value]) => `${name}=${encodeURIComponent(value)}`,
  );
  const body =
    text.length > LARGE ? await encryptLarge(utf8ToBytes(text), key) : encoded(text, key);
  return post(`${address}?${pairs.join('&')}`, body, 'application/json', options);
}
