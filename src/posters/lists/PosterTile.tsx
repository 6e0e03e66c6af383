import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { COLORS, FLEXBOX, forText, SPACE, TEXT } from '@/components/theme';
import { UtilFunc } from '@/net/UtilFunc';
import { Text } from '@/platform/Text';
import { posterPicture } from '../addresses';
import type { UserPoster } from '../records';

/** Two pictures stand in a row; what they leave free of the width is the same beside each of them. */
const FREE_WIDTH = 50;
const GAP = FREE_WIDTH / 3;
const HEIGHT_BY_WIDTH = 1.6331360946745561;

interface Props {
  poster: UserPoster;
  /** Of what is told of it below the picture, which belongs to the press area. */
  textHeight: number;
  onPress: () => void;
  children: ReactNode;
  /** Does something of its own. */
  foot?: ReactNode;
}

/** A poster in a grid, with what is told of it below. */
export function PosterTile({ poster, textHeight, onPress, children, foot }: Props) {
  const width = (FLEXBOX.width - FREE_WIDTH) / 2;
  const height = width * HEIGHT_BY_WIDTH;
  return (
    <View style={styles.cell}>
      <View style={styles.tile}>
        <Press onPress={onPress}>
          <Photo
            uri={posterPicture(poster.ImagePath, width, height)}
            label={poster.Title}
            ratio={1 / HEIGHT_BY_WIDTH}
            fit="top"
          />
          <View style={[styles.texts, { height: forText(textHeight) }]}>{children}</View>
        </Press>
        {foot}
      </View>
    </View>
  );
}

/** When something was made; without a time its line stays empty. */
export const Moment = ({ time }: { time?: string }) => (
  <View style={styles.moment}>
    {!!time && (
      <>
        <Icon icon="0xe6c8" size={13} color={COLORS.textSecondary} />
        <Text maxFontSizeMultiplier={1.1} style={TEXT.caption}>
          {UtilFunc.showDate(time)}
        </Text>
      </>
    )}
  </View>
);

/** Of the list that the tiles stand in. */
export const gridStyle = { padding: GAP / 2 };

const styles = StyleSheet.create({
  cell: { padding: GAP / 2 },
  tile: { borderRadius: 8, overflow: 'hidden', backgroundColor: '#fff' },
  texts: { paddingHorizontal: SPACE.s, justifyContent: 'center' },
  moment: { height: forText(18), flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
});
