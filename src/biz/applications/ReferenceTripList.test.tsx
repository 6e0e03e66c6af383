/*
 * Renders the list with demo flights and checks what the cards say and what a deletion takes away.
 * The same three legs serve once as a journey abroad and once as flights at home, so that
 * `ticketType` alone makes the difference. The last test covers the English texts, the booking
 * class and the distance.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { observable } from 'mobx';
import type { SegmentFlight } from '@/booking/common/flights';
import { en_US, setLocale, zh_CN } from '@/i18n/locale';
import { demoFlight } from '@/booking/common/dev/demoFlight';
import { ReferenceTripList } from './ReferenceTripList';

const place = (cityName: string, cityCode: string) => ({ cityCode, cityName });
const [guangzhou, shanghai, tokyo] = [
  place('广州', 'CAN'),
  place('上海', 'SHA'),
  place('东京', 'TYO'),
];
/**
 * A function, because the tests change what they get: each needs flights of its own.
 */
const legs = () => [
  demoFlight(guangzhou, shanghai, '2027-03-01'),
  demoFlight(shanghai, tokyo, '2027-03-02'),
  demoFlight(tokyo, guangzhou, '2027-03-06'),
];
// The language is shared by all tests, and the others look for Chinese texts.
afterEach(() => setLocale(zh_CN));

it('flights abroad are one journey with one price, and go together', () => {
  const data = observable.array(legs(), { deep: false });
  render(<ReferenceTripList allowDelete data={data} ticketType={1} />);
  expect(screen.getByText('广州-上海-东京-广州')).toBeTruthy();
  expect(screen.getByText('2027.03.01-2027.03.06')).toBeTruthy();
  // One price for three legs: that of the first flight, not a sum.
  expect(screen.getAllByText('￥1230')).toHaveLength(1);
  fireEvent.press(screen.getByLabelText('删除'));
  expect(data).toHaveLength(0);
});

it('each flight at home has its own price, and goes alone', () => {
  const data = observable.array(legs(), { deep: false });
  render(<ReferenceTripList allowDelete data={data} />);
  expect(screen.getAllByText('￥1230')).toHaveLength(3);
  // The second of three goes, so the departures of the first and third remain.
  fireEvent.press(screen.getAllByLabelText('删除')[1]!);
  expect(data.map(({ Departure }) => Departure.cityNameCn)).toEqual(['广州', '东京']);
});

it('tells in English, too, on which plane and how far', () => {
  setLocale(en_US);
  const [flight] = legs();
  const part = (Miles: string) => ({ Flight: { FlightCOS: 'B', Miles } as SegmentFlight });
  // 500 and 700 miles make 1200; times 1.609 that is 1930.8, cut to 1930.
  flight!.Segment.ClassAvail = [part('500'), part('700')];
  // Emptied, so that the class has to come from the first segment, which is B.
  flight!.selectedCabin!.FlightCOS = '';
  render(<ReferenceTripList data={[flight!]} />);
  expect(screen.getByText('CAN - SHA')).toBeTruthy();
  expect(screen.getByText('CZ3101 丨 airbus 738 丨 Economy B')).toBeTruthy();
  expect(screen.getByText(/1930km/)).toBeTruthy();
});
