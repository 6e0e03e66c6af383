/*
 * Draws one leg of a search form: a heading when the trip has several legs, the two places, and
 * below them whatever the caller passes in for the time. It keeps no state of its own. The places
 * are read from the store's request by the leg's index, and each press goes back to the store with
 * that same index, so the store alone decides what changes.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { SEVERAL_LEGS } from '../search/legCount';
import type { LegEnd } from '../search/legEdits';
import type { LegSearchRequest } from '../search/request';
import { SearchPlaces } from './SearchPlaces';

interface Props {
  store: {
    readonly request: LegSearchRequest;
    /**
     * Stops the places from being chosen anew; swapping depends on maySwap alone.
     */
    readonly isFixed: boolean;
    /**
     * When false, no swap handler is passed on, and SearchPlaces draws a plain icon instead of the
     * button.
     */
    readonly maySwap: boolean;
    /**
     * Serves both ends despite its name: the second argument tells departures from arrivals.
     */
    setDepartures: (leg: number, end: LegEnd) => void;
    swapPlaces: (leg: number) => void;
    removeLeg: (leg: number) => void;
  };
  /** From 0. */
  leg: number;
  /** Below the places: which is which. */
  hasCaptions?: boolean;
  /** When. */
  children: ReactNode;
}

/** A leg of a search for flights or trains: from where to where, and when. */
export const SearchLeg = observer(({ store, leg, hasCaptions, children }: Props) => {
  // Departures and arrivals run in parallel, so one index must mean the same leg in both. A place
  // not chosen yet is undefined and shows as a hint.
  const { tripType, departures, arrivals } = store.request;
  return (
    <View style={leg > 0 && styles.next}>
      {tripType === SEVERAL_LEGS && (
        <LegHead
          leg={leg}
          onRemove={departures.length > 1 ? () => store.removeLeg(leg) : undefined}
        />
      )}
      <SearchPlaces
        hasCaptions={hasCaptions}
        from={departures[leg]}
        to={arrivals[leg]}
        disabled={store.isFixed}
        onChoose={(end) => store.setDepartures(leg, end)}
        onSwap={store.maySwap ? () => store.swapPlaces(leg) : undefined}
      />
      {children}
    </View>
  );
});

interface HeadProps {
  /** From 0. */
  leg: number;
  /** The last one stays. */
  onRemove?: () => void;
}

/** Above each leg of a search for several. */
const LegHead = observer(({ leg, onRemove }: HeadProps) => {
  // Legs count from 0 but are named from 1: leg 0 becomes the word, a space and 1 in English, and
  // the same without a space otherwise. The remove button repeats this name in its label, so that
  // a screen reader can tell the legs apart.
  const name = [locale.leg, leg + 1].join(locale.lang === 'EN' ? ' ' : '');
  return (
    <View style={styles.head}>
      <Text style={styles.number}>{name}</Text>
      {onRemove && (
        <Press
          style={styles.remove}
          aria-label={`${locale.passengers_remove}${name}`}
          onPress={onRemove}
        >
          <Icon icon="0xe67c" size={18} color={COLORS.textSecondary} />
        </Press>
      )}
    </View>
  );
});

/**
 * Sets no limit to the number of legs: whoever shows it decides when there may be another.
 */
export const AddLeg = observer(({ onPress }: { onPress: () => void }) => (
  <Press style={styles.add} onPress={onPress}>
    <Icon icon="0xe680" size={16} color={theme.color.brandTap} />
    <Text style={styles.addText}>{locale.flights_addLeg}</Text>
  </Press>
));

const styles = StyleSheet.create({
  next: { borderTopWidth: 8, borderTopColor: COLORS.background },
  head: {
    height: 40,
    marginBottom: -SPACE.s,
    paddingLeft: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
  },
  number: { ...TEXT.note, fontWeight: 'bold', color: theme.color.brandTap },
  remove: {
    width: 48,
    height: 40,
    marginLeft: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
  },
  add: {
    height: 48,
    marginHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
  },
  addText: { ...TEXT.body, color: theme.color.brandTap },
});
