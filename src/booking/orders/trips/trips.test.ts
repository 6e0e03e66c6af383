/*
 * Checks the way from a server's answer to the cards of a trip. Each row of the table changes some
 * fields of a plain journey, which then passes through `readJourneys` and `cardsOf` together, so
 * odd input is judged by what would be shown. The last test looks at `readJourneys` alone.
 */
import { loadAirlineNames } from '@/booking/common/show/airlineNames';
import { readJourneys } from '@/net/services/JourneyInfo';
import { cardsOf } from './JourneyCardInfo';

// The names must be there before the first row, which expects `南航` for the code `CZ`; Jest waits
// for the returned promise.
beforeAll(loadAirlineNames);

/**
 * `SeqNr` is a number here and a text in the journey below, yet the two must match once read.
 */
const flight = { SeqNr: 2, CarrierAirline: 'CZ', FlightNr: 'CZ3101' };
const journey = { SOShortNr: 'T1', SeqNr: '2', ProductCategoryID: 8, Flights: [flight] };
/**
 * Fields in `more` replace those of the journey whole: `Flights: []` leaves no flight behind.
 */
const cards = (more: object) => readJourneys([{ ...journey, ...more }]).flatMap(cardsOf);

it.each([
  [
    'only the flight of this journey',
    { Flights: [{ ...flight, SeqNr: 1 }, flight, { ...flight, SeqNr: 3 }] },
    [{ productType: 8, prodyctName: '南航 CZ3101' }],
  ],
  [
    'a flight of which little is known',
    { Flights: [{ SeqNr: 2, CarrierAirline: '??', FlightNr: 'X1', Distance: 0 }] },
    [
      {
        prodyctName: ' X1',
        startTime: '88:88 ',
        cabin: '高端经济舱',
        timeLong: '时长:',
        allRoad: '',
      },
    ],
  ],
  [
    'a hotel without rooms',
    { Flights: [], Hotels: [{ HotelCName: '云庭', CheckInDate: '2027-05-06T14:00:00' }] },
    [{ productType: 2, startTime: '2027-05-06', endTime: '', count: '0间0晚' }],
  ],
  [
    'trains, in the classes that servers know by numbers',
    {
      Flights: '[]',
      Trains: [
        { TrainNr: 'G80', CabinClass: 0, DepartureCity: '广州', DepartureTrainStationName: '' },
        { CabinClass: '9', DepartureDate: '2027-05-06T07:08:00' },
        { CabinClass: '10' },
      ],
    },
    [
      { prodyctName: 'G80', aircraftType: '商务座', startTime: '88:88 广州' },
      { prodyctName: '', aircraftType: '无座', startTime: '07:08 ' },
      { aircraftType: '其他' },
    ],
  ],
  [
    'the insured',
    {
      Flights: [],
      Insurances: [{ ProductName: '保障' }],
      Tickets: [{ PassengerName: '甲' }, null, { PassengerName: '乙' }],
    },
    [{ productType: 4, person: '甲、乙' }],
  ],
  ['nothing for lists that are none', { Flights: null, Hotels: '[]', Trains: 7, Tickets: {} }, []],
])('shows %s', (_, more, expected) => {
  const shown = cards(more);
  // Asked first, so that a wrong number of cards is reported as such.
  expect(shown).toHaveLength(expected.length);
  // Compares just the fields a row names; the others may be anything.
  expect(shown).toMatchObject(expected);
});

it('leaves out what is no journey', () => {
  // An empty object still counts as a journey, while null and a bare text are dropped.
  expect(readJourneys([null, 'T1', {}])).toHaveLength(1);
  expect(readJourneys('[]')).toEqual([]);
});
