import type { RefObject } from 'react';
import type { Field, FieldTable } from './useField';

/** The bit of `compareDocumentPosition` that says: the other element comes later. */
const FOLLOWING = 4;

/**
 * Rows make themselves known when they appear, and a row that appears later may stand between
 * others: their elements know the order. Where they don't, in tests, that of appearance has to do.
 */
export function inScreenOrder(fields: readonly Field[]): Field[] {
  return [...fields].sort((one, other) => {
    const element = one.view.current as Partial<Node> | null;
    const next = other.view.current as Node | null;
    if (!element?.compareDocumentPosition || !next) return 0;
    return element.compareDocumentPosition(next) & FOLLOWING ? -1 : 1;
  });
}

/** The rows drawn inside one form. */
export class Fields implements FieldTable {
  private fields = new Set<RefObject<Field>>();

  /** The form around this one learns of the rows too. */
  constructor(private outer: () => FieldTable | null) {}

  add(field: RefObject<Field>) {
    this.fields.add(field);
    this.outer()?.add(field);
  }

  remove(field: RefObject<Field>) {
    this.fields.delete(field);
    this.outer()?.remove(field);
  }

  list = () => inScreenOrder([...this.fields].map(({ current }) => current));
}
