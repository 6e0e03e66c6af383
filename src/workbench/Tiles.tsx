/*
 * Draws the tiles of the Workbench and the cards that hold them. TileCard lays its children out in
 * wrapping rows, and Tile gives each one its press area and its name. WorkTile and BookingTile
 * differ only in the mark that they put into Tile: a white glyph on a coloured disc, or a picture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { hasLargeText, SPACE, TEXT } from '@/components/theme';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import type { BookingEntry, WorkItem } from './items';

/** Tiles under a heading, four in a row. */
export const TileCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card style={styles.card}>
    <Text role="heading" style={styles.heading}>
      {title}
    </Text>
    <View style={styles.tiles}>{children}</View>
  </Card>
);

interface TileProps {
  name: string;
  onPress: () => void;
  children: ReactNode;
}

const Tile = ({ name, onPress, children }: TileProps) => (
  // No reach beyond its edges: there the next one begins.
  <Press hitSlop={0} style={styles.tile} onPress={onPress}>
    {children}
    <Text numberOfLines={hasLargeText ? 2 : 1} style={styles.name}>
      {name}
    </Text>
  </Press>
);

/**
 * A glyph without a size of its own is drawn at 28, within a disc of 60.
 */
export const WorkTile = ({ item, onPress }: { item: WorkItem; onPress: () => void }) => (
  <Tile name={item.name} onPress={onPress}>
    <View style={[styles.mark, { backgroundColor: item.color }]}>
      <Icon icon={item.icon} size={item.size ?? 28} color="#fff" style={styles.glyph} />
    </View>
  </Tile>
);

/**
 * Only these two fields are asked for, so that an entry without a url, such as businessTravel, can
 * be a tile too; where it leads is up to onPress.
 */
interface BookingTileProps {
  entry: Pick<BookingEntry, 'name' | 'picture'>;
  onPress: () => void;
}

export const BookingTile = ({ entry, onPress }: BookingTileProps) => (
  <Tile name={entry.name} onPress={onPress}>
    <Picture own={entry.picture} style={styles.mark} />
  </Tile>
);

/**
 * Width, height and radius all come from this number: 60 gives a radius of 30 and so a circle.
 * Changing one of them alone would spoil the shape.
 */
const MARK = 60;
/**
 * The card gives up its padding at the sides and the heading brings its own margin, so that a
 * tile's 25% is a quarter of the whole card: at a width of 360 each has 90, which leaves 15 on
 * either side of the mark.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 0, paddingTop: SPACE.s, paddingBottom: SPACE.xs },
  heading: { ...TEXT.heading, marginHorizontal: SPACE.m, marginBottom: 3, fontWeight: 'bold' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '25%', paddingVertical: 7, alignItems: 'center' },
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  glyph: { textShadow: '0 1px 2px rgba(0,0,0,0.25)' } as object,
  name: { ...TEXT.note, textAlign: 'center', marginTop: SPACE.xs, color: TEXT.body.color },
});
