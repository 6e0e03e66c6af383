/*
 * Follows a train through changes of day, with the server's answers held back and released by
 * hand. It pins down that a late answer for a day no longer chosen is ignored, and that the head
 * outlives a day without the train while the prices do not.
 */
import { daysLater } from '@/i18n/times';
import { RestAPI } from '@/net/RestAPI';
import { readTrain } from '../requests';
import { fromTo, holdAnswers, sampleTrain } from '../testing';
import { TrainDetailStore } from './TrainDetailStore';

const param = fromTo();
const day = param.departureDates[0]!;
const [second, third] = [daysLater(day, 1), daysLater(day, 2)];

test('on another day the train has the times and prices of that day, and is booked with them', async () => {
  const server = holdAnswers(jest.spyOn(RestAPI, 'execute'));
  const store = new TrainDetailStore({
    param,
    employee: [],
    data: readTrain(sampleTrain('G1 08:00 553'))!,
  });
  // The departure comes from `detail`, which falls back on the last train; the price comes from
  // `data`, which doesn't.
  const shown = () => [store.detail.from_time, store.data[0]?.price, store.day];
  expect(shown()).toEqual(['08:00', '553', day]);
  // The train handed over serves for the first day, so nothing has been asked yet.
  expect(server.days()).toEqual([]);

  store.setDepartureDate(second);
  store.setDepartureDate(third);
  expect(shown()).toEqual(['08:00', undefined, third]);
  await server.answer(third, sampleTrain('G1 08:25 498'));
  await server.answer(second, sampleTrain('G1 09:00 600'));
  expect(shown()).toEqual(['08:25', '498', third]);

  // It doesn't run on each day; its head stays.
  store.setDepartureDate(day);
  // No train is an answer, not a failure: the status is `ready`, the price goes, and 08:25 stays
  // from the day before the change.
  await server.answer(day, null);
  expect([store.found.status, ...shown()]).toEqual(['ready', '08:25', undefined, day]);
});
