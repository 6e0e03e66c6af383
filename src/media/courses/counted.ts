/** A number among its words; nothing of a number that is not known. */
export const counted = (before: string, count: number | undefined, after: string) =>
  count === undefined ? '' : `${before}${count}${after}`;
