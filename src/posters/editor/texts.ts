/** Two letters are a flag; marks, colours of skin and joined pictures belong to what stands before them. */
const CHARACTER =
  /(?:\r\n|\p{Regional_Indicator}{2}|.)(?:[\p{Mark}\p{Emoji_Modifier}\u{E0020}-\u{E007F}]|\u200D\p{Extended_Pictographic})*/gsu;

/** A text's characters as people see them: an emoji is one. Phones have no `Intl.Segmenter` for it. */
export const charactersOf = (text: string): string[] => text.match(CHARACTER) ?? [];

/** From top to bottom, a character on each line. */
export const vertical = (text: string) =>
  charactersOf(text.replace(/\r?\n/g, ''))
    .map((character) => `${character}\n`)
    .join('');

const COLUMN = 14;

/** A text in columns, in the order in which they are read; an empty text has an empty one. */
export function columnsOf(text: string): string[] {
  const characters = charactersOf(text);
  const count = Math.max(1, Math.ceil(characters.length / COLUMN));
  return Array.from({ length: count }, (_, column) =>
    characters.slice(column * COLUMN, (column + 1) * COLUMN).join('\n'),
  );
}

/** Nothing counts as a number too: that is how a price is taken away. */
export const isNumber = (text: string) =>
  /^([+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?)?$/i.test(text.trim());
