import { useRef } from 'react';
import { Form } from './Form';

/** `rows` goes to the drawn form; the check tells the user what is missing. */
export function useForm() {
  const rows = useRef<Form>(null);
  return { rows, isComplete: () => !!rows.current?.validateFields(rows.current) };
}
