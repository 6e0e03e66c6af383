/*
 * Shows three lists of the feeds in one card: destinations, popular products and travel plans.
 * Each has a section with a heading and a link to more, and a list that is empty takes its whole
 * section with it. As an observer the card renders again whenever a list arrives, so sections can
 * appear one after the other. Every press ends in `onOpen` with a path relative to the website.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormatPirce } from '@/components/bars';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { COLORS, FLEXBOX, SPACE, TEXT } from '@/components/theme';
import { joinAddress } from '@/net/address';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import type { HomeFeeds } from './HomeFeeds';
import { productPath } from './paths';
import type { Destination, Product } from './requests';
import { TravelPlan } from './TravelPlan';

interface Props {
  feeds: HomeFeeds;
  onOpen: (path: string) => void;
}

/**
 * Both the link in the heading and the button below the last plan lead here.
 */
const PLANS = 'travelPlan/index';

/** Where to go, what to do there, and what advisers have planned for others. */
export const Recommendations = observer(({ feeds, onOpen }: Props) => {
  // Read during the render, and from all three, so that MobX calls for another render whichever of
  // them is replaced.
  const { districtInfos, popularProducts, travelFormulaInfos } = feeds;
  // Without this the card would stand there with its heading and nothing else, as long as nothing
  // has arrived or when all requests have failed.
  if (!districtInfos.length && !popularProducts.length && !travelFormulaInfos.length) return null;
  return (
    <Card style={styles.card}>
      <View style={styles.heading}>
        <Icon icon="0xe649" size={20} color={COLORS.link} />
        <Text role="heading" style={TEXT.title}>
          为您推荐
        </Text>
      </View>
      {districtInfos.length > 0 && (
        <Section title="热门目的地" onMore={() => onOpen('destinationSearch/index')}>
          <View style={styles.grid}>
            {districtInfos.map((place) => (
              <DestinationTile
                key={place.Code}
                place={place}
                onPress={() => onOpen(`countryIndex/cityIndex/${place.Code}`)}
              />
            ))}
          </View>
        </Section>
      )}
      {popularProducts.length > 0 && (
        <Section title="热销玩乐" onMore={() => onOpen('travelProduct/index')}>
          <View style={styles.grid}>
            {popularProducts.map((product) => (
              <ProductTile
                key={product.ID}
                product={product}
                onPress={() =>
                  onOpen(productPath({ id: product.ID, authorCode: product.CreateUserCode }))
                }
              />
            ))}
          </View>
        </Section>
      )}
      {travelFormulaInfos.length > 0 && (
        <Section title="精准推荐" onMore={() => onOpen(PLANS)}>
          {travelFormulaInfos.map((plan) => (
            <TravelPlan key={plan.ID} plan={plan} onOpen={onOpen} />
          ))}
          <Press style={styles.all} onPress={() => onOpen(PLANS)}>
            <Text style={styles.more}>全球旅行方案 </Text>
            <Icon icon="0xe6b5" size={14} color={COLORS.textWrong} />
          </Press>
        </Section>
      )}
    </Card>
  );
});

/**
 * The section does not know whether it has any content: the caller checks the list before
 * rendering it.
 */
interface SectionProps {
  title: string;
  onMore: () => void;
  children: ReactNode;
}

/**
 * The link looks the same in each section, so its label for screen readers adds the section's
 * title. The fragment keeps the children directly in the card, without a box around them.
 */
const Section = ({ title, onMore, children }: SectionProps) => (
  <>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Press aria-label={`更多${title}`} style={styles.moreArea} onPress={onMore}>
        <Text style={styles.more}>更多&gt;</Text>
      </Press>
    </View>
    {children}
  </>
);

interface DestinationProps {
  place: Destination;
  onPress: () => void;
}

/**
 * One of three in a row, with both names on a dark strip over the lower end of the picture.
 */
const DestinationTile = ({ place, onPress }: DestinationProps) => {
  const { Name, EName, ImageFileName } = place;
  // The file name is added to a folder on the picture host. Without a file name the picture gets
  // that empty value as it is, and not an address that ends in nothing.
  const host = joinAddress(settings.destinationPictureUrl, 'Dest');
  return (
    <Press style={{ width: columnOf(3) }} onPress={onPress}>
      <Photo
        uri={ImageFileName && `${joinAddress(host, ImageFileName)}!/fw/650`}
        ratio={370 / 490}
        style={styles.picture}
      />
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {Name}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {EName}
        </Text>
      </View>
    </Press>
  );
};

interface ProductProps {
  product: Product;
  onPress: () => void;
}

/**
 * One of two in a row. The name has up to two lines, so neighbours may differ in height.
 */
const ProductTile = ({ product, onPress }: ProductProps) => {
  // Unlike a destination's picture, the logo is used without a host in front of it: 'a.jpg'
  // becomes 'a.jpg!/fw/500'. Without a logo no ending is added.
  const { Name, LogoFileName, LowestPrice } = product;
  return (
    <Press style={[styles.product, { width: columnOf(2) }]} onPress={onPress}>
      <Photo
        uri={LogoFileName && `${LogoFileName}!/fw/500`}
        ratio={570 / 400}
        style={styles.picture}
      />
      <Text numberOfLines={2} style={TEXT.body}>
        {Name}
      </Text>
      {FormatPirce(LowestPrice, null, 20, COLORS.textWrong, '起')}
    </Press>
  );
};

/**
 * The same gap has to be used by the grid's style and by the widths below. Say the window is 375
 * wide, `SPACE.m` 12 and the gap 8: three columns get (375 - 48 - 16) / 3 = 103.7, rounded down to
 * 103. They take 3 × 103 + 16 = 325 of the 327 there are. Rounded up they would need 328, and the
 * third would wrap into the next row.
 */
const GAP = SPACE.s;
/** How wide one is of so many beside each other in the card. */
const columnOf = (count: number) =>
  Math.floor((FLEXBOX.width - 4 * SPACE.m - (count - 1) * GAP) / count);

/**
 * The strip with the names rounds its lower corners by the same 6 as the picture, or it would
 * stick out at them. The title takes all the free width and so pushes the link to the right end.
 */
const styles = StyleSheet.create({
  card: { marginBottom: SPACE.l },
  heading: { marginBottom: SPACE.s, flexDirection: 'row', alignItems: 'center', gap: 6 },
  head: {
    minHeight: 35,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.line,
  },
  title: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  moreArea: { minHeight: 40, paddingLeft: SPACE.m, justifyContent: 'center' },
  more: { ...TEXT.note, color: COLORS.textWrong },
  grid: { marginBottom: SPACE.m, flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  product: { gap: 4 },
  picture: { borderRadius: 6 },
  // Pictures are of any colour.
  names: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 4,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  name: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: '#fff' },
  all: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
