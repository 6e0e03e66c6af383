/*
 * Supplies sample trains and small example components for the train screens. Raw records pass
 * through readTrain once, when the module loads, and the results feed the list rows, the seat
 * class lines and the properties of the list and detail pages. One search request, laid over
 * newRequest, serves both those properties and the journeys, which push the home page with its
 * store already filled in.
 */
import { useState } from 'react';
import type { TrainHomeProps } from '@/booking/common/screenProps';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';
import { screen, usePage, type Given } from '@/navigation';
import { SeatClassLine } from '../detail/SeatClassLine';
import { TrainRow } from '../list/TrainRow';
import { readTrain } from '../requests';
import { newRequest } from '../search/searchRequest';
import { SampleItemList } from '../show/SampleItemList';
import { seatClasses, type TrainRecord } from '../trains';

const nothing = () => undefined;

/**
 * Counted from the current day when the module loads, so the samples do not fall into the past as
 * a fixed date would.
 */
const day = daysLater(timeInChina(), 20);

/**
 * Has no field for any class, so by itself it gives the row without tickets; `fast` spreads it and
 * adds the classes.
 */
const fastTimes = {
  train_code: 'G107',
  from_station: '北京南',
  arrive_station: '上海虹桥',
  from_time: '08:05',
  arrive_time: '13:53',
  cost_time: 348,
};

/**
 * One count is '0' beside positive ones, so a class that is sold out can be seen next to others
 * that are not.
 */
const fast = readTrain({
  ...fastTimes,
  rz2_num: '320',
  rz2: '553',
  rz1_num: '16',
  rz1: '930',
  swz_num: '0',
  swz: '1998',
  wz_num: '50',
  wz: '553',
})!;

/**
 * 2570 minutes are 42 h 50 min: from 23:10 that ends at 18:00 two days later, which the two clock
 * times alone would not tell.
 */
const slow = readTrain({
  train_code: '1461',
  from_station: '乌鲁木齐南',
  arrive_station: '呼和浩特东',
  from_time: '23:10',
  arrive_time: '18:00',
  cost_time: 2570,
  yz_num: '212',
  yz: '1177.5',
  yw_num: '0',
  ywx: '1304.5',
  rw_num: '9',
  rwx: '1476.5',
})!;

const rows: Record<string, TrainRecord> = {
  高铁: fast,
  '两天后到达，长站名': slow,
  无票: readTrain(fastTimes)!,
};

/**
 * Keeps the added entries in its own state, so they are gone once it unmounts. Without a page
 * there is no navigator to hand on, and it draws nothing.
 */
const SampleItems = () => {
  const [items, setItems] = useState<readonly string[]>([]);
  const page = usePage();
  if (!page) return null;
  return (
    <SampleItemList
      navigator={page.navigator}
      item={{ name: '行李清单', items }}
      store={{ addItem: (_, entry) => setItems([...items, entry]) }}
    />
  );
};

export const trainExamples: Example[] = [
  ...Object.entries(rows).map(([title, train]) => ({
    title,
    Example: () => <TrainRow train={train} day={day} onPress={nothing} />,
  })),
  {
    title: '坐席',
    Example: () => (
      <Card>
        {seatClasses(fast).map((one) => (
          <SeatClassLine key={one.type} isLast={false} seatClass={one} onPress={nothing} />
        ))}
      </Card>
    ),
  },
  { title: '示例清单', Example: SampleItems },
];

/**
 * `as const` makes this a tuple, so each of the three names has a definite type instead of one
 * that may be undefined.
 */
const [beijing, shanghai, hangzhou] = [
  { cityCode: 'BJP', cityName: '北京' },
  { cityCode: 'SHH', cityName: '上海' },
  { cityCode: 'HZH', cityName: '杭州' },
] as const;

const request = {
  ...newRequest(),
  departures: [beijing],
  arrivals: [shanghai],
  departureDates: [day],
};

/** No screen leads there. */
const opener = (title: string, passProps: Given<TrainHomeProps>): Example => ({
  title,
  // The page is looked up while rendering, as a hook must be; outside a page the button shows but
  // a press does nothing.
  Example: () => {
    const page = usePage();
    const open = () => page?.push({ component: screen('TrainHomePage'), passProps });
    return <Button onClick={open}>{title}</Button>;
  },
});

const severalLegs: LegSearchRequest = {
  ...request,
  tripType: 2,
  departures: [beijing, shanghai],
  arrivals: [shanghai, hangzhou],
  departureDates: [day, daysLater(day, 5), daysLater(day, 10)],
};

export const journeys: Example[] = [
  opener('因公出行', { store: { ...request, isPrivate: false } }),
  opener('多程', { store: severalLegs }),
];

export const trainProperties: AreaExamples['properties'] = {
  TrainListPage: { param: request, employee: [] },
  TrainDetailPage: { param: request, employee: [], data: fast },
};
