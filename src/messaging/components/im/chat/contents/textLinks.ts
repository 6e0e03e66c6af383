import { TELEPHONE } from '@/components/html/telephone';

export interface TextPiece {
  text: string;
  /** Where a tap on it leads. */
  href?: string;
}

// Chinese text follows an address without a blank; its marks and words end it.
const ADDRESS = /https?:\/\/[^\s<>"'\u3000-\u303f\u4e00-\u9fff\uff00-\uffef]+/;
const LINK = new RegExp(`${ADDRESS.source}|${TELEPHONE.source}`, 'gi');

/** The marks that end a sentence after an address are not part of it; only their first is tried. */
const withoutMark = (address: string) => address.replace(/(?<![.,;:!?)\]])[.,;:!?)\]]+$/, '');

/** A text as people write it, taken apart at its web addresses and telephone numbers. */
export function splitAtLinks(text: string): TextPiece[] {
  const pieces: TextPiece[] = [];
  let start = 0;
  for (const { 0: match, index } of text.matchAll(LINK)) {
    const isAddress = /^http/i.test(match);
    const link = isAddress ? withoutMark(match) : match;
    if (index > start) pieces.push({ text: text.slice(start, index) });
    pieces.push({ text: link, href: isAddress ? link : `tel:${link}` });
    start = index + link.length;
  }
  if (start < text.length) pieces.push({ text: text.slice(start) });
  return pieces;
}
