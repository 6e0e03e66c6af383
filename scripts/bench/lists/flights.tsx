import { gzipSync, strToU8 } from 'fflate';
import { runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { FlatList, Image, Pressable, Text, View } from 'react-native';
import { CAN, fare, option, PEK, segment } from '../../../src/booking/flights/dev/records';
import { DomesticFlightListStore } from '../../../src/booking/flights/list/DomesticFlightListStore';
import { FlightList } from '../../../src/booking/flights/list/FlightList';
import { groupFlights } from '../../../src/booking/flights/shopping/groupFlights';
import { bytesToBase64 } from '../../../src/net/crypto';
import { settings } from '../../../src/settings';
import { InPage } from './InPage';

const HEIGHT = 130;
const PER_ANSWER = 30;
const ANSWERS = 10;

const services = ['AC Power', 'Internet', 'Video'].map((name) => ({
  ServiceName: name,
  ServiceCName: name,
}));

/** Cheap and dear ones come in turn: each answer has some for every part of the list. */
const flights = Array.from({ length: ANSWERS * PER_ANSWER }, (_, index) => {
  const price = 400 + ((index * 7) % (ANSWERS * PER_ANSWER)) * 10;
  const time = `2027-01-21 ${String(index % 24).padStart(2, '0')}:30:00`;
  const fares = [0, 100, 300, 900].map((more) => fare(price + more, { DiscountRate: 8 }));
  return option(
    [segment(`CZ${1000 + index}`, [CAN, 'T2', time], [PEK, 'T3', time])],
    '3h10m',
    fares,
    { OnTimeRate: '92%', Services: services },
  );
});
const answers = Array.from({ length: ANSWERS }, (_, place) => {
  const airSummary = flights.slice(place * PER_ANSWER, (place + 1) * PER_ANSWER);
  const reply = JSON.stringify({ airSummary, policy: null, isFinish: place === ANSWERS - 1 });
  return bytesToBase64(gzipSync(strToU8(reply)));
});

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
const cheapestFirst = [...first.rows].sort((one, other) => one.Price - other.Price);

export const PlainFlights = () => (
  <FlatList
    data={cheapestFirst}
    keyExtractor={({ Segment }) => Segment.SegmentCode}
    renderItem={({ item }) => <PlainFlight flight={item} />}
    getItemLayout={(_, index) => ({ index, length: HEIGHT, offset: HEIGHT * index })}
    initialNumToRender={6}
  />
);

const place = { cityCode: 'CAN', cityName: '广州' };
const openStore = () =>
  new DomesticFlightListStore({
    sequence: 0,
    employee: [],
    navigator: undefined as never,
    param: {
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
    },
  });

/** What shows after the first answer. */
export function Flights() {
  const [store] = useState(() => {
    const opened = openStore();
    runInAction(() => Object.assign(opened.run, { found: { ...first, policy: [] } }));
    return opened;
  });
  return (
    <InPage>
      <FlightList store={store} header={null} />
    </InPage>
  );
}

/** The measuring program waits for each answer, or sees them come by themselves once it has let them. */
export function GrowingFlights() {
  const [store] = useState(openStore);
  useEffect(() => {
    const { fetch } = globalThis;
    let told = 0;
    let isFree = false;
    let reply = () => {};
    let asked = () => {};
    let question = new Promise<void>((resolve) => (asked = resolve));
    const answer = async () => {
      await question;
      question = new Promise<void>((resolve) => (asked = resolve));
      const start = performance.now();
      const before = store.run.found;
      reply();
      while (store.run.found === before) await new Promise((resolve) => setTimeout(resolve));
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      return performance.now() - start;
    };
    globalThis.fetch = (_, options) =>
      new Promise((resolve) => {
        const isQuestion =
          typeof options?.body === 'string' && options.body.includes('getDomesticAir');
        if (!isQuestion) return resolve(new Response('job'));
        reply = () => resolve(new Response(answers[told++]));
        asked();
        if (isFree) void answer();
      });
    Object.assign(globalThis, {
      answer,
      letAnswer: () => {
        isFree = true;
        void answer();
      },
    });
    const stop = store.start();
    return () => {
      stop();
      globalThis.fetch = fetch;
    };
  }, [store]);
  return (
    <InPage>
      <FlightList store={store} header={null} />
    </InPage>
  );
}
