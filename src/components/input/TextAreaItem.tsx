import { useRef, useState } from 'react';
import {
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/platform/Text';
import { TextInput, type InputElement } from '@/platform/TextInput';
import { FieldContext, useField, type FieldProps } from '../form/useField';
import { forText, theme } from '../theme';
import { ClearButton } from './ClearButton';
import { ErrorMark } from './ErrorMark';
import { AREA_LINE, AREA_PADDING, labelWidth, textAreaStyles, type TextAreaStyles } from './styles';

const LINE_HEIGHT = 24;
const LEAST_HEIGHT = 45;
/** Two lines below the space above them. */
const LEAST_HEIGHT_OF_LINES = 51;

export interface TextAreaItemProps
  extends
    Omit<TextInputProps, 'children' | 'value' | 'onChange' | 'placeholder' | 'rows'>,
    Pick<FieldProps, 'validator' | 'errorInfo' | 'hint' | 'placeholder' | 'optional'> {
  title?: string;
  /** The title's width in characters; without it the title takes what it needs. */
  labelNumber?: number;
  /** Given, also as nothing, the row shows what the caller hands back after each change. */
  value?: string | null;
  /** The visible lines. */
  rows?: number;
  /** Grows with the text. */
  autoHeight?: boolean;
  /** The most characters that can be typed; 0 stands for no limit. */
  count?: number;
  error?: boolean;
  onErrorClick?: () => void;
  clear?: boolean;
  disabled?: boolean;
  /** No line below the row. */
  last?: boolean;
  onChange?: (text: string) => void;
  wrapStyle?: StyleProp<ViewStyle>;
  styles?: TextAreaStyles;
  getType?: () => string;
  /** What a form hands out with its fields; rows that can be opened show it. */
  arrow?: string;
  /** The name that a form hands out with its fields; a row finds its form without it. */
  ref?: string | number;
}

function heightOf({ rows = 1, autoHeight }: TextAreaItemProps): StyleProp<TextStyle> {
  const isOneLine = rows <= 1;
  const height = isOneLine
    ? Math.max(LEAST_HEIGHT, theme.size.listRow)
    : Math.max(LEAST_HEIGHT_OF_LINES, forText(LINE_HEIGHT * rows));
  if (isOneLine && !autoHeight)
    return { height, paddingBottom: height - forText(AREA_LINE) - AREA_PADDING };
  return autoHeight ? { minHeight: height } : { height };
}

/** The text of the row, which the form around it learns too. */
function useText(props: TextAreaItemProps) {
  const view = useRef<View>(null);
  const input = useRef<InputElement>(null);
  const [typed, setTyped] = useState(props.defaultValue ?? '');
  const isControlled = 'value' in props;
  const text = isControlled ? (props.value ?? '') : typed;
  useField({
    getType: props.getType ?? TextAreaItem.getType,
    props: { ...props, value: text },
    view,
    focus: () => input.current?.focus(),
  });
  const change = (changed: string) => {
    setTyped(changed);
    props.onChange?.(changed);
  };
  const clear = () => {
    if (!isControlled) input.current?.clear();
    change('');
  };
  const content = {
    value: isControlled ? text : undefined,
    defaultValue: isControlled ? undefined : props.defaultValue,
  };
  return { view, input, text, content, change, clear };
}

/** A row to type several lines into: a title, the input, a counter, and a mark when wrong. */
export function TextAreaItem({ styles = textAreaStyles, ...props }: TextAreaItemProps) {
  const { view, input, text, content, change, clear } = useText(props);
  const [isEditing, setEditing] = useState(false);
  const { title, labelNumber, rows = 1, autoHeight = false, count = 0, error, errorInfo } = props;
  const editable = props.editable !== false && !props.disabled;
  // These mean something else to the input, or nothing good.
  const handedOn = { ...props, disabled: undefined, rows: undefined, onChange: undefined };
  const clearable = editable && props.clear !== false;
  const isCounted = rows > 1 && count > 0;
  const isExplained = !!error && !!errorInfo;
  return (
    <View
      ref={view}
      style={[
        styles.row,
        props.last && { borderBottomWidth: 0 },
        (isCounted || isExplained) && styles.footed,
        props.wrapStyle,
      ]}
    >
      {!!title && (
        <Text style={[styles.title, !!labelNumber && { width: labelWidth(labelNumber) }]}>
          {title}
        </Text>
      )}
      <FieldContext value={null}>
        <TextInput
          aria-label={title || props.placeholder}
          style={[styles.input, error && styles.wrong, heightOf(props)]}
          {...handedOn}
          {...content}
          ref={input}
          editable={editable}
          onChangeText={change}
          multiline={rows > 1 || autoHeight}
          // A number of lines would keep the phone's input from growing.
          numberOfLines={autoHeight ? undefined : rows}
          maxLength={count > 0 ? count : undefined}
          onFocus={(event) => {
            setEditing(true);
            props.onFocus?.(event);
          }}
          onBlur={(event) => {
            setEditing(false);
            props.onBlur?.(event);
          }}
        />
      </FieldContext>
      {clearable && (
        <View style={styles.clear}>{isEditing && !!text && <ClearButton onPress={clear} />}</View>
      )}
      {error && <ErrorMark onPress={props.onErrorClick} style={styles.errorMark} />}
      {isExplained && <Text style={styles.message}>{errorInfo}</Text>}
      {isCounted && <Text style={styles.counter}>{`${text.length} / ${count}`}</Text>}
    </View>
  );
}

TextAreaItem.getType = () => 'TextAreaItem';
