/** Nothing that the app reads lies deeper. */
const DEEPEST = 100;

/** Reads a JSON text; answers undefined, which no such text stands for, when it is none. */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    // Phones refuse what nests deeper than some 500 levels. Anybody can write that into a chat.
    return error instanceof RangeError ? parseJson(shallow(text)) : undefined;
  }
}

/** The same JSON text with null in place of what lies too deep. */
export function shallow(text: string) {
  let result = '';
  let depth = 0;
  let start = 0;
  let isQuoted = false;
  for (let place = 0; place < text.length; place++) {
    const character = text[place]!;
    if (character === '"') isQuoted = !isQuoted;
    else if (isQuoted) place += character === '\\' ? 1 : 0;
    else if (character === '[' || character === '{') {
      if (++depth === DEEPEST) result += `${text.slice(start, place)}null`;
    } else if (character === ']' || character === '}') {
      if (depth-- === DEEPEST) start = place + 1;
    }
  }
  return result + text.slice(start);
}
