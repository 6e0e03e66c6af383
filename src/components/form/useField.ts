export { FieldContext, useField } from '@/platform/fields';
export type { Field, FieldProps, FieldTable } from '@/platform/fields';
