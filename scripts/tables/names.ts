import { Converter } from 'opencc-js';
import { customPinyin, pinyin } from 'pinyin-pro';
import { spokenPinyin } from './kept/mainland';

customPinyin(spokenPinyin);

const toTraditional = Converter({ from: 'cn', to: 't' });
const fromTraditional = Converter({ from: 't', to: 'cn' });
const fromJapanese = Converter({ from: 'jp', to: 'cn' });

const isChinese = /^[\p{Script=Han}·]{2,}$/u;

/** Names written in Simplified characters come first, then those that read the same in both scripts. */
export function chineseName(names: string[], country: string): string {
  const candidates = names.filter((name) => isChinese.test(name));
  const simplified = candidates.filter((name) => fromTraditional(name) === name);
  const found = simplified.find((name) => toTraditional(name) !== name) ?? simplified[0];
  const name = found ?? candidates[0] ?? '';
  return fromTraditional(country === 'JP' ? fromJapanese(name) : name);
}

const OWN_LETTERS: Record<string, string> = {
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  ø: 'o',
  đ: 'd',
  ð: 'd',
  ł: 'l',
  ı: 'i',
  ə: 'a',
  þ: 'th',
  ħ: 'h',
};

/** Without accents, as people type it: "Malmö" becomes "Malmo". */
export const plainLatin = (name: string) =>
  name
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[ʻʼ‘’`´ʿʾ]/g, "'")
    .replace(/\p{L}/gu, (letter) => {
      const own = OWN_LETTERS[letter.toLowerCase()];
      if (!own) return letter;
      return letter === letter.toLowerCase() ? own : own[0]!.toUpperCase() + own.slice(1);
    });

export const syllables = (name: string): string[] =>
  pinyin(name, { toneType: 'none', type: 'array', v: true }).map((one) => one.toUpperCase());
