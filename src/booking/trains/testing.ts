/*
 * Builds search requests and raw trains with defaults for tests, and mocks the call to the server
 * so that a test decides when each day is answered.
 */
import type { LegSearchRequest } from '@/booking/common/search/request';
import { newRequest } from './search/searchRequest';

/** For tests: what the server is asked, each question to be answered when its time has come. */

export const fromTo = (more: Partial<LegSearchRequest> = {}): LegSearchRequest => ({
  ...newRequest(),
  departures: [{ cityCode: 'BJP', cityName: '北京' }],
  arrivals: [{ cityCode: 'SHH', cityName: '上海' }],
  ...more,
});

export function holdAnswers(execute: jest.SpyInstance) {
  // By day of travel. A second question for the same day replaces the first one's resolver, and
  // answered days stay listed.
  const waiting = new Map<string, (answer: unknown) => void>();
  execute.mockImplementation((_, parameter) => {
    const { travel_time } = parameter as { travel_time: string };
    return new Promise((resolve) => waiting.set(travel_time, resolve));
  });
  return {
    days: () => [...waiting.keys()],
    answer: async (day: string, train_data: unknown) => {
      waiting.get(day)!({ Code: 0, Result: { train_data } });
      // Lets the promise callbacks that follow from the answer run before the test goes on.
      await new Promise((resolve) => setTimeout(resolve, 0));
    },
  };
}

/** "G1 08:00 553", with one class of seats. */
export function sampleTrain(text: string, more: object = {}) {
  // "G1 08:00 553" gives `rz2_num` "20" and `rz2` "553"; "K1 08:00" has no price, so no seat
  // fields are added.
  const [train_code = '', from_time, price] = text.split(' ');
  const [num, field] = /^[GDC]/.test(train_code) ? ['rz2_num', 'rz2'] : ['yz_num', 'yz'];
  return {
    train_code,
    from_time,
    arrive_time: '20:00',
    from_station: '北京南',
    arrive_station: '上海',
    cost_time: 300,
    ...(price && { [num!]: '20', [field!]: price }),
    ...more,
  };
}
