/*
 * Draws one offer: a round badge, the name of its rule as a title, a link and the offer's own name
 * below. A press on the link calls showDetail with the offer's ID; the rest of the row has no
 * press handler. Screen readers skip the badge, and the link's label includes the offer's name, so
 * that links of several offers can be told apart.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { BundleOffer } from '@/booking/common/products/bundleOffers';
import { showDetail } from '@/booking/common/products/showDetail';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';

/** What goes well with a flight, and the way to read more about it. */
export const BundleOfferRow = observer(({ offer }: { offer: BundleOffer }) => (
  <View style={styles.offer}>
    <Text aria-hidden allowFontScaling={false} style={styles.badge}>
      惠
    </Text>
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text style={styles.title}>{`${locale.flights_offer}: ${offer.RecommendRuleName}`}</Text>
        <Press
          role="link"
          aria-label={`${locale.flights_offerDetail} ${offer.Name}`}
          style={styles.more}
          onPress={() => showDetail(offer.ID)}
        >
          <Text style={styles.moreText}>{locale.flights_offerDetail}</Text>
        </Press>
      </View>
      <Text style={TEXT.note}>{offer.Name}</Text>
    </View>
  </View>
));

/**
 * Width, height, line height and radius are all the same, which makes a circle with the sign at
 * mid-height. The badge turns font scaling off for this reason: larger text would be cut off at
 * the fixed size.
 */
const BADGE = 20;

const styles = StyleSheet.create({
  offer: { flexDirection: 'row', gap: SPACE.s, paddingVertical: SPACE.s },
  badge: {
    ...TEXT.caption,
    width: BADGE,
    height: BADGE,
    lineHeight: BADGE,
    borderRadius: BADGE,
    overflow: 'hidden',
    textAlign: 'center',
    color: '#fff',
    backgroundColor: COLORS.textWrong,
  },
  texts: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { ...TEXT.note, flex: 1, fontWeight: 'bold', color: COLORS.textBase },
  // Room for a finger that takes none from the texts around.
  more: { paddingVertical: 11, marginVertical: -11, paddingLeft: SPACE.s },
  moreText: { ...TEXT.note, color: theme.color.brandTap },
});
