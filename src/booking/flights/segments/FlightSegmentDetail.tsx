import { StyleSheet, View } from 'react-native';
import type { SegmentFlight } from '@/booking/common/flights';
import type { BundleOffer } from '@/booking/common/products/bundleOffers';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE } from '@/components/theme';
import { openingCard } from '../list/openingCard';
import { BundleOfferRow } from './BundleOfferRow';
import { Flights } from './Flights';

interface Props {
  /** The flights of one leg, in their order. */
  data: readonly SegmentFlight[];
  /** What goes well with them. */
  products?: readonly BundleOffer[];
  /** They are only read. */
  disabled?: boolean;
  onItemClick?: () => void;
}

/** All about the flights of one leg. A press on them, which the arrow marks, chooses them. */
export const FlightSegmentDetail = ({ data, products = [], disabled, onItemClick }: Props) => {
  if (!data.length) return null;
  return (
    <>
      {disabled ? (
        <Flights flights={data} />
      ) : (
        <Press style={styles.choice} onPress={onItemClick}>
          <Flights flights={data} />
          <View style={styles.choose}>
            <Icon icon="0xe677" size={18} color="#fff" />
          </View>
        </Press>
      )}
      {products.map((offer) => (
        <View key={offer.ID} style={openingCard.line}>
          <BundleOfferRow offer={offer} />
        </View>
      ))}
    </>
  );
};

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  choose: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: COLORS.primary,
  },
});
