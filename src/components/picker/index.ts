export { DatePicker, formatFn, getProps, type DatePickerProps } from './DatePicker';
export { Picker, type PickerProps } from './Picker';
export type { PickerOption, PickerValue } from './options';
