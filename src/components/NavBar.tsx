/*
 * Draws the bar at the top of a page: a title across the middle, a control on the left that
 * usually goes back, and text, an icon or an own view on the right. The left control and the back
 * key put the same question to the current page, whether it stays, before anything is popped. A
 * caller that passes `onLeftClick` takes over the left control entirely.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useHeading, usePage, type Navigator } from '@/navigation';
import { BackKey } from '@/platform/BackKey';
import { isUnderStatusBar, useTopInset } from '@/platform/StatusBar';
import { Text } from '@/platform/Text';
import { BarIcon } from './BarIcon';
import { Icon } from './Icon';
import { Press } from './Press';
import { COLORS } from './theme';
import { Toast } from './Toast';

export interface NavBarProps {
  title?: ReactNode;
  titleStyle?: StyleProp<ViewStyle>;
  /**
   * Needed for the default left press only; without it and without `onLeftClick` that press closes
   * nothing.
   */
  navigator?: Pick<Navigator, 'pop'>;
  /** In place of the arrow; a blank leaves the control out. */
  leftText?: string;
  leftIcon?: string | number;
  onLeftClick?: () => void;
  rightView?: ReactNode;
  rightText?: string;
  rightIcon?: string | number;
  /** What screen readers call the icon. */
  rightLabel?: string;
  /** As of `BarIcon`. */
  rightDot?: boolean;
  onRightClick?: () => void;
  /** The bar of a popup or sheet: no room for the status bar. */
  onlyBar?: boolean;
  /** Over a picture. */
  transparent?: boolean;
}

export function NavBar(props: NavBarProps) {
  const { title, titleStyle, navigator, leftText, leftIcon = '0xe66e', onLeftClick } = props;
  const { rightView, rightText, rightIcon, rightLabel, rightDot, onRightClick } = props;
  const { onlyBar, transparent } = props;
  const heading = useHeading();
  // Overrides the margin of `styles.bar`, which comes earlier in the style array; with `onlyBar`
  // the margin from the style sheet remains.
  const marginTop = useTopInset(26);
  const page = usePage();
  // Asking has a side effect: the toast goes, whatever the answer. True means that the page keeps
  // itself open; where there is no page the answer is false.
  const staysOnBack = () => {
    Toast.hide();
    return page?.stays() ?? false;
  };
  // With `onLeftClick` the page is not asked and nothing is popped here, so the handler has to
  // close the page itself. The back key does not come through here and never calls that handler.
  const pressLeft = () => {
    if (onLeftClick) {
      Toast.hide();
      onLeftClick();
    } else if (!staysOnBack()) navigator?.pop();
  };
  // An undefined `leftText` gives the icon, ' ' trims to nothing and drops the control, and other
  // text replaces the icon and becomes the label. On the right the first one given wins:
  // `rightView`, then `rightText`, then `rightIcon`. Only a title that is a string gets the
  // heading role and the ref for the focus; an element is drawn as it is.
  return (
    <View style={!transparent && styles.colored}>
      <BackKey onPress={staysOnBack} />
      <View style={[styles.bar, !onlyBar && { marginTop }]}>
        <View style={[styles.title, titleStyle]}>
          {title && typeof title === 'string' ? (
            <Text
              ref={heading}
              role="heading"
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              style={styles.titleText}
            >
              {title}
            </Text>
          ) : (
            title
          )}
        </View>
        {leftText?.trim() !== '' && (
          <Press style={styles.left} onPress={pressLeft} aria-label={leftText ?? '返回'}>
            {leftText ? (
              <Text maxFontSizeMultiplier={1.15} style={styles.text}>
                {leftText}
              </Text>
            ) : (
              <Icon icon={leftIcon} size={20} color="#fff" style={transparent && styles.shaded} />
            )}
          </Press>
        )}
        <View style={styles.right}>
          {rightView}
          {!rightView && rightText && (
            <Press style={styles.rightControl} onPress={onRightClick} aria-label={rightLabel}>
              <Text maxFontSizeMultiplier={1.15} style={styles.text}>
                {rightText}
              </Text>
            </Press>
          )}
          {!rightView && !rightText && rightIcon && (
            <BarIcon icon={rightIcon} label={rightLabel} hasDot={rightDot} onPress={onRightClick} />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  colored: { backgroundColor: COLORS.navBarBg },
  bar: {
    height: 44,
    marginTop: isUnderStatusBar ? 6 : 0,
    flexDirection: 'row',
    alignItems: 'center',
  },
  // Over the whole width, below the controls; a long title ends before it reaches them.
  title: {
    position: 'absolute',
    left: 64,
    right: 64,
    bottom: 7,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
  },
  titleText: {
    color: '#fff',
    fontSize: 18,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  left: { paddingLeft: 12, paddingRight: 30, minHeight: 44, justifyContent: 'center' },
  right: { marginLeft: 'auto', paddingRight: 10 },
  rightControl: { paddingHorizontal: 10, minHeight: 44, justifyContent: 'center' },
  text: { color: '#fff', fontSize: 16 },
  // Pictures may be white, too.
  shaded: { textShadowColor: 'rgba(0,0,0,0.5)', textShadowRadius: 6 },
});
