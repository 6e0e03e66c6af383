const SPECIAL = /[.*+?^${}()|[\]\\]/g;

/** The text in pieces, of which every second one is what was typed. */
export const cutAtMatches = (text: string, typed: string) =>
  typed ? text.split(new RegExp(`(${typed.replace(SPECIAL, '\\$&')})`, 'i')) : [text];
