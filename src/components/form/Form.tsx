import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { BaseComponent } from '@/i18n/BaseComponent';
import { Alert } from '@/platform/Alert';
import { focusedElement } from '@/platform/TextInput';
import { Toast } from '../Toast';
import { checkField, checkItself, isMissing, type Problem } from './checkField';
import { Fields } from './Fields';
import { isEmail, isPhone } from './rules';
import { FieldContext, type Field, type FieldTable } from './useField';

const locale = BaseComponent.getLocale();

/** Until the toast stands and the keyboard may come up again. */
const FOCUS_DELAY_MS = 200;

/** What a screen spreads onto a row, before the row's own properties. */
export interface FormField<Value> {
  ref: string | number;
  value: Value;
  validator?: (value?: string | number | null) => boolean;
  errorInfo?: string;
  disabled: boolean;
  editable: boolean;
  arrow: string;
}

const isEmptyOrEmail = (value?: string | number | null) => !value || isEmail(String(value));
const isEmptyOrPhone = (value?: string | number | null) => !value || isPhone(String(value));

/** A long form may have several rows of the same name: the one that is meant shows. Phones cannot. */
interface BrowserRow {
  scrollIntoView?: (to: ScrollIntoViewOptions) => void;
}

interface FormProps {
  children?: ReactNode;
}

/**
 * The fields of a screen, in two roles. Drawn around rows, `<Form ref={rows}>`, it knows them. Made
 * by `new Form(readonly)`, it hands each row its properties and checks what the other one knows:
 * `form.validateFields(rows.current, (failed) => …)`.
 */
export class Form extends Component<FormProps> {
  static override contextType = FieldContext;

  readonly: boolean;
  /** The next running number. */
  id = 0;
  isComplete = true;
  readonly fields = new Fields(() => this.context as FieldTable | null);

  constructor(given: boolean | FormProps = false) {
    super(typeof given === 'boolean' ? {} : given);
    this.readonly = given === true;
  }

  ref = () => this.id++;
  isEmail = isEmail;
  isPhone = isPhone;

  getField = <Value,>(value?: Value, kind?: string, name?: string | number): FormField<Value> => {
    const field = {
      ref: name || this.ref(),
      value: value as Value,
      disabled: this.readonly,
      editable: !this.readonly,
      arrow: this.readonly ? '' : 'horizontal',
    };
    switch (kind?.toLowerCase()) {
      case 'email':
        return { ...field, validator: isEmptyOrEmail, errorInfo: locale.form_emailErrorInfo };
      case 'phone':
        return { ...field, validator: isEmptyOrPhone, errorInfo: locale.form_phoneErrorInfo };
      default:
        return field;
    }
  };

  /**
   * Checks every row of a drawn form in the order of the screen and shows the first problem. A form
   * that is no longer drawn is never complete.
   */
  validateFields(drawn: Form | null, callback?: (failed: boolean) => void): boolean {
    this.isComplete = !!drawn;
    this.validate(drawn?.fields.list() ?? []);
    callback?.(!this.isComplete);
    return this.isComplete;
  }

  validate(fields: readonly Field[]) {
    for (const field of fields) {
      this.report(checkItself(field), field);
      const { problem, isWrong } = checkField(field);
      // Of the filled rows only the first wrong one is marked here: they all judge their own value.
      const { value } = field.props;
      const isFilled = !!value && !isMissing(value);
      if (isWrong !== undefined && (this.isComplete || !isWrong || !isFilled)) {
        field.setError?.(isWrong);
      }
      this.report(problem, field);
    }
  }

  private report(problem: Problem | undefined, field: Field) {
    if (!problem || !this.isComplete) return;
    this.isComplete = false;
    (field.view.current as BrowserRow | null)?.scrollIntoView?.({ block: 'nearest' });
    if (problem.toast === undefined) {
      Alert.alert(problem.message);
      return;
    }
    Toast.info(problem.message, problem.toast);
    const focused = focusedElement();
    setTimeout(() => {
      // Whoever has gone on to another input is typing there.
      if (focusedElement() === focused) field.focus?.();
    }, FOCUS_DELAY_MS);
  }

  override render() {
    return (
      <FieldContext value={this.fields}>
        <View>{this.props.children}</View>
      </FieldContext>
    );
  }
}
