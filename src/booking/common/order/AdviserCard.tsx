/*
 * Lays out one adviser in a row: picture with a dot for his presence, name with rating, free lines
 * of text, and up to two round buttons. It holds no state; what is missing from the adviser or the
 * props simply leaves its part out. Calling is handled here through askToCall, while writing is
 * left to whoever gives onWrite.
 */
import { StyleSheet, View } from 'react-native';
import { askToCall } from '@/components/askToCall';
import { AvatarImage } from '@/components/AvatarImage';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { Block } from '../show/Block';
import { SHADES } from '../show/surfaces';

/**
 * The lines serve as React keys too, so no two of them may be equal within one adviser. An empty
 * userImg counts as no picture and gives pathType 0 instead of 1.
 */
export interface ShownAdviser {
  Name: string;
  /** The address of his picture. */
  userImg?: string;
  /**
   * Colours the dot at the picture's lower right corner and puts a small icon into it; otherwise
   * the dot stays grey and empty.
   */
  isOnline: boolean;
  /** How customers rate him, beside a star. */
  stars?: number;
  /** What else is known of him. */
  lines: readonly string[];
  /**
   * Missing or empty means no call button. It is turned into a boolean before the check, so that
   * an empty string never lands in the View as a bare child.
   */
  Mobile?: string;
}

interface Props {
  adviser: ShownAdviser;
  /** Over the card. */
  title?: string;
  /** None for the adviser himself. */
  onWrite?: () => void;
}

/** An adviser with how he is rated and what he has done, and the ways to reach him. */
export const AdviserCard = ({ adviser, title, onWrite }: Props) => {
  // Stars are compared with undefined, not tested for truth: a rating of 0 is still shown with its
  // star.
  const { Name, userImg, isOnline, stars, lines, Mobile } = adviser;
  return (
    <Block title={title}>
      <View style={styles.adviser}>
        <View>
          <AvatarImage
            pathType={userImg ? 1 : 0}
            imagePath={userImg}
            imgWidth={60}
            imgHeight={60}
          />
          <View style={[styles.dot, isOnline && styles.online]}>
            {isOnline && <Icon icon="0xe699" size={9} color="#fff" />}
          </View>
        </View>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {Name}
            </Text>
            {stars !== undefined && (
              <>
                <Icon icon="0xe68c" size={14} color="#ff9800" />
                <Text style={TEXT.note}>{stars}</Text>
              </>
            )}
          </View>
          {lines.map((line) => (
            <Text key={line} style={TEXT.note}>
              {line}
            </Text>
          ))}
        </View>
        {!!Mobile && <Mark icon="0xe66f" label={locale.call} onPress={() => askToCall(Mobile)} />}
        {onWrite && <Mark icon="0xe66b" label={locale.adviser_write} onPress={onWrite} />}
      </View>
    </Block>
  );
};

interface MarkProps {
  icon: string;
  /**
   * Read out by screen readers, for which the icon alone says nothing.
   */
  label: string;
  onPress: () => void;
}

const Mark = ({ icon, label, onPress }: MarkProps) => (
  <Press role="button" aria-label={label} style={styles.mark} onPress={onPress}>
    <Icon icon={icon} size={20} color={COLORS.primary} />
  </Press>
);

/**
 * The round shapes have a radius of half their size: 9 for the dot of 18, 20 for the button of 40.
 * A change to one needs the other. The name may shrink, so a long one is cut off and the stars
 * keep their place.
 */
const styles = StyleSheet.create({
  adviser: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    borderWidth: 2,
    borderColor: '#fff',
    backgroundColor: '#b9b9b9',
  },
  online: { backgroundColor: COLORS.correctColor },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  name: { ...TEXT.heading, flexShrink: 1, fontWeight: 'bold' },
  mark: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: SHADES.settled,
  },
});
