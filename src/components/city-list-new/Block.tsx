/*
 * Draws a titled section: a head with an optional icon, the title and an optional handle at its
 * right end, and below it whatever children it is given. Handle is the pressable piece made for
 * that place, and pictures holds images that can be passed to either of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType, type ViewProps } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { Press } from '../Press';
import { SPACE, TEXT } from '../theme';

/**
 * The bundler resolves require at build time, so each path has to be a plain string and cannot be
 * put together from parts.
 */
export const pictures = {
  position: require('./src/assert/images/position.png') as ImageSourcePropType,
  locating: require('./src/assert/images/position2.png') as ImageSourcePropType,
  history: require('./src/assert/images/history.png') as ImageSourcePropType,
  del: require('./src/assert/images/del.png') as ImageSourcePropType,
  remove: require('./src/assert/images/closed2.png') as ImageSourcePropType,
  hot: require('./src/assert/images/hot.png') as ImageSourcePropType,
  letter: require('./src/assert/images/letter.png') as ImageSourcePropType,
  right: require('./src/assert/images/arrow_right.png') as ImageSourcePropType,
  up: require('./src/assert/images/arrow_up.png') as ImageSourcePropType,
  down: require('./src/assert/images/arrow_down.png') as ImageSourcePropType,
  top: require('./src/assert/images/arrow.png') as ImageSourcePropType,
  hotel: require('./src/assert/images/search_hotel.png') as ImageSourcePropType,
  search: require('./src/assert/images/search_search.png') as ImageSourcePropType,
};

interface HandleProps {
  title: string;
  /** Stands before the title. */
  icon?: ImageSourcePropType;
  /** Stands behind it. */
  arrow?: ImageSourcePropType;
  /**
   * Without it, or with an empty string, the text keeps the look of TEXT.note. The !! in Handle
   * keeps an empty string out of the style list.
   */
  color?: string;
  onPress: () => void;
}

/** What can be done with a block, at the right end of its title. */
export const Handle = ({ title, icon, arrow, color, onPress }: HandleProps) => (
  <Press style={styles.handle} onPress={onPress}>
    {icon && <Picture own={icon} style={styles.icon} />}
    <Text style={[TEXT.note, !!color && { color }]}>{title}</Text>
    {arrow && <Picture own={arrow} style={styles.arrow} />}
  </Press>
);

interface BlockProps extends Pick<ViewProps, 'onLayout'> {
  title: string;
  icon?: ImageSourcePropType;
  /**
   * Comes after the title, whose flex of 1 takes the free room and so pushes it to the right end.
   */
  handle?: ReactNode;
  children?: ReactNode;
}

/** Places under a title. */
export const Block = ({ title, icon, handle, children, onLayout }: BlockProps) => (
  <View style={styles.block} onLayout={onLayout}>
    <View style={styles.head}>
      {icon && <Picture own={icon} style={styles.icon} />}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {handle}
    </View>
    {children}
  </View>
);

export const SIDE = SPACE.m - 3; // the cells have an edge of their own

/**
 * The 3 that SIDE leaves out comes back as padding of the head, so that the title starts at
 * SPACE.m like the drawn part of a cell. The handle is as high as the head, 40, so the full height
 * of the head can be pressed there.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: SIDE },
  head: { height: 40, paddingHorizontal: 3, flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { ...TEXT.body, flex: 1, fontWeight: 'bold' },
  handle: { height: 40, paddingLeft: SPACE.m, flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  arrow: { width: 12, height: 12 },
});
