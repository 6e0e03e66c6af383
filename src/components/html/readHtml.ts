import { isWebAddress } from '@/platform/nativeParts';
import { isLink } from '../openLink';
import { decodeEntities } from './entities';

export interface HtmlRun {
  text: string;
  isBold: boolean;
  /** Where a press on it leads: a web page or a telephone. */
  href?: string;
}

export interface HtmlLine {
  runs: HtmlRun[];
  /** A paragraph begins or ends above it. */
  isApart: boolean;
  /** The address of a picture, which stands alone on its line. */
  picture?: string;
}

interface Options {
  /** Whoever wrote the text may have pictures loaded from wherever they lie. */
  withPictures?: boolean;
}

/** Their texts stand on lines of their own, whether or not anything else of them shows. */
const LINES = new Set('p div li tr table ul ol blockquote h1 h2 h3 h4 h5 h6'.split(' '));

/**
 * Comments, what holds no text for people, tags, and the text between them. No branch looks beyond
 * the next "<" for its end, or else it takes all that is left: the time grows with the length only.
 */
const TOKENS =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|title|template|iframe|noscript|svg)\b[^<>]*>[\s\S]*?(?:<\/\1\s*>|$)|<(\/?)([a-z][a-z\d]*)((?:"[^"]*"|'[^']*'|[^'"<>])*)>|<[!?/][^<>]*>|[^<]+|</gi;

const ATTRIBUTES = /([^\s"'=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+)))?/g;

/**
 * What shows of HTML from outside: lines of text, of which some is bold or a link. Everything else
 * is dropped, and nothing of it ever runs. Whoever needs the beginning only takes no more lines.
 */
export function* readHtml(html: string, options: Options = {}): Generator<HtmlLine> {
  const reader = new Reader(options);
  for (const [token, hidden, closing, name, attributes] of html.matchAll(TOKENS)) {
    if (name) reader.tag(name.toLowerCase(), !closing, attributes ?? '');
    else if (!hidden && !/^<[!?/]/.test(token)) reader.text(decodeEntities(token));
    yield* reader.lines.splice(0);
  }
  reader.endLine();
  yield* reader.lines.splice(0);
}

class Reader {
  /** Those that nobody has taken yet. */
  readonly lines: HtmlLine[] = [];
  private isEmpty = true;
  private runs: HtmlRun[] = [];
  private isApart = false;
  private isAfterBlank = true;
  private boldDepth = 0;
  private href?: string;

  constructor(private readonly options: Options) {}

  tag(name: string, isOpening: boolean, attributes: string) {
    if (name === 'br') this.endLine(true);
    else if (name === 'b') this.boldDepth = Math.max(0, this.boldDepth + (isOpening ? 1 : -1));
    else if (name === 'a') this.href = isOpening ? hrefIn(attributes) : undefined;
    else if (name === 'img' && this.options.withPictures) this.picture(attributes);
    else if (name === 'td' || name === 'th') this.text(' ');
    else if (LINES.has(name)) this.endLine();
    if (name === 'p') this.isApart = !this.isEmpty;
  }

  private picture(attributes: string) {
    const picture = attributeIn(attributes, 'src');
    if (!isWebAddress(picture)) return;
    this.endLine();
    this.lines.push({ runs: [], isApart: this.isApart, picture });
    this.isEmpty = false;
    this.isApart = false;
  }

  /** Blanks show as one, and as none at the start of a line. */
  text(text: string) {
    const shown = text.replace(/[ \t\r\n\f]+/g, ' ');
    const added = this.isAfterBlank ? shown.replace(/^ /, '') : shown;
    if (!added) return;
    this.isAfterBlank = added.endsWith(' ');
    const last = this.runs.at(-1);
    const isBold = this.boldDepth > 0;
    if (last?.isBold === isBold && last.href === this.href) last.text += added;
    else this.runs.push({ text: added, isBold, href: this.href });
  }

  endLine(evenEmpty = false) {
    if (!this.runs.length && !evenEmpty) return;
    this.lines.push({ runs: this.runs, isApart: this.isApart });
    this.runs = [];
    this.isEmpty = false;
    this.isApart = false;
    this.isAfterBlank = true;
  }
}

function attributeIn(attributes: string, wanted: string) {
  const all = [...attributes.matchAll(ATTRIBUTES)];
  const [, , ...values] = all.find(([, name]) => name?.toLowerCase() === wanted) ?? [];
  return decodeEntities(values.find(Boolean) ?? '').trim();
}

function hrefIn(attributes: string) {
  const href = attributeIn(attributes, 'href');
  return isLink(href) ? href : undefined;
}
