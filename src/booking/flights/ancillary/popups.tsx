/*
 * Two bottom sheets filled from samples, one with the costs of each flight and one for choosing
 * legs. Neither holds state: whoever shows them owns the visible flag and has to clear it in
 * onClose. PriceDetail repeats the same route four times with two price lines each, and LegChoice
 * puts a fixed tick beside each sample leg.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { SheetBar } from '@/booking/common/show/SheetBar';
import { FormatPirce } from '@/components/bars';
import { Checkbox } from '@/components/choice';
import { Sheet } from '@/components/sheet/Sheet';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { LegLine } from './LegLine';
import { samples } from './samples';

/**
 * Both sheets spread these props straight into Sheet, so a prop added here reaches it as well,
 * unless the sheet sets it itself further on.
 */
interface Props {
  visible: boolean;
  /**
   * In LegChoice cancelling and confirming both end here, so the caller can't tell one from the
   * other and learns of no choice.
   */
  onClose: () => void;
}

/** What the services of each flight cost. */
export const PriceDetail = (sheet: Props) => (
  <Sheet {...sheet} title={locale.priceBar_priceDetails}>
    <View style={styles.content}>
      {[1, 2, 3, 4].map((line) => (
        <View key={line} style={styles.flight}>
          <Image
            source={require('@/images/booking/flight.png') as ImageSourcePropType}
            style={styles.picture}
          />
          <View style={styles.route}>
            <Text style={TEXT.body}>{samples.route}</Text>
            <Text style={TEXT.caption}>{locale.economyClass}</Text>
          </View>
          <View>
            {[1, 2].map((item) => (
              <Text key={item} style={TEXT.caption}>
                {FormatPirce(samples.routePrice)} x {samples.routeCount}
              </Text>
            ))}
          </View>
        </View>
      ))}
    </View>
  </Sheet>
);

/** For which legs a service is taken. */
export const LegChoice = (sheet: Props) => (
  <Sheet {...sheet} title={samples.chooseLegs} panelStyle={styles.legs}>
    <SheetBar title={samples.chooseLegs} onCancel={sheet.onClose} onConfirm={sheet.onClose} />
    <View style={styles.content}>
      {samples.legs.map((leg) => (
        <View key={leg}>
          <LegLine leg={leg}>
            <Checkbox checked aria-label={leg} />
          </LegLine>
          <View style={styles.person}>
            <Text style={TEXT.caption}>{locale.adult}</Text>
            {FormatPirce(samples.flightPrice, null, null, null, '/人')}
          </View>
        </View>
      ))}
    </View>
  </Sheet>
);

/**
 * The fixed height belongs to LegChoice alone, handed over as its panel style; PriceDetail sets
 * none. The picture needs its own width and height to keep the icon small, and the route's flex
 * pushes the two price lines to the right.
 */
const styles = StyleSheet.create({
  content: { padding: SPACE.m, gap: SPACE.m },
  legs: { height: 400 },
  flight: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  picture: { width: 32, height: 32 },
  route: { flex: 1 },
  person: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
