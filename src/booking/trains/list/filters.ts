/*
 * Builds the groups of the train filter and the test that a train must pass. Time, kind and
 * station stand in this order both in trainFilters and in the three checks of isShown, so a group
 * that is added or moved must change in both. firstFilter leaves the stations out, because they
 * are known only from the trains of an answer.
 */
import {
  distinct,
  isIn,
  section,
  showsRow,
  timeGroup,
  type FilterEntry,
} from '@/booking/common/search/filterGroups';
import type { FilterMenuNode } from '@/components/filter';
import { locale } from '@/i18n/locale';
import type { TrainListProps } from '../pages';
import type { TrainRecord } from '../trains';

/** Which kinds of trains the search was for. */
type Kinds = Pick<TrainListProps, 'normal' | 'high_speed'>;

/** By the first letters of their numbers. */
const kindGroup = ({ normal, high_speed }: Kinds): FilterMenuNode => ({
  value: 2,
  label: locale.trains_kinds,
  children: section(1, [
    { label: locale.trains_highSpeed, value: ['G', 'C'], checked: high_speed },
    { label: locale.trains_multipleUnits, value: ['D'], checked: high_speed },
    { label: locale.trains_usual, value: ['Z', 'K', 'T'], checked: normal },
    { label: locale.trains_others, value: ['L', 'Y'] },
  ]),
});

/**
 * A station that several trains share is offered once; its name is both label and value.
 */
const stations = (trains: readonly TrainRecord[], end: 'from_station' | 'arrive_station') =>
  distinct(trains.map((train): FilterEntry => ({ label: train[end], value: train[end] })));

const stationGroup = (trains: readonly TrainRecord[]): FilterMenuNode => ({
  value: 3,
  label: locale.trains_stations,
  children: [
    ...section(1, stations(trains, 'from_station'), locale.trains_from),
    ...section(2, stations(trains, 'arrive_station'), locale.trains_to),
  ],
});

/** What the trains of a day can be narrowed down by. */
export const trainFilters = (trains: readonly TrainRecord[], kinds: Kinds) => [
  timeGroup(),
  kindGroup(kinds),
  stationGroup(trains),
];

/** What a search for some kinds begins with. */
export const firstFilter = (kinds: Kinds) =>
  kinds.normal || kinds.high_speed ? [timeGroup(), kindGroup(kinds)] : [];

/**
 * The kind is judged by the first character: 'G107' gives 'G', which is in ['G', 'C']. '1461'
 * gives '1', which is in no list, so such a train disappears as soon as any kind is ticked.
 * Stations must match by their exact names.
 */
export const isShown = showsRow<TrainRecord>([
  (train, value, isArrival) => isIn(value, isArrival ? train.arrive_time : train.from_time),
  ({ train_code }, value) => (value as string[]).includes(train_code[0]!),
  (train, value, isArrival) => value === (isArrival ? train.arrive_station : train.from_station),
]);
