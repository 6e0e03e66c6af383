/*
 * Draws domestic flights in three ways: a plain FlatList, the app's FlightList with the first
 * answer already in its store, and the same list filling up while answers come in. All three draw
 * on one set of made-up flights, cut into equal parts, one for each answer. The first two show
 * just the first part, so they can be compared; the third starts a real search in the store and
 * has its requests answered by useAnswers.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { FlatList, Image, Pressable, Text, View } from 'react-native';
import type { LegSearchRequest } from '../../../src/booking/common/search/request';
import { CAN, fare, option, PEK, segment } from '../../../src/booking/flights/dev/records';
import { DomesticFlightListStore } from '../../../src/booking/flights/list/DomesticFlightListStore';
import { FlightList } from '../../../src/booking/flights/list/FlightList';
import { groupFlights } from '../../../src/booking/flights/shopping/groupFlights';
import { settings } from '../../../src/settings';
import { ANSWERS, packed, useAnswers } from './growing';
import { InPage } from './InPage';
import { rowsOf } from './plain';

const HEIGHT = 130;
const PER_ANSWER = 30;

const services = ['AC Power', 'Internet', 'Video'].map((name) => ({
  ServiceName: name,
  ServiceCName: name,
}));

/** Cheap and dear ones come in turn: each answer has some for every part of the list. */
const flights = Array.from({ length: ANSWERS * PER_ANSWER }, (_, index) => {
  // As 7 and 300 have no common factor, all 300 prices differ, from 400 to 3390. Index 1 costs
  // 470, and index 43 wraps round to 410, so later answers bring prices that fall between earlier
  // ones. Within the first 30 nothing wraps: the price rises with the index, and CZ1004, which the
  // measuring waits for, is the fifth cheapest.
  const price = 400 + ((index * 7) % (ANSWERS * PER_ANSWER)) * 10;
  const time = `2027-01-21 ${String(index % 24).padStart(2, '0')}:30:00`;
  // Four fares for each flight, the cheapest first: index 0 has 400, 500, 700 and 1300.
  const fares = [0, 100, 300, 900].map((more) => fare(price + more, { DiscountRate: 8 }));
  return option(
    [segment(`CZ${1000 + index}`, [CAN, 'T2', time], [PEK, 'T3', time])],
    '3h10m',
    fares,
    { OnTimeRate: '92%', Services: services },
  );
});
/**
 * Answer 2 takes flights 60 to 89. All are packed when the module loads, so that this work stays
 * out of the measured time; unpacking them is part of it.
 */
const answers = packed((place) => ({
  airSummary: flights.slice(place * PER_ANSWER, (place + 1) * PER_ANSWER),
}));

const PlainFlight = ({ flight }: { flight: (typeof flights)[number] }) => (
  <Pressable style={{ height: HEIGHT }}>
    <View style={{ flexDirection: 'row' }}>
      {['08:30', '白云国际机场', 'T2', '3h10m', '›', '11:40', '首都国际机场', 'T3'].map((text) => (
        <Text key={text} numberOfLines={1}>
          {text}
        </Text>
      ))}
      <Text>{`¥${flight.Price} 起`}</Text>
      <Text>机建+燃油费 ¥90</Text>
    </View>
    <View style={{ flexDirection: 'row' }}>
      <Image
        source={{ uri: `${settings.airlineLogoUrl}/CZ.png` }}
        style={{ width: 14, height: 14 }}
      />
      <Text>{`中国南方航空 ${flight.FlightNumber}`}</Text>
      <Text>机型 738</Text>
    </View>
    <View style={{ flexDirection: 'row' }}>
      {['⏱', '历史准点率 92%', '⚡', 'AC Power', '≋', 'Internet', '▷', 'Video'].map((text) => (
        <Text key={text}>{text}</Text>
      ))}
    </View>
  </Pressable>
);

const first = groupFlights(flights.slice(0, PER_ANSWER));
/**
 * Sorted in a copy, since sort changes its array in place and the store in Flights is given first
 * with these same rows.
 */
const cheapestFirst = [...first.rows].sort((one, other) => one.Price - other.Price);

export const PlainFlights = () => (
  <FlatList
    data={cheapestFirst}
    keyExtractor={({ Segment }) => Segment.SegmentCode}
    renderItem={({ item }) => <PlainFlight flight={item} />}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={6}
  />
);

const place = { cityCode: 'CAN', cityName: '广州' };
export const request: LegSearchRequest = {
  tripType: 0,
  ticketType: 0,
  isPrivate: false,
  berthType: 'ALL',
  adultQty: 1,
  childQty: 0,
  departures: [place],
  arrivals: [place],
  departureDates: ['2027-01-21'],
  officeIds: [49],
};

/**
 * Each call makes a store of its own, so a list drawn again begins without what an earlier one
 * found.
 */
const openStore = () =>
  new DomesticFlightListStore({
    sequence: 0,
    employee: [],
    navigator: undefined as never,
    param: request,
  });

/** What shows after the first answer. */
export function Flights() {
  const [store] = useState(() => {
    const opened = openStore();
    // The result is put in before the first render, and the search is never started here. Thus the
    // time measured is that of drawing, without any answer to wait for.
    runInAction(() => Object.assign(opened.run, { found: { ...first, policy: [] } }));
    return opened;
  });
  return (
    <InPage>
      <FlightList store={store} header={null} />
    </InPage>
  );
}

/** It fills up answer by answer. */
export function GrowingFlights() {
  const [store] = useState(openStore);
  // The effect behind this starts the search once the list is mounted, and stops it when the list
  // goes. It depends on both arguments, so they must stay the same objects from render to render:
  // a new array of answers would start the search over.
  useAnswers(store, answers);
  return (
    <InPage>
      <FlightList store={store} header={null} />
    </InPage>
  );
}
