import { phoneDigits } from './phone';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Half of an emoji is no text: servers refuse it. */
const cut = (text: string, length: number) => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');

/** What a row of a type makes of the typed text. */
export function formatText(type: string, typed: string, maxLength = 0): string {
  switch (type) {
    case 'text':
      return maxLength > 0 ? cut(typed, maxLength) : typed;
    case 'number':
      return digitsOf(typed);
    // Copied numbers of certificates and cards have blanks between their groups; the real ones have none.
    case 'document':
      return typed.replace(/\s/g, '');
    case 'bankCard': {
      const digits = digitsOf(typed);
      return (maxLength > 0 ? digits.slice(0, maxLength) : digits).replace(/(\d{4})(?=\d)/g, '$1 ');
    }
    case 'phone': {
      const digits = phoneDigits(typed);
      return (maxLength > 0 ? digits.slice(0, 11) : digits)
        .replace(/^(\d{3})(?=\d)/, '$1 ')
        .replace(/^(\d{3} \d{4})(?=\d)/, '$1 ');
    }
    default:
      return typed;
  }
}

const isGrouped = (type: string) => type === 'phone' || type === 'bankCard';

/** Rows that group digits cut them too: what is pasted may hold more than the number. */
export const lengthLimit = (type: string, maxLength?: number) =>
  isGrouped(type) ? undefined : maxLength || undefined;

/** The blanks between groups of digits are only for the eye. */
export const withoutGroups = <Value>(type: string, value: Value) =>
  isGrouped(type) && typeof value === 'string' ? value.replace(/ /g, '') : value;

/** How a row shows a value; one that is no bare number stays as it is. */
export const grouped = (type: string, value: string) =>
  isGrouped(type) && /^\d+$/.test(value) ? formatText(type, value) : value;

/**
 * Where the cursor stands after an edit: what followed the selection before still follows it, as far
 * as the edit left it there.
 */
export function cursorAfterEdit(before: string, selectionEnd: number, typed: string) {
  let rest = Math.min(before.length - selectionEnd, typed.length);
  while (rest > 0 && !typed.endsWith(before.slice(-rest))) rest--;
  return typed.length - Math.max(rest, 0);
}
