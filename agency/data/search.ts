import { Converter } from 'opencc-js/t2cn';

/** Made for the first word that somebody looks for: it takes a while. */
let toSimplified: ((text: string) => string) | undefined;

/** As it was typed, and in the characters of the agency's own texts: 東京 is 东京. */
export function spellings(typed: string) {
  toSimplified ??= Converter({ from: 't', to: 'cn' });
  return [...new Set([typed, toSimplified(typed)])];
}

type Text = string | null | undefined;

/** Tells whether a text has what somebody looks for, in whichever letters. */
export function finder(typed: Text) {
  const wanted = spellings(typed?.trim().toLowerCase() ?? '');
  return (text: Text) => wanted.some((one) => (text ?? '').toLowerCase().includes(one));
}
