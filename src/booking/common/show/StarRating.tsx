import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';

const MOST = 5;

const pictures = {
  full: require('../images/star_red.png') as ImageSourcePropType,
  half: require('../images/star_half.png') as ImageSourcePropType,
  none: require('../images/star_gray.png') as ImageSourcePropType,
};

interface Props {
  /** Halves too. Whatever servers say, it is drawn as none to five. */
  starNumber?: number;
  starStyle?: StyleProp<TextStyle>;
  /** "grade" shows what is missing to five, and half stars; else half a star counts as one. */
  type?: string;
}

/** How good something is, or a hotel's class. */
export const StarRating = ({ starNumber = MOST, starStyle, type }: Props) => {
  const stars = Math.min(Math.max(starNumber, 0), MOST);
  return (
    <View role="img" aria-label={`${stars} / ${MOST}`} style={styles.stars}>
      {type === 'grade' ? (
        gradeOf(stars).map((star, place) => (
          <Picture key={place} own={pictures[star]} style={styles.picture} />
        ))
      ) : (
        // One text: each row of a long list has some.
        <Text aria-hidden style={[styles.glyphs, starStyle]}>
          {'\ue601'.repeat(Math.ceil(stars))}
        </Text>
      )}
    </View>
  );
};

const times = (count: number, star: keyof typeof pictures) =>
  Array<keyof typeof pictures>(Math.floor(count)).fill(star);

const gradeOf = (count: number) => [
  ...times(count, 'full'),
  ...times(count % 1 ? 1 : 0, 'half'),
  ...times(MOST - count, 'none'),
];

const styles = StyleSheet.create({
  stars: { flexDirection: 'row' },
  picture: { width: 20, height: 20 },
  glyphs: { fontFamily: 'iconfont', fontSize: 16, color: '#e8952b' },
});
