/*
 * Checks what a test agency answers about trains: which ones are offered between two places on a
 * day, and where each stops. A helper makes the query and unwraps the list, which the tests then
 * compare across days and against the stops of single trains. Dates count from today in Chinese
 * time, so no fixed date can run out.
 */
import { chinaTime, day } from '../dates';
import { testAgency } from '../testing';
import type { TrainRecord } from './offers';

const agency = testAgency();

interface Stop {
  name: string;
  starttime: string;
  arrtime: string;
}

async function trains(pair: string, travel_time: string) {
  const [from_station, arrive_station] = pair.split('-');
  const args = { travel_time, from_station, arrive_station };
  const { Result } = await agency.rest('Train.QueryLeftTicket', args);
  return (Result as { train_data: TrainRecord[] }).train_data;
}

/**
 * Both dates lie 7 to 15 days ahead: never today, when trains that have left are missing, and
 * still on sale. On a Wednesday, day 3, they are 13 - 3 = 10 and 15 - 3 = 12 days away.
 */
const saturday = day(13 - chinaTime().day());
const monday = day(15 - chinaTime().day());

it('connects all places, large ones by trains of every kind', async () => {
  const large = await trains('广州-北京', saturday);
  expect(await trains('广州-北京', saturday)).toEqual(large);
  expect(new Set(large.map(({ train_code }) => train_code[0]))).toEqual(new Set('GDZTKYL'));
  for (const { train_code, from_time, cost_time } of large) {
    const isByDay = from_time > '06:00' && cost_time < 900;
    if (/^[GDZ]/.test(train_code)) expect(isByDay).toBe(!train_code.startsWith('Z'));
  }
  expect((await trains('平遥-瑞丽', monday)).length).toBeGreaterThan(1);
});

it('has some trains at other times at weekends, and some not at all on weekdays', async () => {
  const [weekend, weekday] = await Promise.all(
    [saturday, monday].map((one) => trains('广州-北京', one)),
  );
  const later = weekend!.filter(({ train_code, from_time }) =>
    weekday!.some((one) => one.train_code === train_code && one.from_time < from_time),
  );
  expect([later.length > 5, later.length < weekday!.length / 2]).toEqual([true, true]);
  expect(weekend!.length).toBeGreaterThan(weekday!.length);
});

it.each(['揭阳-汕头', '广州-北京', '海口-漠河', '广州-深圳', '平遥-瑞丽'])(
  'tells stops that fit: %s',
  async (pair) => {
    for (const train of await trains(pair, monday)) {
      const { train_code } = train;
      const { Result } = await agency.rest('Train.QueryStopStation', { train_code });
      const stops = (Result as { train_stationinfo: Stop[] }).train_stationinfo;
      const names = stops.map(({ name }) => name);
      expect(new Set(names).size).toBe(names.length);
      // A missing arrival gives -1 and fails the next line. A missing departure passes there, but
      // then finds no stop to read a time from.
      const ends = [train.from_station, train.arrive_station].map((name) => names.indexOf(name));
      expect(ends[0]).toBeLessThan(ends[1]!);
      expect([stops[ends[0]!]!.arrtime, stops[ends[1]!]!.starttime]).toEqual([
        train.from_time,
        train.arrive_time,
      ]);
    }
  },
);

it('offers nothing that has left, nor before it is sold', async () => {
  // Taken before the query, as a train that leaves while the answer is under way would otherwise
  // fail the check.
  const now = chinaTime().format('HH:mm');
  const today = await trains('广州-深圳', day(0));
  expect(today.every(({ from_time }) => from_time >= now)).toBe(true);
  expect(await trains('广州-深圳', day(-1))).toEqual([]);
  expect(await trains('广州-深圳', day(32))).toEqual([]);
  expect((await trains('广州-深圳', day(31))).length).toBeGreaterThan(20);
});
