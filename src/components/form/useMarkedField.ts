import { useState } from 'react';
import { checkField } from './checkField';
import { useField, type Field } from './useField';

/**
 * For a row that is pressed, not typed into. Answers whether it is to be marked: after the check of
 * the form found a problem with it, for as long as there is one.
 */
export function useMarkedField(field: Omit<Field, 'setError'>) {
  const [isMarked, setError] = useState(false);
  useField({ ...field, setError });
  return isMarked && !!checkField(field).problem;
}
