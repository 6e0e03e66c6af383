/*
 * Draws the form card for one trip and writes each change straight into the trip through
 * trip.edit. Cities take another way: their rows ask the store, which is told the trip and which
 * end is meant. Trips by plane also get a row that opens the flight search with the trip as its
 * store. Flights found in trip.referenceTrips are listed below the card. All components are
 * observers, so they follow the trip without state of their own.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FormCard } from '@/components/form/FormCard';
import { DateRow, LinkRow, PickerRow, Removable } from '@/components/form/formRows';
import { ListItem } from '@/components/list';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, type Navigator } from '@/navigation';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import { PLANE, TRAIN, type ApplicationTrip } from './ApplicationTrip';
import type { BusinessTripApplicationFormStore } from './BusinessTripApplicationFormStore';
import { ReferenceTripList } from './ReferenceTripList';

const transportations = [
  { value: PLANE, label: '飞机' },
  { value: TRAIN, label: '火车' },
];
/**
 * A function, so that the labels are read from locale at each drawing and not once when the module
 * loads.
 */
const tripTypes = () => [
  { value: 0, label: locale.flights_tabbar_oneway },
  { value: 1, label: locale.flights_tabbar_roundtrip },
];

interface Props {
  store: BusinessTripApplicationFormStore;
  trip: ApplicationTrip;
  /** From 0. */
  place: number;
  navigator: Navigator;
}

/** One trip of an application. */
export const TripFields = observer(({ store, trip, place, navigator }: Props) => {
  const title = `${locale.businessApplication_trip}${place + 1}`;
  // Kept apart because it is drawn in two ways: bare in the first trip, which offers no removal
  // here, and within Removable in all later ones.
  const vehicle = (
    <PickerRow
      title={locale.businessApplication_vehicle}
      options={transportations}
      value={trip.transportation}
      onChange={(transportation) => trip.edit({ transportation })}
    />
  );
  return (
    <View>
      <FormCard required title={title}>
        {place ? (
          <Removable label={title} onRemove={() => store.removeTrip(trip)}>
            {vehicle}
          </Removable>
        ) : (
          vehicle
        )}
        <PickerRow
          title={locale.businessApplication_way}
          options={tripTypes()}
          value={trip.tripType}
          onChange={(tripType) => trip.edit({ tripType })}
        />
        <PlaceRow store={store} trip={trip} end={0} />
        <PlaceRow store={store} trip={trip} end={1} />
        <Days trip={trip} />
        {trip.isByPlane && <SearchRow trip={trip} navigator={navigator} />}
      </FormCard>
      {trip.referenceTrips.length > 0 && (
        <View style={styles.flights}>
          <ReferenceTripList allowDelete data={trip.referenceTrips} ticketType={trip.ticketType} />
        </View>
      )}
    </View>
  );
});

/**
 * Indexed by end: 0 is where the trip starts, 1 where it leads. As const keeps places a literal
 * key, so that trip[places] is typed.
 */
const ends = [
  { label: '出发城市', placeholder: '请选择出发城市', places: 'departures' },
  { label: '到达城市', placeholder: '请选择到达城市', places: 'arrivals' },
] as const;

const PlaceRow = observer(
  ({ store, trip, end }: Pick<Props, 'store' | 'trip'> & { end: 0 | 1 }) => {
    const { label, placeholder, places } = ends[end];
    // Only the first city of the list is shown; an empty list gives undefined, and the placeholder
    // stands in.
    const name = trip[places][0]?.cityName;
    // Equal cities are reported at the arrival alone: for end 0 the validator passes at once, so
    // the same mistake is not marked twice.
    return (
      <LinkRow
        optional={false}
        value={name}
        text={name}
        placeholder={placeholder}
        validator={() => !end || !trip.endsAtStart}
        errorInfo="出发与到达城市不能相同"
        onClick={() => store.setDepartures(trip, end)}
      >
        {label}
      </LinkRow>
    );
  },
);

const Days = observer(({ trip }: Pick<Props, 'trip'>) => {
  // Each date limits the other: with the 5th and the 7th chosen, the start may move from today up
  // to the 7th, the end from the 5th on. Every change writes the whole pair, so the untouched date
  // has to be passed along.
  const [start, end] = trip.departureDates;
  return (
    <>
      <DateRow
        title={locale.businessApplication_startTime}
        value={dayjs(start)}
        minDate={dayjs().startOf('day')}
        maxDate={dayjs(end)}
        onChange={(date) => trip.edit({ departureDates: [date.toDate(), end] })}
      />
      <DateRow
        title={locale.businessApplication_endTime}
        value={dayjs(end)}
        minDate={dayjs(start)}
        onChange={(date) => trip.edit({ departureDates: [start, date.toDate()] })}
      />
    </>
  );
});

/** Leads to a search for flights, which ends here again. */
const SearchRow = observer(({ trip, navigator }: Pick<Props, 'trip' | 'navigator'>) => {
  const open = useOpen(navigator);
  const search = () => {
    // The search needs both cities. The first one missing is named in an alert, and nothing is
    // opened.
    if (!trip.departures.length) return Alert.alert(locale.flights_please_select_departure);
    if (!trip.arrivals.length) return Alert.alert(locale.flights_please_select_arrival);
    open('FlightSearchPage', {
      store: trip,
      title: locale.businessApplication_selectTrip,
      processV2: true,
    });
  };
  return (
    <ListItem arrow="horizontal" onClick={search}>
      <Text style={TEXT.heading}>
        {locale.orderDatail_referTrip}
        <Text style={TEXT.caption}>{` (${locale.businessApplication_selectOrNo})`}</Text>
      </Text>
    </ListItem>
  );
});

const styles = StyleSheet.create({
  flights: { paddingHorizontal: SPACE.m, paddingBottom: SPACE.s },
});
