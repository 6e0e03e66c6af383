/*
 * Checks the card of a leg with its stays and day marks, and the price row below it with its link
 * to the rules. Times are compared as the texts that people read.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { globals } from '@/globals';
import { EmptyScreen, Navigator } from '@/navigation';
import { CabinPriceRow } from './CabinPriceRow';
import { FlightLegCard } from './FlightLegCard';

const place = (airportNameCn: string) => ({
  airportNameCn,
  airportCode: '',
  cityNameCn: '',
  cityIataCode: '',
});

const flight = (from: string, DepartureDate: string, to: string, ArrivalDate: string) => ({
  DepartureInfo: place(from),
  ArrivalInfo: place(to),
  DepartureDate,
  ArrivalDate,
  DepartureTerminal: '',
  ArrivalTerminal: '',
  MarketingAirline: 'MU',
  FlightNumber: '1',
  Equipment: '',
  ElapsedTime: '',
});

// The stays are 01:30 to 03:35, which is 2h5m, and 23:50 to 00:35, which is 45 minutes although
// midnight lies between. Counted from March 1, both times at 乙 and the arrival at 丙 are +1; the
// last departure and arrival are +2.
test('a leg of three flights counts its days from the start, and each stay by itself', () => {
  const list = [
    flight('甲', '2027-03-01T23:10:00', '乙', '2027-03-02T01:30:00'),
    flight('乙', '2027-03-02T03:35:00', '丙', '2027-03-02T23:50:00'),
    flight('丙', '2027-03-03T00:35:00', '丁', '2027-03-03T02:00:00'),
  ];
  render(<FlightLegCard data={{ list }} />);
  expect(screen.getByText('停留 2h5m  中转地 乙')).toBeTruthy();
  expect(screen.getByText('停留 0h45m  中转地 丙')).toBeTruthy();
  expect(screen.getAllByText('+1')).toHaveLength(3);
  expect(screen.getAllByText('+2')).toHaveLength(2);
});

test('rules can be read before they have come, and a fee alone has none', () => {
  // The press opens a page through the global navigator, so one is put there whose top page can be
  // read.
  const navigator = new Navigator({ component: EmptyScreen });
  globals.navigatorInstance = navigator;
  render(<CabinPriceRow data={{ type: 2, Price: 760, ExtraPrice: '房价' }} />);
  fireEvent.press(screen.getByText('取消政策'));
  expect(navigator.top.passProps).toMatchObject({
    title: '退改签',
    component: { props: { html: '加载中...' } },
  });

  // With `isBottom` the row is a fee, and has no link even though a text of rules is given.
  screen.rerender(<CabinPriceRow data={{ isBottom: true, Price: 20 }} endorseText="不得签转" />);
  expect(screen.getByText('改签费用:')).toBeTruthy();
  expect(screen.queryByRole('link')).toBeNull();
});
