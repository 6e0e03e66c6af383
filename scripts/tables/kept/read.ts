/** The kept lists are texts, as they are easier to read and to mend. */
export const words = (text: string) => text.trim().split(/\s+/);

/** The words of each entry; entries end with a semicolon or with their line. */
export const entries = (text: string) =>
  text
    .split(/[;\n]/)
    .filter((entry) => entry.trim())
    .map(words);

/** The first word of each entry, by those that follow it. */
export const headings = (text: string) =>
  new Map(
    entries(text).flatMap(([first = '', ...rest]) => rest.map((one) => [one, first] as const)),
  );
