export {
  AgreeItem,
  Checkbox,
  CheckboxItem,
  type AgreeItemProps,
  type CheckboxItemProps,
  type CheckboxProps,
} from './Checkbox';
export { Radio, RadioItem, type RadioItemProps, type RadioProps } from './Radio';
export type { ChangeRecord, ChoiceHandle } from './useChoice';
