import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Berth } from '@/booking/common/flights';
import { Tag } from '@/booking/common/show/Tag';
import { Press } from '@/components/Press';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import { breachText } from '../breachText';
import { Facts, Services, type ShownFlight } from './FlightFacts';
import { FlightPrice, isSoldOut, JourneyPrice } from './FlightPrice';
import { FlightWay } from './FlightWay';

export type { ShownFlight };

interface Props {
  /** A flight, or one of its fares laid over it. */
  data: ShownFlight;
  /** "domestic", or else a flight abroad. */
  flightType?: string;
  /** Abroad: whether prices show with their taxes. */
  includingTax?: () => boolean;
  /** Abroad: where the price of the journey stands elsewhere. */
  hidePrice?: boolean;
  onItemClick?: () => void;
  /** Of one that opens: whether it is. */
  isOpen?: boolean;
}

/** One flight in a list. The card that it lies in has no room of its own at the edges. */
export const FlightItem = observer(({ flightType = 'domestic', ...props }: Props) => {
  const { data, hidePrice, includingTax, onItemClick } = props;
  const look = [styles.flight, isSoldOut(data) && styles.faded];
  if (flightType === 'domestic')
    return (
      <Pressed style={look} onPress={onItemClick} aria-expanded={props.isOpen}>
        <View style={styles.top}>
          <FlightWay flight={data} />
          <FlightPrice flight={data} />
        </View>
        <Facts flight={data} />
        <Services flight={data} />
      </Pressed>
    );
  const fare = hidePrice ? undefined : data.BerthList[0];
  return (
    <View>
      <Pressed style={look} onPress={onItemClick}>
        <View style={styles.top}>
          <FlightWay flight={data} />
          {!hidePrice && <JourneyPrice flight={data} withTax={includingTax?.()} />}
        </View>
        <View style={styles.below}>
          <Facts isAbroad flight={data} />
          {!!fare?.BigCustomerCode && <Tag>{locale.flights_xie}</Tag>}
          {isBreach(fare) && (
            <View aria-hidden style={styles.room}>
              <BreachTag />
            </View>
          )}
        </View>
      </Pressed>
      {isBreach(fare) && <Breach fare={fare} />}
    </View>
  );
});

interface PressedProps {
  style: object;
  onPress?: () => void;
  'aria-expanded'?: boolean;
  children: ReactNode;
}

const Pressed = ({ onPress, ...props }: PressedProps) =>
  onPress ? <Press {...props} onPress={onPress} /> : <View {...props} />;

const isBreach = (fare?: Berth): fare is Berth => !!fare && !fare.IsConformPolicy;

const BreachTag = observer(() => <Tag tone="wrong">{locale.flights_violatePolicy}</Tag>);

/** Tells which rules are broken: a press area of its own, over the end of the flight's last line. */
const Breach = ({ fare }: { fare: Berth }) => (
  <Press
    style={styles.breach}
    onPress={() =>
      Alert.alert(locale.flights_violatePolicy, breachText(fare.BreachPolicy, 1), [
        { text: locale.confirm },
      ])
    }
  >
    <BreachTag />
  </Press>
);

const styles = StyleSheet.create({
  flight: { paddingHorizontal: SPACE.m, paddingVertical: 12, gap: 6 },
  faded: { opacity: 0.75 },
  top: { flexDirection: 'row', gap: SPACE.s },
  below: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs, overflow: 'hidden' },
  // Keeps the place for the one that can be pressed.
  room: { opacity: 0 },
  breach: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    height: 40,
    paddingHorizontal: SPACE.m,
    justifyContent: 'center',
  },
});
