/**
 * Something new at the server's top moves the last row of a page onto the next one, too. A list that
 * had two rows of the same key would mix them up.
 */
export function onlyOnce<Row>(rows: readonly Row[], keyOf: (row: Row, index: number) => string) {
  const keys = new Set(rows.map(keyOf));
  if (keys.size === rows.length) return rows;
  return rows.filter((row, index) => keys.delete(keyOf(row, index)));
}
