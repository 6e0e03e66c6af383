type Global = typeof globalThis;

const INTL = 'DisplayNames ListFormat Locale PluralRules RelativeTimeFormat Segmenter';
const ITERATOR = 'map filter take drop flatMap reduce toArray forEach some every find';

/** What the phone's engine lacks, by its owner. */
const lacking: [(global: Global) => object, string][] = [
  [({ Array }) => Array.prototype, 'toSorted'],
  [({ Array }) => Array, 'fromAsync'],
  [({ Object }) => Object, 'groupBy'],
  [({ Map }) => Map, 'groupBy'],
  [(global) => global, 'Iterator FinalizationRegistry SharedArrayBuffer'],
  [({ Intl }) => Intl, INTL],
  [
    ({ Array, Object }) =>
      Object.getPrototypeOf(Object.getPrototypeOf(new Array().values())) as object,
    ITERATOR,
  ],
];

/**
 * Finds in a JavaScript world of Node.js what the phone's engine lacks. Seen in Hermes 250829098.0.17,
 * the one of React Native 0.86: an update of the toolkit may change it.
 */
export const lackingIn = (global: Global) =>
  lacking.flatMap(([ownerIn, names]) => {
    const owner = ownerIn(global) as Record<string, unknown>;
    return names
      .split(' ')
      .filter((name) => name in owner)
      .map((name) => ({ owner, name }));
  });
