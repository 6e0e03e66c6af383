import dayjs from 'dayjs';
import { useState } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';
import { Navigator } from '../../../src/navigation';
import { Page, PageContext } from '../../../src/navigation/Page';
import { CalendarModal } from '../../../src/pickers/CalendarModal';

const HEIGHT = 55;
const MONTHS = 12;
/** A month takes its name and five weeks. */
const ROWS = 6;
const WEEK = ['1', '2', '3', '4', '5', '6', '7'];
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
    getItemLayout={(_, index) => ({ index, length: HEIGHT, offset: HEIGHT * index })}
    initialNumToRender={14}
  />
);

/** The whole page, as it stands once it has slid in. */
export function Calendar() {
  const [page] = useState(() => {
    const route = { component: CalendarModal };
    return new Page(new Navigator(route), route);
  });
  return (
    <PageContext.Provider value={page}>
      <CalendarModal disabled={false} callback={() => undefined} />
    </PageContext.Provider>
  );
}
