import { Children, isValidElement, useRef, useState, type ReactNode } from 'react';
import {
  View,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { FieldContext, useField, type FieldProps } from '../form/useField';
import { Press } from '../Press';
import { COLORS, ROW_GROWTH, theme } from '../theme';
import { ClearButton } from './ClearButton';
import { ErrorMark } from './ErrorMark';
import { formatText, grouped, lengthLimit, withoutGroups } from './format';
import { inputItemStyles, labelWidth, type InputItemStyles } from './styles';
import { useTyping } from './useTyping';

type Value = string | number | null;

type HandedOn = Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'onChange' | 'onChangeText' | 'onFocus' | 'onBlur' | 'style'
>;

export interface InputItemProps
  extends
    Omit<HandedOn, 'children' | 'placeholder'>,
    Pick<FieldProps, 'errorInfo' | 'hint' | 'placeholder' | 'optional' | 'isValidator'> {
  /** The label. */
  children?: ReactNode;
  /** "text", "bankCard", "phone", "number", "password" or the name of a keyboard. */
  type?: string;
  /** Given, also as nothing, the row shows what the caller hands back after each change. */
  value?: Value;
  defaultValue?: string;
  validator?: (text: string) => boolean;
  /** The label's width in characters. */
  labelNumber?: number;
  extra?: ReactNode;
  onExtraClick?: () => void;
  onErrorClick?: () => void;
  clear?: boolean;
  disabled?: boolean;
  /** No line below the row. */
  last?: boolean;
  focused?: boolean;
  onChange?: (text: string) => void;
  onFocus?: (value?: Value) => void;
  onBlur?: (value?: Value) => void;
  style?: StyleProp<ViewStyle>;
  styles?: InputItemStyles;
  getType?: () => string;
  /** What a form hands out with its fields; rows that can be opened show it. */
  arrow?: string;
  /** The name that a form hands out with its fields; a row finds its form without it. */
  ref?: string | number;
}

const KEYBOARDS = new Set<string>([
  'default',
  'email-address',
  'numeric',
  'phone-pad',
  'ascii-capable',
  'numbers-and-punctuation',
  'url',
  'number-pad',
  'name-phone-pad',
  'decimal-pad',
  'twitter',
  'web-search',
] satisfies KeyboardTypeOptions[]);

function keyboardOf(type: string) {
  if (type === 'number' || type === 'bankCard') return 'numeric';
  return KEYBOARDS.has(type) ? (type as KeyboardTypeOptions) : 'default';
}

const textOf = (content: ReactNode) =>
  Children.toArray(content)
    .filter((part) => typeof part === 'string' || typeof part === 'number')
    .join('');

/** The text of the row, whether it is wrong, and what the form around the row learns of it. */
function useContent(props: InputItemProps) {
  const { type = 'text', value, defaultValue, maxLength, validator, onChange } = props;
  const view = useRef<View>(null);
  const [typed, setTyped] = useState(defaultValue);
  const [flag, setFlag] = useState(false);
  const isControlled = 'value' in props;
  const fails = (text: Value) => !!validator && !validator(withoutGroups(type, text) as string);

  const report = (text: string) => {
    setFlag(fails(text));
    setTyped(text);
    onChange?.(text);
  };
  const { input, isUnfinished, inputProps } = useTyping({
    value: isControlled ? grouped(type, String(value ?? '')) : undefined,
    format: (text) => formatText(type, text, maxLength),
    onText: (text) => report(withoutGroups(type, text)),
    onSelectionChange: props.onSelectionChange,
  });
  const clear = () => {
    if (!isControlled) input.current?.clear();
    report('');
  };

  const text = isControlled ? value : typed;
  useField({
    getType: props.getType ?? InputItem.getType,
    props: { ...props, value: withoutGroups(type, text), label: textOf(props.children) },
    view,
    setError: setFlag,
    focus: () => input.current?.focus(),
  });

  const hasValue = value !== undefined && value !== null && value !== '';
  const isEmpty = !text && text !== 0;
  // What had to be filled in may need no answer any more.
  const isMarked = flag && !(isEmpty && props.optional);
  const isWrong = !isUnfinished && (hasValue ? fails(value) : isMarked);
  return { view, input, inputProps, isWrong, isEmpty, clear };
}

/** For screen readers in the browser; the phone's have no such word. */
const invalid = (isWrong: boolean) => ({ 'aria-invalid': isWrong || undefined });

type PartProps = InputItemProps & { styles: InputItemStyles };

function Label({ children, labelNumber = 4, styles }: PartProps) {
  if (!Children.count(children)) return null;
  const width = labelWidth(labelNumber);
  return isValidElement(children) ? (
    <View style={{ width, marginRight: theme.space.s }}>{children}</View>
  ) : (
    <Text numberOfLines={2} maxFontSizeMultiplier={ROW_GROWTH} style={[styles.label, { width }]}>
      {children}
    </Text>
  );
}

function Extra({ extra, onExtraClick, styles }: PartProps) {
  if (extra === undefined || extra === null || extra === '') return null;
  const text = textOf(extra);
  const width = text.length * theme.font.heading;
  const content = text ? <Text style={[styles.extra, { width }]}>{text}</Text> : extra;
  return onExtraClick ? <Press onPress={onExtraClick}>{content}</Press> : content;
}

/** A row to type one line into: a label, the input, something after it, and a mark when wrong. */
export function InputItem({ styles = inputItemStyles, ...props }: InputItemProps) {
  const { view, input, inputProps, isWrong, isEmpty, clear } = useContent(props);
  const [isEditing, setEditing] = useState(false);
  const { type = 'text', value, errorInfo, onFocus, onBlur } = props;
  const editable = props.editable !== false && !props.disabled;
  // These mean something else to the input, or nothing good.
  const handedOn = { ...props, children: undefined, disabled: undefined, onChange: undefined };
  if ('value' in props) handedOn.defaultValue = undefined;
  const isExplained = isWrong && !isEmpty && !!errorInfo;
  return (
    <View ref={view} style={[styles.row, props.last && { borderBottomWidth: 0 }, props.style]}>
      <Label {...props} styles={styles} />
      <View style={styles.field}>
        <FieldContext value={null}>
          <TextInput
            aria-label={textOf(props.children) || props.placeholder}
            maxFontSizeMultiplier={ROW_GROWTH}
            placeholderTextColor={isWrong ? COLORS.textWrong : theme.color.textPlaceholder}
            {...handedOn}
            {...inputProps}
            {...invalid(isWrong)}
            ref={input}
            style={[styles.input, isWrong && styles.wrong, isExplained && styles.explained]}
            maxLength={lengthLimit(type, props.maxLength)}
            keyboardType={keyboardOf(type)}
            secureTextEntry={type === 'password'}
            editable={editable}
            autoFocus={props.focused || props.autoFocus}
            onFocus={() => {
              setEditing(true);
              onFocus?.(value);
            }}
            onBlur={() => {
              setEditing(false);
              onBlur?.(value);
            }}
          />
        </FieldContext>
        {isExplained && (
          <Text numberOfLines={1} style={styles.message}>
            {errorInfo}
          </Text>
        )}
      </View>
      {isEditing && editable && props.clear !== false && !isEmpty && (
        <ClearButton onPress={clear} />
      )}
      <Extra {...props} styles={styles} />
      {isWrong && <ErrorMark onPress={props.onErrorClick} style={styles.errorMark} />}
    </View>
  );
}

InputItem.getType = () => 'InputItem';
