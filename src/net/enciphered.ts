import { bytesToBase64, encryptCbc, utf8ToBytes } from './crypto';
import { post, type RequestOptions } from './http';

export const encoded = (text: string, key: string) =>
  bytesToBase64(encryptCbc(utf8ToBytes(text), key));

/** The service gateway's form of a request, for any application that it knows. */
export function postEnciphered(
  text: string,
  key: string,
  address: string,
  query: Record<string, string>,
  options?: RequestOptions,
) {
  const pairs = Object.entries(query).map(
    ([name, value]) => `${name}=${encodeURIComponent(value)}`,
  );
  return post(`${address}?${pairs.join('&')}`, encoded(text, key), 'application/json', options);
}
