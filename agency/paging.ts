/** A page of a list, counted from 1; without a size it is all of it. */
export const page = <T>(rows: T[], size = rows.length, number = 1) =>
  rows.slice((number - 1) * size, number * size);
