/*
 * Draws a bar of three areas: a way back at the left, a title or children in the middle, and up to
 * two icons at the right. The page framework supplies the stack, which decides whether the arrow
 * shows, the default way back and the height of the status bar. Handlers given by the caller go
 * straight to the press areas.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { useHeading } from '@/navigation';
import { Text } from '@/platform/Text';
import { pageFramework } from '../pageFramework';
import { scaled } from './kitStyles';

/** Glyphs of the icon font. */
export const navbarIcons = { IconArrowLeft: '0xe66e', IconMore: '0xe68a' };

type OnPress = (event: GestureResponderEvent) => void;

interface Props {
  /** In place of the children. */
  title?: string;
  /**
   * Shows only while the stack holds more than one page.
   */
  leftIcon?: string;
  /**
   * Stands beside the arrow and shows whatever the length of the stack.
   */
  leftText?: string;
  /** In place of going back. */
  onClickLeftIcon?: OnPress;
  /** The last one on the right; the second stands to its left. */
  rightFirstIcon?: string;
  /**
   * Without an icon its place is not drawn, and its label and handler go unused.
   */
  rightSecondIcon?: string;
  /** What screen readers call the icons. */
  rightFirstLabel?: string;
  rightSecondLabel?: string;
  /**
   * St belongs to the first icon, the outermost; Nd to the second.
   */
  onClickRgIconSt?: OnPress;
  onClickRgIconNd?: OnPress;
  children?: ReactNode;
}

interface RightIconProps {
  icon?: string;
  label?: string;
  onPress?: OnPress;
}

const RightIcon = ({ icon, label, onPress }: RightIconProps) =>
  icon ? (
    <Press style={styles.icon} onPress={onPress} aria-label={label}>
      <Icon icon={icon} size={20} />
    </Press>
  ) : null;

/** The top of a page of the page framework; the app's own screens have another bar. */
export function ImKitNavbar({ leftIcon = navbarIcons.IconArrowLeft, ...props }: Props) {
  // The default calls back() on the framework itself and keeps the press event from reaching it as
  // an argument.
  const { title, leftText, onClickLeftIcon = () => pageFramework.back(), children } = props;
  // Tied to the title alone; a caller that passes children gets no heading from here.
  const heading = useHeading();
  return (
    <View style={styles.bar}>
      <Press aria-label="返回" style={styles.left} onPress={onClickLeftIcon}>
        {pageFramework.stack.length > 1 && <Icon icon={leftIcon} size={20} />}
        {!!leftText && (
          <Text numberOfLines={1} style={styles.leftText}>
            {leftText}
          </Text>
        )}
      </Press>
      <View style={styles.middle}>
        {title ? (
          <Text ref={heading} role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        ) : (
          children
        )}
      </View>
      <View style={styles.right}>
        <RightIcon
          icon={props.rightSecondIcon}
          label={props.rightSecondLabel}
          onPress={props.onClickRgIconNd}
        />
        <RightIcon
          icon={props.rightFirstIcon}
          label={props.rightFirstLabel}
          onPress={props.onClickRgIconSt}
        />
      </View>
    </View>
  );
}

/**
 * Read once, when the module loads. The bar adds it to its height and pads by it, which leaves 49
 * for the content. The sides have equal flex, 2.5 each, so the middle stays centred.
 */
const { statusBarHeight } = pageFramework.systemInfo;

const styles = StyleSheet.create({
  bar: {
    height: 49 + statusBarHeight,
    paddingTop: statusBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#fff',
  },
  left: { flex: 2.5, height: 44, paddingLeft: 10, flexDirection: 'row', alignItems: 'center' },
  leftText: { flexShrink: 1, fontSize: scaled(16) },
  middle: { flex: 4, alignItems: 'center' },
  title: { fontSize: scaled(14), color: '#333' },
  right: { flex: 2.5, flexDirection: 'row', justifyContent: 'flex-end' },
  icon: { padding: 10 },
});
