const FORBIDDEN = '\\/:*?"<>|';
/** Systems allow 255 bytes, and a letter may take four. */
const MOST_LETTERS = 60;

/** A title as the name of one file, which every system takes. */
export function fileName(title: string, ending: string) {
  const letters = Array.from(title).map((one) =>
    one < ' ' || FORBIDDEN.includes(one) ? '_' : one,
  );
  // A dot in front would hide it, or mean a folder.
  const name = letters.slice(0, MOST_LETTERS).join('').trim().replace(/^\.+/, '');
  return `${name || '未命名'}.${ending}`;
}
