import type { MergedPassenger } from './mergedTrade';

/** How it ended for the tickets of one product order, in words. */
interface End {
  tickets: readonly Pick<MergedPassenger, 'Name'>[];
  text: string;
}

/** All of it in one message: only where the orders ended apart does it name their travellers. */
export function messageOf(ends: readonly End[]) {
  const texts = new Set(ends.map(({ text }) => text));
  if (texts.size === 1) return ends[0]!.text;
  return ends
    .map(({ tickets, text }) => `${tickets.map(({ Name }) => Name).join('、')}：${text}`)
    .join('\n');
}
