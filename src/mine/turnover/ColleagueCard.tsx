/*
 * Draws one colleague as a card: name, today's date, two amounts, and a round face that overlaps
 * the top of the box. Lev and isSelf decide the look: amounts of others on level 0 are masked, and
 * one's own card gets the primary colour with a gold border.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { COLORS, FLEXBOX, SPACE, TEXT } from '@/components/theme';
import { UtilFunc } from '@/net/UtilFunc';
import { Text } from '@/platform/Text';
import type { Colleague } from './loadTeam';

interface Props {
  colleague: Colleague;
  /** Writes to him. */
  onPress?: () => void;
}

/** What a colleague has sold; those on one's own level keep it to themselves. */
export function ColleagueCard({ colleague, onPress }: Props) {
  const { isSelf, Lev, StaffName, facePath, TotalAmount, NetGrossProfitAmountTotal } = colleague;
  // One's own entry has level 0 as well, so isSelf must exempt it. Lev 0 of somebody else gives
  // '****'; Lev 0 with isSelf, or Lev 1, gives the amount, such as 38400.
  const isMasked = Lev === 0 && !isSelf;
  const shown = (amount: number) => (isMasked ? '****' : amount);
  // False for others, which React Native skips in a style array. It stands last there, so that
  // white wins over the colour in figure.
  const color = isSelf && styles.onPrimary;
  return (
    <Press disabled={!onPress} style={styles.card} onPress={onPress}>
      <View style={[styles.box, isSelf && styles.own]}>
        <Text numberOfLines={1} style={[styles.name, color]}>
          {StaffName}
        </Text>
        <Text style={[styles.date, color]}>{dayjs().format('YYYY-MM-DD')}</Text>
        <View style={styles.divider} />
        <Text style={[styles.figure, color]}>营业额：{shown(TotalAmount)}</Text>
        <Text style={[styles.figure, color]}>毛利：{shown(NetGrossProfitAmountTotal)}</Text>
      </View>
      <Photo
        uri={UtilFunc.getFaceUrlPath(facePath)}
        style={[styles.face, isSelf && styles.ownFace]}
      />
    </Press>
  );
}

/**
 * Half of the face stands above the box: a margin of 28 lowers the box, and a padding of 28 plus
 * SPACE.xs keeps the name clear of the lower half.
 */
const FACE = 56;
const GOLD = '#fcb761';

/**
 * Three cards fill FLEXBOX.width. Other boxes have a white border as wide as the gold one, so
 * content sits alike in both.
 */
const styles = StyleSheet.create({
  card: { width: FLEXBOX.width / 3, paddingHorizontal: SPACE.xs, alignItems: 'center' },
  box: {
    alignSelf: 'stretch',
    flexGrow: 1,
    marginTop: FACE / 2,
    paddingTop: FACE / 2 + SPACE.xs,
    paddingBottom: SPACE.s,
    paddingHorizontal: SPACE.xs,
    alignItems: 'center',
    borderRadius: 8,
    borderWidth: 2,
    borderColor: '#fff',
    backgroundColor: '#fff',
  },
  own: { borderColor: GOLD, backgroundColor: COLORS.primary },
  name: { ...TEXT.body, fontWeight: 'bold' },
  date: TEXT.caption,
  divider: {
    alignSelf: 'stretch',
    height: StyleSheet.hairlineWidth,
    marginVertical: SPACE.xs,
    backgroundColor: COLORS.listBorder,
  },
  figure: { ...TEXT.caption, color: COLORS.textBase, textAlign: 'center' },
  onPrimary: { color: '#fff' },
  face: {
    position: 'absolute',
    top: 0,
    width: FACE,
    height: FACE,
    borderRadius: FACE / 2,
    borderWidth: 2,
    borderColor: '#fff',
  },
  ownFace: { borderColor: GOLD },
});
