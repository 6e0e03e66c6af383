/*
 * Draws a search field over a hint of its own, with an action button beside it. The text belongs
 * to the caller: typing goes out through onChange and comes back as value, while the bar itself
 * remembers only whether the field has the focus. Focus or text makes the bar active, which
 * empties the hint, moves its icon to the left and brings the button in.
 */
import { useState } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/Icon';
import { keepsFocus } from '@/components/keepsFocus';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { ACCENT } from './colors';
import { resolveClassStyles, scaled, type ClassList } from './kitStyles';

interface Props {
  /** The caller keeps the text. */
  value?: string;
  /**
   * Also the name that screen readers give the field, so it is passed on even while the hint is
   * empty.
   */
  placeholder?: string;
  /**
   * 140 when left out.
   */
  maxLength?: number;
  /** Whether the field takes the focus when the bar first shows. */
  focus?: boolean;
  /**
   * Stops typing only; the button still answers a press.
   */
  disabled?: boolean;
  /** Else the button shows while the field is in use. */
  showActionButton?: boolean;
  /**
   * The button reads 搜索 when this is left out.
   */
  actionName?: string;
  fixed?: boolean;
  className?: ClassList;
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Gets the whole new text, which stays in the field only if the caller passes it back as value.
   */
  onChange?: (text: string) => void;
  onFocus?: TextInputProps['onFocus'];
  onBlur?: TextInputProps['onBlur'];
  /** The search key of the keyboard. */
  onConfirm?: TextInputProps['onSubmitEditing'];
  /** A caller that ends the search here clears its text, and dismisses the keyboard. */
  onActionClick?: (event: GestureResponderEvent) => void;
}

/** A hint in the middle, which makes room at the left once the field is in use. */
const Hint = ({ text, isActive }: { text: string; isActive: boolean }) => (
  <View
    aria-hidden
    style={[searchBarStyles['at-search-bar__placeholder-wrap'], !isActive && styles.wide]}
  >
    <Icon icon="0xe671" size={scaled(15)} color={COLORS.textLighter} />
    <Text style={searchBarStyles['at-search-bar__placeholder']}>{text}</Text>
  </View>
);

/** A search field with a button that shows while it is in use. */
export function AtSearchBar({ value = '', placeholder = '搜索', focus = false, ...props }: Props) {
  // Starts from the prop, so a bar that opens with focus has its button from the first draw. Later
  // changes of the prop do not reach this state; only the focus and blur events do.
  const [isFocus, setIsFocus] = useState(focus);
  // With "张" in the field the bar stays active after a blur; with "" it goes back to rest.
  const isActive = isFocus || value !== '';
  const classes = ['at-search-bar', props.fixed && 'at-search-bar--fixed', props.className];
  return (
    <View style={[resolveClassStyles(classes, searchBarStyles), props.customStyle]}>
      <View style={searchBarStyles['at-search-bar__input-cnt']}>
        <Hint text={isActive ? '' : placeholder} isActive={isActive} />
        <TextInput
          value={value}
          aria-label={placeholder}
          autoFocus={focus}
          editable={!props.disabled}
          maxLength={props.maxLength ?? 140}
          returnKeyType="search"
          onChangeText={props.onChange}
          onFocus={(event) => {
            setIsFocus(true);
            props.onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocus(false);
            props.onBlur?.(event);
          }}
          onSubmitEditing={props.onConfirm}
          style={searchBarStyles['at-search-bar__input']}
        />
      </View>
      {(isActive || props.showActionButton) && (
        <Press
          {...keepsFocus}
          style={searchBarStyles['at-search-bar__action']}
          onPress={props.onActionClick}
        >
          <Text style={searchBarStyles['at-search-bar__action-text']}>
            {props.actionName ?? '搜索'}
          </Text>
        </Press>
      )}
    </View>
  );
}

/**
 * Half of it as radius gives round ends. The field itself is 2 * REACH = 12 higher than this, 6
 * above and 6 below.
 */
const HEIGHT = scaled(30);
/** A finger needs more than what is drawn. */
const REACH = 6;

/**
 * The input lies over the hint, so its ground must stay transparent for the hint to show. Its left
 * padding of 31 clears the icon: 10 of padding, 15 of icon and 5 of gap make 30.
 */
const searchBarStyles = StyleSheet.create({
  'at-search-bar': {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(10),
    paddingHorizontal: scaled(10),
    paddingVertical: scaled(8),
    backgroundColor: '#fff',
  },
  'at-search-bar__input-cnt': {
    flex: 1,
    height: HEIGHT,
    flexDirection: 'row',
    borderRadius: HEIGHT / 2,
    backgroundColor: '#f0f0f0',
  },
  'at-search-bar__placeholder-wrap': {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(5),
    paddingHorizontal: scaled(10),
  },
  'at-search-bar__placeholder': { fontSize: scaled(14), color: COLORS.textLight },
  'at-search-bar__input': {
    position: 'absolute',
    top: -REACH,
    left: 0,
    width: '100%',
    height: HEIGHT + 2 * REACH,
    paddingLeft: scaled(31),
    paddingRight: scaled(12),
    paddingVertical: 0,
    fontSize: scaled(14),
    color: COLORS.textBase,
    backgroundColor: 'transparent',
  },
  'at-search-bar__action': {
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: scaled(14),
    borderRadius: HEIGHT / 2,
    backgroundColor: ACCENT,
  },
  'at-search-bar__action-text': { fontSize: scaled(12), color: '#fff' },
});

/**
 * Growing to the full width is what lets the hint centre itself; without it the hint is as wide as
 * its content and sits at the left.
 */
const styles = StyleSheet.create({ wide: { flexGrow: 1 } });
