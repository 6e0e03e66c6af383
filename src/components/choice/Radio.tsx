/*
 * Two shapes of a radio button: a label with a mark, and a list row with the mark as its extra.
 * Both leave the choice to `useChoice` in its 'radio' form, where a second press does not take the
 * tick away. Nothing here ties radios into a group, so an owner that wants one choice among
 * several has to pass `checked` to each.
 */
import { isValidElement, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { Icon } from '../Icon';
import { ListItem } from '../list/ListItem';
import { PressBox } from '../PressBox';
import { PRESSED, radioStyles, type RadioStyles } from './styles';
import { useChoice, type ChoiceProps } from './useChoice';

interface MarkProps {
  checked: boolean;
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
}

/** A tick that keeps its place while it is not shown. */
function RadioMark({ checked, disabled, style }: MarkProps) {
  // The opacity comes last, so a style from the caller cannot bring the hidden tick into sight.
  if (!checked) return <Icon icon="0xe676" style={[style, { opacity: 0 }]} />;
  return <Icon icon="0xe676" size={18} color={disabled ? '#ddd' : '#fa5e5b'} style={style} />;
}

export interface RadioProps extends ChoiceProps {
  children?: ReactNode;
  /** Laid over the mark. */
  style?: StyleProp<TextStyle>;
  /**
   * Used instead of `radioStyles`, not merged with it.
   */
  styles?: RadioStyles;
}

export function Radio({ styles = radioStyles, style, children, ...props }: RadioProps) {
  // `style` is kept out for the mark; the other props stay together, so that a missing `checked`
  // can be told from an undefined one.
  const { shown, handleClick, state } = useChoice('radio', props);
  return (
    <PressBox
      {...state}
      onPress={handleClick}
      style={({ pressed }) => [styles.line, pressed && PRESSED]}
    >
      <RadioMark checked={shown} disabled={props.disabled} style={style} />
      {isValidElement(children) ? children : <Text style={styles.label}>{children}</Text>}
    </PressBox>
  );
}

export interface RadioItemProps extends ChoiceProps {
  children?: ReactNode;
  /**
   * Goes to the row, unlike the `style` of `Radio`, which goes to the mark; here `radioStyle` does
   * that.
   */
  style?: StyleProp<ViewStyle>;
  radioStyle?: StyleProp<TextStyle>;
  styles?: RadioStyles;
}

/** A list row that is chosen as a whole. */
export function RadioItem({ styles = radioStyles, children, ...props }: RadioItemProps) {
  const { disabled, style, radioStyle } = props;
  const { shown, handleClick, state } = useChoice('radio', props);
  return (
    <ListItem
      {...state}
      style={style}
      onClick={handleClick}
      extra={<RadioMark checked={shown} disabled={disabled} style={radioStyle} />}
    >
      {isValidElement(children) ? (
        children
      ) : (
        <Text numberOfLines={1} style={[styles.rowLabel, disabled && styles.disabledLabel]}>
          {children}
        </Text>
      )}
    </ListItem>
  );
}

Radio.RadioItem = RadioItem;
