/*
 * Draws the editable fields of one trip within an application: vehicle, one way or return, the two
 * cities, the two dates and the flights kept for reference. Vehicle, way and dates are written
 * through trip.edit, while choosing a city and removing the trip go through the form store. The
 * components hold no state; they observe the trip and redraw when it changes. For a trip by plane
 * a further row opens the flight search with the trip itself, and the flights in
 * trip.referenceTrips are listed underneath.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../components/Icon';
import { List, ListItem } from '../../components/list';
import { DatePicker, Picker } from '../../components/picker';
import { Press } from '../../components/Press';
import { COLORS, SPACE, TEXT } from '../../components/theme';
import { locale } from '../../i18n/locale';
import { useOpen, type Navigator } from '../../navigation';
import { Alert } from '../../platform/Alert';
import { Text } from '../../platform/Text';
import { PLANE, TRAIN, type ApplicationTrip } from './ApplicationTrip';
import type { BusinessTripApplicationFormStore } from './BusinessTripApplicationFormStore';
import { ReferenceTripList } from './ReferenceTripList';

/**
 * The values are the ones a trip stores. On a change, whatever is not TRAIN is saved as PLANE, so
 * a third vehicle needs more than a new entry here.
 */
const transportations = [
  { value: PLANE, label: '飞机' },
  { value: TRAIN, label: '火车' },
];
/**
 * A function, so that the labels are read from locale at each render and not once when the module
 * loads. The values 0 and 1 are stored as tripType.
 */
const tripTypes = () => [
  { value: 0, label: locale.flights_tabbar_oneway },
  { value: 1, label: locale.flights_tabbar_roundtrip },
];

interface Props {
  store: BusinessTripApplicationFormStore;
  /**
   * Edited in place by the fields; it must be one of the store's own trips, since the delete
   * button hands it to removeTrip.
   */
  trip: ApplicationTrip;
  /** From 0. */
  place: number;
  navigator: Navigator;
}

/** One trip of an application. */
export const TripFields = observer(({ store, trip, place, navigator }: Props) => (
  <View>
    <View style={styles.head}>
      <Text role="heading" style={styles.heading}>
        {`${locale.businessApplication_trip}${place + 1}*`}
      </Text>
      {place > 0 && (
        <Press
          aria-label={`删除行程${place + 1}`}
          style={styles.delete}
          onPress={() => store.removeTrip(trip)}
        >
          <Icon icon="0xe67c" size={20} color={COLORS.textSecondary} />
        </Press>
      )}
    </View>
    <List>
      <Picker
        title={locale.businessApplication_vehicle}
        extra={locale.businessApplication_selectVehicle}
        data={transportations}
        cols={1}
        value={[trip.transportation]}
        onChange={([vehicle]) => trip.edit({ transportation: vehicle === TRAIN ? TRAIN : PLANE })}
      >
        <ListItem arrow="horizontal">{locale.businessApplication_vehicle}</ListItem>
      </Picker>
      <Picker
        title={locale.businessApplication_way}
        extra={locale.businessApplication_select}
        data={tripTypes()}
        cols={1}
        value={[trip.tripType]}
        onChange={([way]) => trip.edit({ tripType: way ? 1 : 0 })}
      >
        <ListItem arrow="horizontal">{locale.businessApplication_way}</ListItem>
      </Picker>
      <PlaceRow store={store} trip={trip} end={0} />
      <PlaceRow store={store} trip={trip} end={1} />
      <Days trip={trip} />
      {trip.isByPlane && <SearchRow trip={trip} navigator={navigator} />}
    </List>
    <View style={styles.flights}>
      <ReferenceTripList allowDelete data={trip.referenceTrips} ticketType={trip.ticketType} />
    </View>
  </View>
));

/**
 * The position is the meaning: index 0 is the departure, 1 the arrival, and the same number goes
 * to store.setDepartures. The const assertion keeps places as literal property names, so that
 * trip[places] can be typed.
 */
const ends = [
  { label: '出发城市', hint: '请选择出发城市', places: 'departures' },
  { label: '到达城市', hint: '请选择到达城市', places: 'arrivals' },
] as const;

/**
 * Only the arrival row compares the cities. For end 0 the validator passes at once, for end 1 it
 * fails when trip.endsAtStart holds, so the message about equal cities appears under one row and
 * not under both.
 */
const PlaceRow = observer(
  ({ store, trip, end }: Pick<Props, 'store' | 'trip'> & { end: 0 | 1 }) => {
    const { label, hint, places } = ends[end];
    // Shows the first city of the list; an empty list gives undefined, which leaves the value
    // unset and brings up the hint in its paler colour.
    const [chosen] = trip[places];
    return (
      <ListItem
        arrow="horizontal"
        optional={false}
        value={chosen?.cityName}
        validator={() => !end || !trip.endsAtStart}
        errorInfo="出发与到达城市不能相同"
        extra={chosen?.cityName ?? hint}
        extraTextStyle={chosen ? styles.chosen : styles.hint}
        onClick={() => store.setDepartures(trip, end)}
      >
        {label}
      </ListItem>
    );
  },
);

/**
 * Each picker replaces the pair of dates but carries the other date over, and each is bounded by
 * the other, which keeps the start from passing the end. For a trip from the 10th to the 12th, the
 * start can go up to the 12th and the end down to the 10th; to move it to the 20th, the end has to
 * be changed first. The earliest start is midnight today, so today can be picked at any hour.
 */
const Days = observer(({ trip }: Pick<Props, 'trip'>) => {
  const [start, end] = trip.departureDates;
  const look = { mode: 'date', okText: locale.confirm, dismissText: locale.cancel };
  return (
    <>
      <DatePicker
        {...look}
        title={locale.businessApplication_startTime}
        extra={locale.businessApplication_selectStartTime}
        value={dayjs(start)}
        minDate={dayjs().startOf('day')}
        maxDate={dayjs(end)}
        onChange={(date) => trip.edit({ departureDates: [date.toDate(), end] })}
      >
        <ListItem arrow="horizontal">{locale.businessApplication_startTime}</ListItem>
      </DatePicker>
      <DatePicker
        {...look}
        title={locale.businessApplication_endTime}
        extra={locale.businessApplication_selectEndTime}
        value={dayjs(end)}
        minDate={dayjs(start)}
        onChange={(date) => trip.edit({ departureDates: [start, date.toDate()] })}
      >
        <ListItem arrow="horizontal">{locale.businessApplication_endTime}</ListItem>
      </DatePicker>
    </>
  );
});

/** Leads to a search for flights, which ends here again. */
const SearchRow = observer(({ trip, navigator }: Pick<Props, 'trip' | 'navigator'>) => {
  // Needs the navigator of the page, which is why it is passed down through TripFields.
  const open = useOpen(navigator);
  // Both cities must be chosen before the search opens. The departure is checked first and each
  // alert returns, so one press reports one missing city.
  const search = () => {
    if (!trip.departures.length) return Alert.alert(locale.flights_please_select_departure);
    if (!trip.arrivals.length) return Alert.alert(locale.flights_please_select_arrival);
    // The trip goes along as the store of the search page, which ties the search to this trip and
    // not to the whole application.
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
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { ...TEXT.note, padding: SPACE.m, paddingBottom: SPACE.s },
  delete: { width: 46, height: 40, alignItems: 'center', justifyContent: 'center' },
  flights: { paddingHorizontal: SPACE.m },
  chosen: { color: COLORS.textBase },
  hint: { color: '#c7c7cd' },
});
