/*
 * Shows a result as a centred column of picture, title, message and whatever children follow.
 * `pictureOf` chooses the picture from the props, and `noData` switches the picture, title,
 * colours and top distance together. Parts without content are left out, so they take up no room.
 */
import type { ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { COLORS, theme } from '@/components/theme';
import { Text } from '@/platform/Text';
import { pageFramework } from '../../pageFramework';

const success = require('./assert/success.png') as ImageSourcePropType;
const waiting = require('./assert/waiting.png') as ImageSourcePropType;
const failure = require('./assert/failure.png') as ImageSourcePropType;
const notice = require('./assert/notice.png') as ImageSourcePropType;
const nothing = require('./assert/no_data.png') as ImageSourcePropType;

/** By `imgType`; any other number but 0 means success. */
const pictures = [undefined, success, waiting, waiting, failure, notice, nothing];

interface Props {
  /** There is nothing to show: has a picture, a text and a place of its own. */
  noData?: boolean;
  /**
   * 1 is success, 2 and 3 waiting, 4 failure, 5 notice and 6 nothing; 0 counts as not given and
   * leaves the choice to `imgUrl`.
   */
  imgType?: number;
  /** For a picture from elsewhere. */
  imgUrl?: string;
  title?: string;
  /**
   * Shown with `noData`, too, unlike `title`.
   */
  message?: string;
  /** Design length from the top. */
  top?: number;
  /**
   * Stands before the top padding in the style list, so it can replace the background but not
   * `paddingTop`.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The order decides: `noData` beats both others, and a number beats the address. An `imgType` of 9
 * finds no entry and gives success; 0 with an `imgUrl` gives that picture; 0 without one, or with
 * an empty one, gives none.
 */
function pictureOf({ noData, imgType, imgUrl }: Props) {
  if (noData) return nothing;
  if (imgType) return pictures[imgType] ?? success;
  return imgUrl ? { uri: imgUrl } : undefined;
}

/** How something has ended, in the middle of a page. */
export function AntResult(props: Props) {
  const { noData = false, title, message, top = 0, style, children } = props;
  const picture = pictureOf(props);
  // With `noData` a title that was passed is ignored, just as `top` is below, where 200 takes its
  // place.
  const shownTitle = noData ? '暂无数据' : title;
  return (
    <View
      style={[
        styles.block,
        !noData && styles.ground,
        style,
        { paddingTop: pageFramework.pxTransform(noData ? 200 : top) },
      ]}
    >
      {picture && <Image source={picture} style={styles.picture} />}
      {!!shownTitle && <Text style={[styles.title, noData && styles.quiet]}>{shownTitle}</Text>}
      {!!message && <Text style={styles.message}>{message}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  ground: { paddingBottom: theme.space.l, backgroundColor: theme.color.fill },
  picture: { width: 60, height: 60 },
  title: {
    marginTop: theme.space.l,
    paddingHorizontal: theme.space.l,
    fontSize: 21,
    lineHeight: 30,
    color: COLORS.textBase,
    textAlign: 'center',
  },
  quiet: { color: COLORS.textSecondary },
  message: {
    marginTop: theme.space.m,
    paddingHorizontal: theme.space.l,
    fontSize: theme.font.caption,
    color: theme.color.textCaption,
    textAlign: 'center',
  },
});
