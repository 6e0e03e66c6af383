/*
 * Draws three groups of links on the home page from fixed tables: a row of flight services, a grid
 * of coloured tiles and two adviser services. A press on an entry of a table hands its path to the
 * caller, who opens it. The search history and the hotels are no pages of the website, so they
 * stand outside the tables and have callbacks of their own.
 */
import { StyleSheet, View } from 'react-native';
import { SHADES } from '@/booking/common/show/surfaces';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { Text } from '@/platform/Text';

/**
 * The path is relative to the website's address and begins without a slash. It also serves as
 * React's key, so it has to be unique within its table.
 */
interface Link {
  title: string;
  icon: string;
  /** On the mobile website. */
  path: string;
}

const flightServices: readonly Link[] = [
  { title: '航班动态', icon: '0xe682', path: 'flightDynamic/index' },
  { title: '航班时刻', icon: '0xe670', path: 'flightTime/index' },
  { title: '机票订单', icon: '0xe6fc', path: 'member/myOrder' },
];

/**
 * The title and the icon are white, so a colour here has to be dark enough for them.
 */
const tiles: readonly (Link & { colour: string })[] = [
  { title: '签证', icon: '0xe664', path: 'visa/visaindex/', colour: '#2c6e9b' },
  { title: '当地游玩', icon: '0xe668', path: 'travelProducts', colour: '#a8501d' },
  { title: '保险', icon: '0xe697', path: 'insurance/index/', colour: '#8a4a7d' },
  { title: '旅行方案', icon: '0xe6be', path: 'travelPlan/index', colour: '#4d7033' },
  { title: '欧铁', icon: '0xe662', path: 'eurail/index', colour: '#4a5a94' },
];

const services: readonly (Link & { note: string })[] = [
  { title: '旅行顾问', note: '专属顾问,1对1服务', icon: '0xe665', path: 'home/adviserList' },
  {
    title: '出行定制',
    note: '最快1分钟出方案',
    icon: '0xe649',
    path: 'travelPlan/requireOrder',
  },
];

interface Props {
  onOpen: (path: string) => void;
}

/**
 * `path` is taken out for the key and the press, and the rest goes on as it is. The history comes
 * last and shares the width equally with the others.
 */
export const FlightServices = ({ onOpen, onHistory }: Props & { onHistory: () => void }) => (
  <Card style={styles.row}>
    {flightServices.map(({ path, ...link }) => (
      <FlightService key={path} {...link} onPress={() => onOpen(path)} />
    ))}
    <FlightService title="查询历史" icon="0xe686" onPress={onHistory} />
  </Card>
);

/**
 * A cell knows what to do when pressed but not where that leads, so entries with and without a
 * path can look the same.
 */
interface LinkProps extends Omit<Link, 'path'> {
  onPress: () => void;
}

const FlightService = ({ title, icon, onPress }: LinkProps) => (
  <Press style={styles.cell} onPress={onPress}>
    <View style={styles.round}>
      <Icon icon={icon} size={26} color={COLORS.primary} />
    </View>
    <Text style={TEXT.note}>{title}</Text>
  </Press>
);

/**
 * The hotels come before the table's five: six tiles in two columns make three full rows. With an
 * odd number the last row would stay half empty.
 */
export const HomeTiles = ({ onOpen, onHotels }: Props & { onHotels: () => void }) => (
  <View style={styles.tiles}>
    <Tile title="全球酒店" icon="0xe661" colour={theme.color.brandTap} onPress={onHotels} />
    {tiles.map(({ path, ...tile }) => (
      <Tile key={path} {...tile} onPress={() => onOpen(path)} />
    ))}
  </View>
);

/**
 * Draws its icon twice: at 30 beside the title, and at 88 as a faint mark in the corner. The mark
 * is placed absolutely and so takes no room from the title.
 */
const Tile = ({ title, icon, colour, onPress }: LinkProps & { colour: string }) => (
  <Press style={styles.tile} onPress={onPress}>
    <View style={[styles.picture, { backgroundColor: colour }]}>
      <Icon icon={icon} size={30} color="#fff" />
      <Text numberOfLines={1} style={styles.tileTitle}>
        {title}
      </Text>
      <Icon icon={icon} size={88} color="#fff" style={styles.mark} />
    </View>
  </Press>
);

/**
 * The texts take the width that the icon leaves, so that both icons stand at the right end of
 * their boxes.
 */
export const AdviserServices = ({ onOpen }: Props) => (
  <View style={styles.services}>
    {services.map(({ title, note, icon, path }) => (
      <Press key={path} style={styles.service} onPress={() => onOpen(path)}>
        <View style={styles.serviceTexts}>
          <Text style={styles.serviceTitle}>{title}</Text>
          <Text style={TEXT.caption}>{note}</Text>
        </View>
        <Icon icon={icon} size={32} color={COLORS.primary} />
      </Press>
    ))}
  </View>
);

/**
 * A tile is half as wide as the grid and gets its height from the ratio: at a width of 174 it is
 * 174 × 42 / 145 = 50.4 high. The mark hangs over the edge by 8 and 22, and the hidden overflow of
 * `picture` cuts it off there.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 0, flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: 6 },
  round: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: SHADES.settled,
  },
  tiles: {
    marginTop: SPACE.s,
    marginHorizontal: SPACE.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: 8,
    overflow: 'hidden',
  },
  tile: { width: '50%', aspectRatio: 145 / 42 },
  picture: {
    flex: 1,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    overflow: 'hidden',
  },
  tileTitle: { flexShrink: 1, fontSize: 17, lineHeight: 24, color: '#fff' },
  // Grows out of the tile, in place of a picture.
  mark: { position: 'absolute', right: -8, bottom: -22, opacity: 0.16 },
  services: {
    marginTop: SPACE.s,
    marginHorizontal: SPACE.m,
    flexDirection: 'row',
    gap: SPACE.s,
  },
  service: {
    flex: 1,
    padding: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    borderRadius: 8,
    backgroundColor: '#fff',
  },
  serviceTexts: { flex: 1, gap: 2 },
  serviceTitle: { ...TEXT.heading, fontWeight: 'bold' },
});
