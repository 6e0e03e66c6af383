/*
 * Shows the list of reference trips twice, at home with deletion allowed and abroad without it.
 * The final map puts the same side padding around both.
 */
import { observable } from 'mobx';
import { View } from 'react-native';
import { ReferenceTripList } from '../applications/ReferenceTripList';
import { demoFlight } from '@/booking/common/dev/demoFlight';

const guangzhou = { cityCode: 'CAN', cityName: '广州' };
const shanghai = { cityCode: 'SHA', cityName: '上海' };
const tokyo = { cityCode: 'TYO', cityName: '东京' };

/**
 * Observable, so that observers notice when a flight is taken out; with deep: false the flights
 * themselves stay as they were made.
 */
const atHome = observable.array(
  [demoFlight(guangzhou, shanghai, '2027-03-01'), demoFlight(shanghai, guangzhou, '2027-03-04')],
  { deep: false },
);
const abroad = [
  demoFlight(guangzhou, shanghai, '2027-03-01', 4860),
  demoFlight(shanghai, tokyo, '2027-03-01', 4860),
  demoFlight(tokyo, guangzhou, '2027-03-06', 4860),
];

export const referenceFlights = [
  { title: '国内，可以删除', Example: () => <ReferenceTripList allowDelete data={atHome} /> },
  { title: '国际', Example: () => <ReferenceTripList data={abroad} ticketType={1} /> },
].map(({ title, Example }) => ({
  title,
  Example: () => (
    <View style={{ paddingHorizontal: 15 }}>
      <Example />
    </View>
  ),
}));
