/*
 * Three shapes of a tick box over one logic: a mark with a label, a consent line and a list row.
 * Each gives its props to `useChoice`, draws the `shown` it gets back, and puts `state` and
 * `handleClick` on the surrounding press area, so that a tap beside the mark counts too. The
 * latter two are also reached as properties of `Checkbox`.
 */
import { isValidElement, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { ListItem, type ListItemProps } from '../list/ListItem';
import { PressBox } from '../PressBox';
import { CheckMark } from './CheckMark';
import { checkboxStyles, PRESSED, type CheckboxStyles } from './styles';
import { useChoice, type ChoiceProps } from './useChoice';

export interface CheckboxProps extends ChoiceProps {
  /** Puts the mark at the right end, after the label. */
  right?: boolean;
  children?: ReactNode;
  /** Says what a mark without a label is for. */
  'aria-label'?: string;
  /**
   * Takes the place of the default table as a whole, without merging; spread `checkboxStyles` into
   * it to keep the rest.
   */
  styles?: CheckboxStyles;
}

export function Checkbox({ styles = checkboxStyles, right, children, ...props }: CheckboxProps) {
  // The props go on as one object because a `checked` that is present but undefined still leaves
  // the decision to the owner, while a missing one lets the box tick by itself. Passing `checked:
  // props.checked` would blur the two.
  const { shown, handleClick, state } = useChoice('checkbox', props);
  const mark = (
    <CheckMark checked={shown} disabled={props.disabled} checkedStyle={styles.checked} />
  );
  // Strings, numbers and arrays, such as words beside a link, are no single element and need a
  // Text around them, as React Native cannot draw bare strings in a view. An element is drawn as
  // it stands. With no children the mark stands alone, and `aria-label` has to name it.
  const text = children !== undefined && !isValidElement(children);
  return (
    <PressBox
      {...state}
      onPress={handleClick}
      aria-label={props['aria-label']}
      style={({ pressed }) => [
        styles.line,
        right && { justifyContent: 'space-between' },
        pressed && PRESSED,
      ]}
    >
      {!right && mark}
      {text ? <Text style={styles.label}>{children}</Text> : children}
      {right && mark}
    </PressBox>
  );
}

export interface AgreeItemProps extends ChoiceProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<TextStyle>;
  styles?: CheckboxStyles;
}

/** A consent: the whole line ticks the box, except for links in its text. */
export function AgreeItem({ styles = checkboxStyles, children, ...props }: AgreeItemProps) {
  const { shown, handleClick, state } = useChoice('checkbox', props);
  return (
    <PressBox
      {...state}
      onPress={handleClick}
      style={({ pressed }) => [styles.agreeLine, props.style, pressed && PRESSED]}
    >
      <CheckMark
        checked={shown}
        disabled={props.disabled}
        checkedStyle={styles.checked}
        style={[styles.agreeMark, props.checkboxStyle]}
      />
      {isValidElement(children) ? (
        <View style={{ flex: 1 }}>{children}</View>
      ) : (
        <Text style={styles.agreeText}>{children}</Text>
      )}
    </PressBox>
  );
}

export interface CheckboxItemProps
  extends ChoiceProps, Pick<ListItemProps, 'children' | 'extra' | 'line' | 'style' | 'onClick'> {
  checkboxStyle?: StyleProp<TextStyle>;
  styles?: CheckboxStyles;
}

/** A list row that is ticked as a whole. */
export function CheckboxItem({ styles = checkboxStyles, ...props }: CheckboxItemProps) {
  const { children, extra, line, style, disabled, onClick, checkboxStyle } = props;
  const { shown, handleClick, state } = useChoice('checkbox', props);
  return (
    <ListItem
      {...state}
      wrap
      extra={extra}
      line={line}
      style={style}
      onClick={(event) => {
        // The choice is handled before the caller's `onClick`, which adds to the tick and does not
        // replace it.
        handleClick();
        onClick?.(event);
      }}
      thumb={
        <CheckMark
          checked={shown}
          disabled={disabled}
          checkedStyle={styles.checked}
          style={checkboxStyle}
        />
      }
    >
      {children}
    </ListItem>
  );
}

// TypeScript accepts such properties on a function declared in the same module, so
// `Checkbox.AgreeItem` is typed without a cast.
Checkbox.AgreeItem = AgreeItem;
Checkbox.CheckboxItem = CheckboxItem;
