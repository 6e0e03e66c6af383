import { bytesToBase64, encryptCbc, encryptLarge, utf8ToBytes } from './crypto';
import { post, postLarge, type RequestOptions } from './http';

export const encoded = (text: string, key: string) =>
  bytesToBase64(encryptCbc(utf8ToBytes(text), key));

/** Letters. Whatever is longer carries a picture, or an order of many tickets. */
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
  const place = `${address}?${pairs.join('&')}`;
  if (text.length <= LARGE) return post(place, encoded(text, key), 'application/json', options);
  const body = await encryptLarge(utf8ToBytes(text), key);
  return postLarge(place, body, 'application/json', options);
}
