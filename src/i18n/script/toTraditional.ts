import { Locale } from 'opencc-js/cn2t';

type Pair = [simplified: string, traditional: string];

/** The words that begin with one character. */
interface Words {
  traditional: ReadonlyMap<string, string>;
  longest: number;
}

const REMEMBERED_TEXTS = 2000;

/** Tables such as "头发 頭髮|头脑 頭腦"; the first one counts most. */
const [standard, regional] = Locale.configs.s2tw!.conversionChain as [string[], string[]];
const pairOf = (entry: string) => entry.split(' ') as Pair;

/** The standard tables have some characters that few people write, such as 裏 for 裡. */
const customary = new Map(regional.flatMap((table) => table.split('|').map(pairOf)));
const inCustom = (letter: string) => customary.get(letter) ?? letter;

/**
 * The entries that have a word beginning with a character, in either script. The package's own
 * converter puts all 50,000 words into a tree before the first text, which would stop a phone for
 * seconds; here they are read when their first character is met.
 */
const entries = new Map<string, string[]>();

for (const table of [...standard, ...regional].reverse()) table.split('|').forEach(addEntry);
// By itself the tables take it for a lot or a label; on tickets it is endorsed: 签转.
addEntry('签 簽');

function addEntry(entry: string) {
  const traditional = inCustom(entry.charAt(entry.indexOf(' ') + 1));
  for (const first of [entry.charAt(0), traditional]) {
    const list = entries.get(first);
    if (!list) entries.set(first, [entry]);
    else if (list.at(-1) !== entry) list.push(entry);
  }
}

function readWords(first: string): Words {
  const pairs = (entries.get(first) ?? []).map((entry): Pair => {
    const [simplified, traditional] = pairOf(entry);
    return [simplified, traditional.replace(/./g, inCustom)];
  });
  // A Traditional word stands for itself: 咸陽, converted before, must not become 鹹陽.
  const own = pairs.map(([, word]): Pair => [word, word]);
  const traditional = new Map([...own, ...pairs]);
  return {
    traditional,
    longest: Math.max(1, ...[...traditional.keys()].map(({ length }) => length)),
  };
}

/** Answers as `compute` does, and remembers so many answers. */
function remembering<Answer>(limit: number, compute: (text: string) => Answer) {
  const answers = new Map<string, Answer>();
  return (text: string) => {
    const known = answers.get(text);
    if (known !== undefined) return known;
    if (answers.size >= limit) answers.clear();
    const answer = compute(text);
    answers.set(text, answer);
    return answer;
  };
}

const wordsFrom = remembering(Infinity, readWords);

/** The text in Traditional characters, chosen word by word. Lists draw the same texts over and over. */
export const toTraditional = remembering(REMEMBERED_TEXTS, (text) => {
  let result = '';
  for (let at = 0; at < text.length;) {
    const { traditional, longest } = wordsFrom(text.charAt(at));
    let word = text.slice(at, at + longest);
    while (word.length > 1 && !traditional.has(word)) word = word.slice(0, -1);
    result += traditional.get(word) ?? word;
    at += word.length;
  }
  return result;
});
