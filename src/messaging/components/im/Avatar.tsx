/*
 * Draws one face for a C2C conversation, or up to four small ones in a grey circle for other
 * types. Each picture address is built from the client's config, so a face without config is a
 * plain view of the same size. A wrapper is added only when the caller wants a press or a style of
 * its own.
 */
import { memo } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Picture } from '@/platform/Picture';
import { imClient, imDisplayFormat } from '../../core';
import type { IMConversationType } from '../../core/records';

/**
 * memo compares these shallowly: an array, style or function made anew on each draw makes the
 * avatar draw again.
 */
interface Props {
  conversationType?: IMConversationType;
  faceUrlPath?: string;
  /** For a group: the faces of its members, of which four show. */
  groupFaceUrlPaths?: readonly string[];
  imgSize?: number;
  avatarContainerStyles?: StyleProp<ViewStyle>;
  onClick?: () => void;
}

/**
 * A group without faces shows as the bare grey circle.
 */
const NONE: readonly string[] = [];

function Face({ path, style }: { path?: string; style: StyleProp<ImageStyle> }) {
  const { config } = imClient;
  if (!config) return <View style={style as StyleProp<ViewStyle>} />;
  return <Picture uri={imDisplayFormat.getFaceImgUrl(config.faceUrl, path, '60')} style={style} />;
}

/** Half as large where there are several; the first of three has a line for itself. */
function Faces({ paths, size }: { paths: readonly string[]; size: number }) {
  // At size 40 a single face is 40 wide, several are 20 each. With three, the first gets margins
  // of 10 on both sides and so fills a line of 40, and the other two wrap below it.
  const side = paths.length > 1 ? size / 2 : size;
  const square = { width: side, height: side };
  const first = paths.length === 3 ? { ...square, marginHorizontal: size / 4 } : square;
  return paths
    .slice(0, 4)
    .map((path, index) => <Face key={index} path={path} style={index ? square : first} />);
}

/** The face of a user, or those of a group in one circle. */
export const Avatar = memo(function Avatar(props: Props) {
  const { conversationType = 'C2C', faceUrlPath, groupFaceUrlPaths = NONE } = props;
  const { imgSize = 40, avatarContainerStyles, onClick } = props;
  const circle = { width: imgSize, height: imgSize, borderRadius: imgSize / 2 };
  const face =
    conversationType === 'C2C' ? (
      <Face path={faceUrlPath} style={[styles.ground, circle]} />
    ) : (
      <View style={[styles.ground, styles.group, circle]}>
        <Faces paths={groupFaceUrlPaths} size={imgSize} />
      </View>
    );
  if (!onClick && !avatarContainerStyles) return face;
  const style = [styles.box, avatarContainerStyles];
  // Without a handler no press area is made, so a pressable parent such as a list row gets the
  // touch.
  if (!onClick) return <View style={style}>{face}</View>;
  return (
    <Press style={style} onPress={onClick}>
      {face}
    </Press>
  );
});

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  ground: { backgroundColor: '#ebebeb' },
  group: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
