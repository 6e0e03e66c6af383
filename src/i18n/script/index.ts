import type { ReactNode } from 'react';
import { globals } from '@/globals';
import { display } from '@/platform/display';
import { loadTables } from './loadTables';

/** "ZH" shows Simplified characters, any other code, also a missing one, Traditional ones. */
export type ScriptCode = string | undefined;

const SIMPLIFIED = 'ZH';

let textScript: ScriptCode = SIMPLIFIED;
let pickerScript: ScriptCode = SIMPLIFIED;
let toTraditional = (text: string) => text;

/** To be awaited before a script is set: until then its texts stay as they are. */
export async function loadScript(code: ScriptCode) {
  if (code === SIMPLIFIED) return;
  const { toTraditional: convert } = await loadTables();
  toTraditional = (text) =>
    text
      .split(NAMES)
      .map((piece, place) => (place % 2 ? piece : convert(piece)))
      .join('');
}

/** A name within a text stands between two signs that nobody sees. */
const NAMES = /(\u2068.*?\u2069)/s;
const marked = (name: string) => `\u2068${name}\u2069`;

/**
 * What a text element shows for its content: a text, or texts in lists, which may hold more lists.
 * Elements inside it draw themselves.
 */
export function getChildren(content: ReactNode): ReactNode {
  if (textScript === SIMPLIFIED) return content;
  if (!Array.isArray(content)) return converted(content);
  const shown = convertedInRow(content.flat(Infinity) as ReactNode[]).values();
  const rebuilt = (list: readonly ReactNode[]): ReactNode[] =>
    list.map((value) => (Array.isArray(value) ? rebuilt(value) : shown.next().value));
  return rebuilt(content);
}

const converted = (value: ReactNode) => (typeof value === 'string' ? toTraditional(value) : value);

/** Stands for whatever is no text, and belongs to no word. */
const GAP = '\0';

/** As one text, since a word may begin in one piece and end in the next. */
function convertedInRow(pieces: readonly ReactNode[]) {
  const texts = pieces.map((piece) => (typeof piece === 'string' ? piece : GAP));
  const whole = texts.join('');
  const shown = toTraditional(whole);
  if (shown.length !== whole.length) return pieces.map(converted);
  let end = 0;
  return pieces.map((piece, place) => {
    const start = end;
    end += texts[place]!.length;
    return typeof piece === 'string' ? shown.slice(start, end) : piece;
  });
}

interface Option {
  label: string;
  children?: readonly Option[];
}

/** A picker's options as it shows them, on all levels. Columns of options stay as they are. */
export function getData<Given extends Option>(options: readonly Given[]): readonly Given[] {
  if (pickerScript === SIMPLIFIED) return options;
  return options.map((option) =>
    Array.isArray(option)
      ? option
      : {
          ...option,
          label: converted(option.label),
          children: option.children && getData(option.children),
        },
  );
}

export function setCustomText(code: ScriptCode) {
  textScript = code;
  display.children = getChildren;
  display.name = (text) => (text && textScript !== SIMPLIFIED ? marked(text) : text);
}

/** Placeholders only: what is typed stays as it is. */
export function setCustomTextInput(code: ScriptCode) {
  textScript = code;
  display.placeholder = (text) => getChildren(text) as string;
}

export function setCustomPicker(code: ScriptCode) {
  pickerScript = code;
  display.options = getData;
}

const inGlobalScript = (text: string) =>
  globals.Traditional === SIMPLIFIED ? text : toTraditional(text);

export function setCustomAlert() {
  display.notice = inGlobalScript;
}

/** Tags, comments, scripts and styles: addresses and code in a page have to stay as they are. */
const MARKUP = /<(script|style)\b.*?<\/\1\s*>|<!--.*?-->|<[a-z/!](?:"[^"]*"|'[^']*'|[^"'<>])*>/gis;

export function setWebViewHTML() {
  display.html = (page) => {
    let shown = '';
    let end = 0;
    for (const { 0: markup, index } of page.matchAll(MARKUP)) {
      shown += inGlobalScript(page.slice(end, index)) + markup;
      end = index + markup.length;
    }
    return shown + inGlobalScript(page.slice(end));
  };
}
