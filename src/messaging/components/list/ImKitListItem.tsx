/*
 * Draws one row of a settings list: a picture or icon, a title with an optional note, a value and
 * an arrow. `ImKitListItem` passes its props whole to small parts, each of which takes what it
 * needs and may draw nothing. Class names are resolved against `listStyles` for the look of the
 * row. The row keeps no state, so a switch only reports the wanted value and changes once the
 * caller passes a new `switchIsCheck`.
 */
import {
  Image,
  View,
  type GestureResponderEvent,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/Icon';
import { PressBox } from '@/components/PressBox';
import { Switch } from '@/components/Switch';
import { Text } from '@/platform/Text';
import { resolveClassStyles, scaled, type ClassList } from '../kitStyles';
import { listStyles } from './listStyles';

interface Props {
  title?: string;
  note?: string;
  /** The address of a picture. */
  thumb?: string;
  /** A glyph of the icon font. */
  iconInfo?: { value?: string; color?: string; size?: number; customStyle?: StyleProp<TextStyle> };
  /** At the right: a text, or else a picture, or else a switch. */
  extraText?: string;
  extraThumb?: string;
  isSwitch?: boolean;
  switchColor?: string;
  /** The caller keeps the state of the switch. */
  switchIsCheck?: boolean;
  /** Only "right" has a picture. */
  arrow?: 'up' | 'down' | 'right';
  /**
   * Holds for the press on the row and for the switch alike.
   */
  disabled?: boolean;
  hasBorder?: boolean;
  /** The title's share of the width, where the rest has 1; what is at the right then stands beside it. */
  titleFlex?: number;
  extraStyle?: StyleProp<ViewStyle>;
  onClick?: (event: GestureResponderEvent) => void;
  onSwitchChange?: (event: { detail: { value: boolean } }) => void;
  className?: ClassList;
}

/**
 * Picture and icon do not exclude each other; with both given, the picture comes first.
 */
const Mark = ({ thumb, iconInfo }: Props) => (
  <>
    {!!thumb && <Image source={{ uri: thumb }} style={listStyles['at-list__item--thumb']} />}
    {!!iconInfo?.value && (
      <Icon
        icon={iconInfo.value}
        color={iconInfo.color}
        size={iconInfo.size ?? 24}
        style={[{ marginRight: scaled(12) }, iconInfo.customStyle]}
      />
    )}
  </>
);

/**
 * A `titleFlex` of 0 counts as none and leaves the share of 1 from the style.
 */
const Title = ({ title, note, titleFlex }: Props) => (
  <View style={[listStyles['at-list__item-content'], !!titleFlex && { flex: titleFlex }]}>
    <Text numberOfLines={1} style={listStyles['item-content__info-title-text']}>
      {title}
    </Text>
    {!!note && (
      <Text numberOfLines={1} style={listStyles['item-content__info-note-text']}>
        {note}
      </Text>
    )}
  </View>
);

/**
 * The first match wins: with `extraText` '人' and `isSwitch` the text is shown, with '' the search
 * goes on to the picture and then the switch.
 */
function Value({ extraText, extraThumb, isSwitch, ...props }: Props) {
  if (extraText)
    return (
      <Text numberOfLines={1} style={listStyles['item-extra__info-text']}>
        {extraText}
      </Text>
    );
  if (extraThumb)
    return (
      <Image
        source={{ uri: extraThumb }}
        resizeMode="contain"
        style={listStyles['item-extra__image']}
      />
    );
  // Without any of the three the space at the right stays, as the view around this is drawn
  // regardless.
  if (!isSwitch) return null;
  return (
    <Switch
      label={props.title}
      color={props.switchColor ?? '#6190E8'}
      isOn={props.switchIsCheck ?? false}
      disabled={props.disabled ?? false}
      onChange={(value) => props.onSwitchChange?.({ detail: { value } })}
    />
  );
}

/**
 * 'up' and 'down' get an empty box as large as the picture, so values line up with those of rows
 * that have one.
 */
const Arrow = ({ arrow }: Props) => (
  <View style={[listStyles['item-extra__icon'], listStyles['item-extra__icon-img']]}>
    {arrow === 'right' && (
      <Image
        source={require('./assets/arrow_right.png') as ImageSourcePropType}
        style={listStyles['item-extra__icon-img']}
      />
    )}
  </View>
);

/** A row of settings: what it is at the left, its value, picture or switch at the right. */
export function ImKitListItem(props: Props) {
  const { note, arrow, disabled = false, hasBorder = true, titleFlex, onClick } = props;
  // Later entries win, so the caller's `className` comes last. In the object a name counts only
  // while its value is truthy; the text of `note` merely switches its class on.
  const classes = [
    'at-list__item',
    'at-list__item-container',
    {
      'at-list__item--multiple': note,
      'at-list__item--disabled': disabled,
      'at-list__item--no-border': !hasBorder,
    },
    props.className,
  ];
  const style = resolveClassStyles(classes, listStyles);
  // By default title and value share the free width 1 to 0.5, with the value at the far right. A
  // `titleFlex` of 3 makes it 3 to 1 and lets the value start right beside the title.
  const extraFlex: ViewStyle = titleFlex
    ? { flex: 1, justifyContent: 'flex-start' }
    : { flex: 0.5 };
  const content = (
    <>
      <Mark {...props} />
      <Title {...props} />
      <View style={[listStyles['item-extra'], extraFlex, props.extraStyle]}>
        <Value {...props} />
      </View>
      {!!arrow && <Arrow {...props} />}
    </>
  );
  // A row without a handler is a plain view and does not react to presses; its switch still works.
  if (!onClick) return <View style={style}>{content}</View>;
  return (
    <PressBox
      disabled={disabled}
      onPress={onClick}
      style={({ pressed }) => [style, pressed && { backgroundColor: 'rgba(0,0,0,0.05)' }]}
    >
      {content}
    </PressBox>
  );
}
