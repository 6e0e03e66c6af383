import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { raw } from 'hono/html';

const folder = join(__dirname, '../../node_modules/@phosphor-icons/core/assets/regular');
const read = new Map<string, string>();

/** An icon of the set that the app's icon font is made from, in the colour of the text. */
export function icon(name: string) {
  const svg = read.get(name) ?? readFileSync(join(folder, `${name}.svg`), 'utf8');
  read.set(name, svg);
  return raw(svg);
}
