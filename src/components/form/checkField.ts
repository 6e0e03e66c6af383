import { BaseComponent } from '@/i18n/BaseComponent';
import type { Field, FieldProps } from './useField';

const locale = BaseComponent.getLocale();

export interface Problem {
  message: string;
  /** The seconds for which a toast shows the message; an alert shows it where they are absent. */
  toast?: number;
}

interface Finding {
  problem?: Problem;
  /** What becomes of the row's own error mark. */
  isWrong?: boolean;
}

export const isMissing = (value: unknown) =>
  value === undefined || value === null || (value as { length?: number }).length === 0;

/** Whoever typed only blanks has answered nothing. */
const isBlank = (value: unknown) => !value || (typeof value === 'string' && !value.trim());

const fails = ({ validator, value }: FieldProps) => !!validator && !validator(value as never);

const textOf = (content: unknown) =>
  typeof content === 'string' || typeof content === 'number' ? String(content) : '';

/** "请输入姓名"; English words need a blank between them. */
export const ask = (hint: string, name: string) =>
  /\w$/.test(hint) ? `${hint} ${name}` : hint + name;

function checkInput(kind: string, props: FieldProps): Finding {
  const { value, errorInfo = '', optional, hint, label, placeholder = '' } = props;
  if (!optional && isBlank(value)) {
    const name = (kind === 'InputItem' && label) || placeholder;
    return { problem: { message: hint || ask(locale.form_enterHint, name) }, isWrong: true };
  }
  if (!value || !fails(props)) return { isWrong: false };
  return { problem: { message: errorInfo }, isWrong: true };
}

function checkPicker({ value, optional, title = '' }: FieldProps): Finding {
  if (!isMissing(value) || optional) return { isWrong: false };
  return { problem: { message: ask(locale.form_selectHint, title) }, isWrong: true };
}

function checkListItem(props: FieldProps): Finding {
  const { value, errorInfo = '', optional, extra, label = '' } = props;
  if (fails(props)) return { problem: { message: errorInfo }, isWrong: true };
  // Most rows of a list hold no value at all, so only those that say so must have one.
  const isRequired = optional !== undefined && !optional;
  if (!isRequired || !isMissing(value)) return { isWrong: false };
  const message = textOf(extra) || ask(locale.form_selectHint, label);
  return { problem: { message }, isWrong: true };
}

function checkTextInput(props: FieldProps): Finding {
  const { value, errorInfo = '', optional, placeholder = '' } = props;
  if (!optional && isBlank(value))
    return { problem: { message: ask(locale.form_enterHint, placeholder), toast: 1 } };
  return value && fails(props) ? { problem: { message: errorInfo, toast: 3 } } : {};
}

/** What a form finds out about one field. */
export function checkField({ getType, props }: Field): Finding {
  const kind = getType();
  switch (kind) {
    case 'InputItem':
    case 'TextAreaItem':
      return checkInput(kind, props);
    case 'Picker':
    case 'DatePicker':
      return checkPicker(props);
    case 'ListItem':
      return checkListItem(props);
    case 'TextInput':
      return checkTextInput(props);
    default:
      return {};
  }
}

/** Some fields know by themselves whether they are in order. */
export function checkItself({ props }: Field): Problem | undefined {
  const validator = props.validator as (() => boolean) | undefined;
  if (!props.isValidator?.() || !validator || validator()) return undefined;
  return { message: props.errorInfo ?? '', toast: 3 };
}
