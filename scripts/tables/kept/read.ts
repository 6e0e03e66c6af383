/** The kept lists are texts, as they are easier to read and to mend. */
export const words = (text: string) => text.trim().split(/\s+/);

/** The words of each entry; entries end with a semicolon or with their line. */
export const entries = (text: string) =>
  text
    .split(/[;\n]/)
    .filter((entry) => entry.trim())
    .map(words);
