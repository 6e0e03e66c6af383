/** A whole number below the limit that looks like chance, and is always the same for the same text. */
export function chance(text: string, limit: number) {
  let state = 2166136261;
  for (let place = 0; place < text.length; place++)
    state = Math.imul(state ^ text.charCodeAt(place), 16777619);
  state = Math.imul(state ^ (state >>> 15), 2246822519);
  return ((state ^ (state >>> 13)) >>> 0) % limit;
}
