/*
 * Offers random names made of letters, and a length conversion that leaves out zero.
 */
import { pageFramework } from '../pageFramework';

/**
 * A radix of 16 uses only A to P.
 */
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const below = (limit: number) => Math.floor(Math.random() * limit);

/** For names within a page; nothing that must not be guessed. */
function uuid(length = 8, radix = 16) {
  if (length) {
    const letter = () => LETTERS[below(radix || LETTERS.length)];
    return Array.from({ length }, letter).join('');
  }
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const number = below(16);
    return LETTERS[place === 'x' ? number : (number & 3) | 8]!;
  });
}

export const kitUtils = {
  uuid,
  pxTransform: (length: number) => (length ? pageFramework.pxTransform(length) : ''),
};
