/** Roughly, in Chinese characters; two others take the place of one. */
export const textWidth = (text: string) =>
  text.length - 0.45 * (text.match(/[^\u2e80-\uffff]/g)?.length ?? 0);
