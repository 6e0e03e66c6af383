import { readHtml, type HtmlLine } from '@/components/html';

/** So many letters are drawn at once: the time for a line grows faster than its length. */
const PART = 2000;
/** What an element costs by itself, in letters. */
const ELEMENT = 10;

/** A part goes on to the next blank or mark, so that no address is torn. */
const PARTS = new RegExp(
  `[^]{1,${PART}}(?:[^\\s，。！？；\\]]{0,${PART}}(?:[\\s，。！？；\\]]|$))?`,
  'gu',
);

/** A text of any length in parts. As with those below, only what is asked for is read. */
export function* textParts(text: string) {
  for (const [part] of text.matchAll(PARTS)) yield part;
}

/** At least one part, if only an empty one. */
function* inParts<Item>(items: Iterable<Item>, lengthOf: (item: Item) => number) {
  let part: Item[] = [];
  let length = 0;
  for (const item of items) {
    if (length >= PART) {
      yield part;
      part = [];
      length = 0;
    }
    part.push(item);
    length += lengthOf(item);
  }
  yield part;
}

interface Run {
  text: string;
}

const lengthOf = ({ text }: Run) => ELEMENT + text.length;

/** Texts that follow each other on a line, of which each may look different. */
export function* runParts<One extends Run>(runs: Iterable<One>) {
  function* shortRuns() {
    for (const run of runs) for (const text of textParts(run.text)) yield { ...run, text };
  }
  yield* inParts(shortRuns(), lengthOf);
}

export function* htmlParts(html: string) {
  function* shortLines(): Generator<HtmlLine> {
    for (const { runs, isApart } of readHtml(html))
      for (const part of runParts(runs)) yield { runs: part, isApart };
  }
  yield* inParts(shortLines(), ({ runs }) =>
    runs.reduce((sum, run) => sum + lengthOf(run), ELEMENT),
  );
}
