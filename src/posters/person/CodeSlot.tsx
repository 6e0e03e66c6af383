import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/platform/Text';
import { PosterPicture } from '../canvas/PosterPicture';

const EMPTY = require('../images/posterVideoAddPhotoBg.png') as ImageSourcePropType;

export interface CodeLook {
  size: number;
  /** The frame's width around a code, and around what stands in its place. */
  frame: number;
  emptyFrame: number;
  caption: TextStyle;
}

interface Props {
  look: CodeLook;
  code: string | null;
  caption?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A poster's QR code, or the mark that there is none yet; a tap chooses where it leads. */
export function CodeSlot({ look, code, caption, onPress, style }: Props) {
  const { size, frame, emptyFrame } = look;
  const box = { width: size, height: size, borderWidth: code ? frame : emptyFrame };
  return (
    <Press aria-label="选择二维码" style={[{ width: size }, style]} onPress={onPress}>
      <View style={[styles.frame, box]}>
        <PosterPicture source={code ?? EMPTY} fit="contain" style={styles.picture} />
      </View>
      {!!caption && <Text style={[styles.caption, look.caption]}>{caption}</Text>}
    </Press>
  );
}

const styles = StyleSheet.create({
  frame: { borderColor: '#FC405F', backgroundColor: '#fff' },
  picture: { width: '100%', height: '100%' },
  caption: { marginTop: 2, textAlign: 'center' },
});
