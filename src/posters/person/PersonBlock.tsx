import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PosterPicture } from '../canvas/PosterPicture';
import { CodeSlot, type CodeLook } from './CodeSlot';
import { ContactLines, type Contact, type LinesLook } from './ContactLines';

/** Whom a poster is from. */
interface PosterPerson extends Contact {
  /** The photo's address. */
  face: string;
}

/** How a person block looks. Lengths are points from its top left corner, the code's right edge apart. */
export interface PersonLook {
  height: number;
  photo: { left: number; top: number; size: number };
  code: CodeLook & { top: number; right: number };
  lines: LinesLook & { left: number; top: number };
}

interface Props {
  look: PersonLook;
  person: PosterPerson;
  /** The QR code's address, if there is one. */
  code: string | null;
  codeCaption?: string;
  onCode: () => void;
  /** Below name and phone, a line each. */
  slogans?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** The adviser on his poster: photo, name, work phone and QR code. Only the code takes touches. */
export function PersonBlock({ look, person, code, codeCaption, onCode, slogans, style }: Props) {
  const { height, photo, lines } = look;
  const { size, ...place } = photo;
  const { top, right, size: codeSize } = look.code;
  return (
    <View pointerEvents="box-none" style={[{ minHeight: height }, style]}>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <PosterPicture
          source={person.face}
          style={[styles.placed, place, { width: size, height: size, borderRadius: size / 2 }]}
        />
        <ContactLines
          look={lines}
          person={person}
          slogans={slogans}
          style={[styles.placed, { left: lines.left, top: lines.top, right: right + codeSize }]}
        />
      </View>
      <CodeSlot
        look={look.code}
        code={code}
        caption={codeCaption}
        onPress={onCode}
        style={[styles.code, { marginTop: top, marginRight: right }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  placed: { position: 'absolute' },
  // Not placed: a long caption makes the block higher instead of leaving it.
  code: { alignSelf: 'flex-end', marginBottom: 3 },
});
