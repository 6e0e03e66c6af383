/*
 * Draws twelve months of a calendar twice: with the app's own CalendarModal inside a page, and as
 * a plain FlatList of text cells to compare it with. The plain one lays months out as a flat run
 * of numbered rows of equal height, so a row's number alone tells what it shows.
 */
import dayjs from 'dayjs';
import { FlatList, Pressable, Text, View } from 'react-native';
import { CalendarModal } from '../../../src/pickers/CalendarModal';
import { InPage } from './InPage';
import { rowsOf } from './plain';

const HEIGHT = 55;
const MONTHS = 12;
/** A month takes its name and five weeks. */
const ROWS = 6;
const WEEK = ['1', '2', '3', '4', '5', '6', '7'];
/**
 * Numbers 0 to 71. A multiple of ROWS is a month's name, the five after it are its weeks: 6 names
 * next month, 7 to 11 are weeks below it. That name is the text the measuring waits for, so row 6
 * must be among the first 14 drawn.
 */
const rows = Array.from({ length: MONTHS * ROWS }, (_, index) => index);

const PlainWeek = () => (
  <View style={{ height: HEIGHT, flexDirection: 'row' }}>
    {WEEK.map((day) => (
      <Pressable key={day} style={{ flex: 1 }}>
        <Text>{day}</Text>
      </Pressable>
    ))}
  </View>
);

const PlainMonth = ({ number }: { number: number }) => (
  <Text style={{ height: HEIGHT }}>{dayjs().add(number, 'month').format('YYYY年MM月')}</Text>
);

export const PlainCalendar = () => (
  <FlatList
    data={rows}
    keyExtractor={String}
    renderItem={({ item }) =>
      item % ROWS ? <PlainWeek /> : <PlainMonth number={Math.floor(item / ROWS)} />
    }
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={14}
  />
);

export const Calendar = () => (
  <InPage>
    <CalendarModal disabled={false} callback={() => undefined} />
  </InPage>
);
