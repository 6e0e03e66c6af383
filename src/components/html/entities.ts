/** Those that people and their editors write; any character can also come by its number. */
const named: Readonly<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ensp: '\u2002',
  emsp: '\u2003',
  middot: '·',
  bull: '•',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  yen: '¥',
  euro: '€',
  pound: '£',
  deg: '°',
  times: '×',
  copy: '©',
  reg: '®',
};

const LAST_CHARACTER = 0x10ffff;

/** Turns "&amp;" and the like into what they stand for, each once. */
export const decodeEntities = (text: string) =>
  text.replace(
    /&(?:#x([\da-f]{1,6})|#(\d{1,7})|([a-z]{2,6}));/gi,
    (entity, hex?: string, decimal?: string, name?: string) => {
      if (name) return named[name] ?? entity;
      const code = hex ? parseInt(hex, 16) : Number(decimal);
      return code > 0 && code <= LAST_CHARACTER ? String.fromCodePoint(code) : entity;
    },
  );
