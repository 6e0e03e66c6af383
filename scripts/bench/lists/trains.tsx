/*
 * Shows 300 trains in the app's own list and in a plain one to compare it with. The records pass
 * through the app's reader once, when the module loads, and both lists use them. The app's list
 * gets a store that already holds them as a ready result, and its sorting is put on the global
 * object, where a measuring program can call it.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';
import { Trains as TrainRows } from '../../../src/booking/trains/list/Trains';
import { TrainListStore } from '../../../src/booking/trains/list/TrainListStore';
import { readTrain } from '../../../src/booking/trains/requests';
import { newRequest } from '../../../src/booking/trains/search/searchRequest';
import { InPage } from './InPage';
import { PlainPrice, rowsOf } from './plain';

/**
 * Used for the row's style and for its calculated place, so both stay equal: row 6 starts at 660.
 */
const HEIGHT = 110;

/** Each a little dearer than the one before. */
const trains = Array.from({ length: 300 }, (_, index) =>
  readTrain({
    train_code: `G${1000 + index}`,
    from_station: '北京南',
    arrive_station: '上海虹桥',
    from_time: `${String(index % 24).padStart(2, '0')}:30`,
    arrive_time: '11:40',
    cost_time: 275,
    rz2_num: '120',
    rz2: String(400 + index),
    rz1_num: '16',
    rz1: '930',
    swz_num: '3',
    swz: '1998',
  })!,
);

/**
 * Texts serve as keys, so they must differ within a row. Departures are made at half past the hour
 * and thus never equal the arrival at 11:40. The fixed 4h35m stands for the 275 minutes of
 * cost_time.
 */
const PlainTrain = ({ train }: { train: (typeof trains)[number] }) => (
  <Pressable style={{ height: HEIGHT }}>
    <View style={{ flexDirection: 'row' }}>
      {[train.from_time, '北京南', train.train_code, '›', '4h35m', '11:40', '上海虹桥'].map(
        (text) => (
          <Text key={text} numberOfLines={1}>
            {text}
          </Text>
        ),
      )}
      <PlainPrice from={train.rz2} />
    </View>
    <View style={{ flexDirection: 'row' }}>
      {['二等座:120张', '一等座:16张', '特等座:0张', '商务座:3张'].map((text) => (
        <Text key={text}>{text}</Text>
      ))}
    </View>
  </Pressable>
);

/**
 * Six rows of 110 fill the first 660 points; further rows are drawn afterwards.
 */
export const PlainTrains = () => (
  <FlatList
    data={trains}
    keyExtractor={({ train_code }) => train_code}
    renderItem={({ item }) => <PlainTrain train={item} />}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={6}
  />
);

/** The cheapest ones first; the page can ask for the dearest. */
export function Trains() {
  // Runs on the first drawing only, so a sorted order is not lost when the component draws again.
  const [store] = useState(() => {
    const opened = new TrainListStore({ param: newRequest(), employee: [] });
    // Result and status change together, so observers do not meet one without the other.
    runInAction(() => Object.assign(opened.trains, { result: trains, status: 'ready' }));
    // Set for the store made last; mounting the component again replaces it.
    Object.assign(globalThis, { sortTrains: opened.orderByPrice });
    return opened;
  });
  return (
    <InPage>
      <TrainRows store={store} onOpen={() => undefined} />
    </InPage>
  );
}
