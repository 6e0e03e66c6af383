import { createContext, useContext, useEffect, type RefObject } from 'react';
import { useLatest } from './useLatest';

/** What the check of a form reads from a row; each kind of row uses some of it. */
export interface FieldProps {
  value?: unknown;
  validator?: (value: never) => boolean;
  errorInfo?: string;
  optional?: boolean | number | string;
  hint?: string;
  placeholder?: string;
  title?: string;
  extra?: unknown;
  /** The label, where it is a text. */
  label?: string;
  isValidator?: () => boolean;
}

export interface Field {
  /** The kind marker: "InputItem", "Picker" and so on. */
  getType: () => string;
  /** What the row was drawn with last. */
  props: FieldProps;
  /** The row's outermost element, by which the rows are put in the order of the screen. */
  view: RefObject<object | null>;
  /** Sets or clears the row's own error mark. */
  setError?: (wrong: boolean) => void;
  focus?: () => void;
}

/** The rows that are drawn inside one form. */
export interface FieldTable {
  add(field: RefObject<Field>): void;
  remove(field: RefObject<Field>): void;
}

/**
 * The form around a row. A row that holds an input of its own draws it inside `null`, so that the
 * form does not check the same text twice.
 */
export const FieldContext = createContext<FieldTable | null>(null);

/** Makes the calling row known to the form around it, for as long as it is drawn. */
export function useField(field: Field) {
  const table = useContext(FieldContext);
  const latest = useLatest(field);
  useEffect(() => {
    table?.add(latest);
    return () => table?.remove(latest);
  }, [table, latest]);
}
