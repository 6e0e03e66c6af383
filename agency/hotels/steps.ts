const ANSWERS = 3;

/**
 * What has come in when somebody asks for the nth time, from 0: first nothing, then a part, at last
 * all of it. Every answer repeats those before.
 */
export function foundBy<Item>(turn: number, items: Item[], answers = ANSWERS) {
  const last = answers - 1;
  const isCompleted = turn >= last;
  return { isCompleted, found: isCompleted ? items : items.filter((_, n) => n % last < turn) };
}
