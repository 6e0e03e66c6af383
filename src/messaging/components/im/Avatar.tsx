import { memo } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '../../../components/Press';
import { Picture } from '../../../platform/Picture';
import { imClient, imDisplayFormat } from '../../core';
import type { IMConversationType } from '../../core/records';

interface Props {
  conversationType?: IMConversationType;
  faceUrlPath?: string;
  /** For a group: the faces of its members, of which four show. */
  groupFaceUrlPaths?: readonly string[];
  imgSize?: number;
  avatarContainerStyles?: StyleProp<ViewStyle>;
  onClick?: () => void;
}

const NONE: readonly string[] = [];

function Face({ path, size, style }: { path?: string; size: number; style?: ImageStyle }) {
  const { config } = imClient;
  if (!config) return null;
  const uri = imDisplayFormat.getFaceImgUrl(config.faceUrl, path, '60');
  return <Picture uri={uri} style={[{ width: size, height: size }, style]} />;
}

/** Half as large where there are several; the first of three has a line for itself. */
function Faces({ paths, size }: { paths: readonly string[]; size: number }) {
  const faceSize = paths.length > 1 ? size / 2 : size;
  const alone = { marginHorizontal: size / 4 };
  return paths
    .slice(0, 4)
    .map((path, index) => (
      <Face
        key={index}
        path={path}
        size={faceSize}
        style={paths.length === 3 && index === 0 ? alone : undefined}
      />
    ));
}

/** The face of a user, or those of a group in one circle. */
export const Avatar = memo(function Avatar(props: Props) {
  const { conversationType = 'C2C', faceUrlPath, groupFaceUrlPaths = NONE } = props;
  const { imgSize = 40, avatarContainerStyles, onClick } = props;
  const circle = (
    <View style={[styles.circle, { width: imgSize, height: imgSize, borderRadius: imgSize / 2 }]}>
      {conversationType === 'C2C' ? (
        <Face path={faceUrlPath} size={imgSize} />
      ) : (
        <Faces paths={groupFaceUrlPaths} size={imgSize} />
      )}
    </View>
  );
  if (!onClick && !avatarContainerStyles) return circle;
  const style = [styles.box, avatarContainerStyles];
  if (!onClick) return <View style={style}>{circle}</View>;
  return (
    <Press style={style} onPress={onClick}>
      {circle}
    </Press>
  );
});

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  circle: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#ebebeb',
  },
});
