const keys = new WeakMap<object, string>();
let count = 0;

/**
 * For records without an id: a key by which React keeps apart what belongs to each of them, wherever
 * it stands among the others.
 */
export function keyOf(record: object): string {
  const known = keys.get(record);
  if (known) return known;
  const key = `record${++count}`;
  keys.set(record, key);
  return key;
}
