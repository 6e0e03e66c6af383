/*
 * Feeds the list of flights abroad with made-up round trips, so that its drawing can be measured
 * while answers come in. Each number becomes a pair of records, one there and one back; 200 pairs
 * make an answer, and the packed answers go to the list's store through useAnswers. Everything is
 * computed from the number alone, so two runs show the same rows.
 */
import { useState } from 'react';
import type { LegSearchRequest } from '../../../src/booking/common/search/request';
import { CAN, fare, NRT, option, segment } from '../../../src/booking/flights/dev/records';
import { IntlFlightList } from '../../../src/booking/flights/journeys/IntlFlightList';
import { IntlFlightListStore } from '../../../src/booking/flights/journeys/IntlFlightListStore';
import { request } from './flights';
import { ANSWERS, packed, useAnswers } from './growing';
import { InPage } from './InPage';

/** In each answer; every one leads on to some of the flights back, at prices of its own. */
const FLIGHTS = 30;
const JOURNEYS = 200;

const services = ['AC Power', 'Internet', 'Video'].map((name) => ({
  ServiceName: name,
  ServiceCName: name,
}));

const Brand = {
  BrandName: '标准经济舱',
  BrandTexts: '手提行李;托运行李',
  BrandIcons: 'CARRYON;BAGGAGE',
};

/**
 * Spreads an answer's journeys over its own 30 flights there, while the flights back come from one
 * range for all answers. Journey 235 lies in answer 1, so it takes flight 30 + 25 = 55, CZ1055, at
 * 3000 + 645 * 10 = 9450.
 */
function recordsOf(index: number) {
  const there = Math.floor(index / JOURNEYS) * FLIGHTS + (index % FLIGHTS);
  const back = (index * 7) % (FLIGHTS * ANSWERS);
  const fares = [fare(3000 + ((index * 7) % 1000) * 10, { DiscountRate: 8 })];
  const way = (No: number, number: string, day: string, ends: (typeof CAN)[]) => {
    const time = (hour: number) => `${day} ${String(hour).padStart(2, '0')}:30:00`;
    // At most 17, so that the arrival five hours later is still on the same day: 22:30 at the
    // latest.
    const start = index % 18;
    const flight = segment(
      number,
      [ends[0]!, 'T2', time(start)],
      [ends[1]!, 'T1', time(start + 5)],
    );
    // Both ways of a journey carry the same HashCode, while Key is the flight number and comes
    // again in other journeys.
    return {
      ...option([flight], '4h0m', fares, { OnTimeRate: '92%', Services: services }),
      Key: number,
      HashCode: `J${index}`,
      No,
      Brand,
    };
  };
  return [
    way(0, `CZ${1000 + there}`, '2027-01-21', [CAN, NRT]),
    way(1, `CZ${2000 + back}`, '2027-01-28', [NRT, CAN]),
  ] as const;
}

const answers = packed((place) => {
  const journeys = Array.from({ length: JOURNEYS }, (_, index) =>
    recordsOf(place * JOURNEYS + index),
  );
  return {
    airSummary: journeys.map(([there]) => there),
    airSummaries: { all: journeys.map(([, back]) => back) },
  };
});

const param: LegSearchRequest = {
  ...request,
  tripType: 1,
  ticketType: 1,
  berthType: 'Y',
  departures: [...request.departures, ...request.arrivals],
  arrivals: [...request.arrivals, ...request.departures],
  departureDates: ['2027-01-21', '2027-01-28'],
};

/** As many flights abroad, in journeys there and back. */
export function GrowingJourneys() {
  const [store] = useState(
    () =>
      new IntlFlightListStore({ sequence: 0, employee: [], navigator: undefined as never, param }),
  );
  useAnswers(store, answers);
  return (
    <InPage>
      <IntlFlightList store={store} header={null} />
    </InPage>
  );
}
