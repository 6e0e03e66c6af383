export { Form, type FormField } from './Form';
export { FieldContext, useField, type Field, type FieldProps, type FieldTable } from './useField';
export { useForm } from './useForm';
