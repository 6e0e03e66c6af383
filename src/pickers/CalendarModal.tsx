/*
 * Lets somebody pick one day, or a day there and a day back, from a scrolling list of months. The
 * CalendarStore keeps the choice and derives the rows from it; the modal observes the store, has
 * it load the prices, and scrolls to the day of departure once that is chosen. Handing over the
 * result and leaving the page are the store's work. MonthList draws the rows and reckons
 * beforehand where each one stands.
 */
import type { Dayjs } from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useRef, useState, type Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { COLORS, TEXT } from '@/components/theme';
import { usePage } from '@/navigation';
import { Shield } from '@/platform/Shield';
import { Text } from '@/platform/Text';
import { isWeek, type CalendarRow } from './calendarData';
import { HEADER_HEIGHT, MonthHeader, WEEK_HEIGHT, WeekRow } from './CalendarRow';
import { CalendarStore, type CalendarOptions } from './CalendarStore';
import { DateTabBar } from './DateTabBar';
import { placeOf } from './days';

/** Rows are reckoned a little low: the later the day, the more of what lies before it stays in sight. */
const ROW_REACH = 50;
/**
 * Sunday comes first, so the weekend is slots 0 and 6, the two for which slot % 6 is 0.
 */
const WEEKDAYS = ['日', '一', '二', '三', '四', '五', '六'];
/**
 * Used where defaultValues has no name for a tab, or an empty one.
 */
const TABS = ['去程日期', '回程日期'];

interface Props extends CalendarOptions {
  /** What the two days are called. */
  defaultValues?: readonly string[] | null;
  /**
   * Decides about the price line alone; prices are loaded whenever the options bring a getData.
   */
  hasPrices?: boolean;
}

/** A year of days, of which somebody chooses one, or one there and one back. */
export const CalendarModal = observer(({ defaultValues, hasPrices, ...options }: Props) => {
  // The store pops this page after the last choice and ignores presses once it is no longer on
  // top, so the calendar has to be shown inside a page.
  const page = usePage()!;
  // Takes the options of the first render; limits or a callback that change later do not reach the
  // store.
  const [store] = useState(() => new CalendarStore(options, page));
  const list = useRef<FlatList<CalendarRow>>(null);
  useEffect(() => void store.loadPrices(), [store]);

  // For row 20 this gives 1000. With 4 headers and 16 weeks before it, the row really begins at 4
  // × 50 + 16 × 55 = 1080, so 80 of what precedes it stays visible.
  const scrollTo = (row: number) =>
    list.current?.scrollToOffset({ offset: ROW_REACH * row, animated: true });
  const restart = () => {
    store.restart();
    scrollTo(0);
  };
  // Read during the render, so that observer draws again when one of them changes.
  const { rows, depDate, arrDate, isReturning } = store;
  // Where one day is all that is asked for, isReturning stays false and nothing scrolls.
  useEffect(() => {
    if (store.isReturning) scrollTo(placeOf(store.rows, store.depDate!));
  }, [store, depDate]);
  return (
    <>
      <HostScreen title="选择日期" navigator={page.navigator}>
        {!options.disabled && (
          <DateTabBar
            tabs={TABS.map((tab, index) => defaultValues?.[index] || tab)}
            date={[depDate, arrDate]}
            position={isReturning ? 1 : 0}
            onPress={restart}
          />
        )}
        <View style={styles.weekdays}>
          {WEEKDAYS.map((day, slot) => (
            <Text key={day} style={[styles.weekday, slot % 6 === 0 && styles.weekend]}>
              {day}
            </Text>
          ))}
        </View>
        <View style={styles.list}>
          <MonthList ref={list} rows={rows} hasPrices={hasPrices} onItemClick={store.choose} />
        </View>
      </HostScreen>
      {/* The second half of a double press is not the day of the way back. */}
      {isReturning && <Shield />}
    </>
  );
});

interface ListProps {
  ref?: Ref<FlatList<CalendarRow>>;
  rows: readonly CalendarRow[];
  hasPrices?: boolean;
  onItemClick: (date: Dayjs) => void;
}

/** The first months fill the screen at once. */
export function MonthList({ ref, rows, hasPrices, onItemClick }: ListProps) {
  // A header and two weeks get the offsets 0, 50 and 105. They tell FlatList where rows stand that
  // it has not drawn yet, so the lengths have to agree with the heights the rows are styled with.
  const layout = useMemo(() => {
    let offset = 0;
    return rows.map((row, index) => {
      const length = isWeek(row) ? WEEK_HEIGHT : HEADER_HEIGHT;
      offset += length;
      return { index, length, offset: offset - length };
    });
  }, [rows]);
  return (
    <FlatList
      ref={ref}
      data={rows}
      initialNumToRender={14}
      showsVerticalScrollIndicator={false}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => layout[index]!}
      renderItem={({ item, index }) =>
        isWeek(item) ? (
          <WeekRow week={item} hasPrices={hasPrices} onItemClick={onItemClick} />
        ) : (
          <MonthHeader month={item} isFirst={index === 0} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  weekdays: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  weekday: { ...TEXT.note, flex: 1, textAlign: 'center' },
  weekend: { color: COLORS.secondary },
  list: { flex: 1, backgroundColor: '#fff' },
});
