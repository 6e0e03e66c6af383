import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Berth } from '@/booking/common/flights';
import { Tag } from '@/booking/common/show/Tag';
import { Press } from '@/components/Press';
import { hasLargeText, SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { doublePress } from '@/platform/lastPress';
import { tellBreaches } from '../breachText';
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
  if (flightType === 'domestic')
    return (
      <Pressed onPress={onItemClick} isOpen={props.isOpen}>
        <View style={styles.top}>
          <FlightWay flight={data} isSoldOut={isSoldOut(data)} />
          <FlightPrice flight={data} />
        </View>
        <Facts flight={data} />
        <Services flight={data} />
      </Pressed>
    );
  const fare = hidePrice ? undefined : data.BerthList[0];
  return (
    <View>
      <Pressed onPress={onItemClick} isOpen={props.isOpen}>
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
  onPress?: () => void;
  isOpen?: boolean;
  children: ReactNode;
}

const Pressed = ({ onPress, isOpen, children }: PressedProps) => {
  const [isSecondHalf] = useState(doublePress);
  if (!onPress) return <View style={styles.flight}>{children}</View>;
  return (
    <Press
      aria-expanded={isOpen}
      style={styles.flight}
      // It would close again what the first half has opened.
      onPress={() => {
        if (!isSecondHalf()) onPress();
      }}
    >
      {children}
    </Press>
  );
};

const isBreach = (fare?: Berth): fare is Berth => !!fare && !fare.IsConformPolicy;

const BreachTag = observer(() => <Tag tone="wrong">{locale.flights_violatePolicy}</Tag>);

/** Tells which rules are broken: a press area of its own, over the end of the flight's last line. */
const Breach = ({ fare }: { fare: Berth }) => (
  <Press style={styles.breach} onPress={() => tellBreaches(fare, 1)}>
    <BreachTag />
  </Press>
);

const styles = StyleSheet.create({
  flight: { paddingHorizontal: SPACE.m, paddingVertical: 12, gap: 6 },
  top: hasLargeText ? { gap: 2 } : { flexDirection: 'row', gap: SPACE.s },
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
