import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import type { AreaExamples } from '../../components/dev/Examples';
import { SPACE } from '../../components/theme';
import { ProductInfo } from '../../net/services/ProductInfo';
import { Text } from '../../platform/Text';
import { calendarApi, priceCalendarApi } from '..';

const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
const HALF_A_YEAR = 180;

/** A boat trip of the demo agency. */
async function getData() {
  const request = {
    ProductCode: 'TP9001',
    TravelStartDate: inDays(0),
    TravelEndDate: inDays(HALF_A_YEAR),
    DepartureCityCode: null,
    TicketPackageID: 1,
  } as const;
  return (await ProductInfo.getPPSalesUnitByCondition(request))?.SalesDayItems;
}

/** Opens the calendars as the booking pages do, and tells what each of them handed over. */
function Choices() {
  const [choices, setChoices] = useState<string[]>([]);
  const take = (departure: string, back: string | null) =>
    setChoices((earlier) => [...earlier, `${departure} ${back ?? '单程'}`]);
  const { showCalendar } = calendarApi;
  const examples: Record<string, () => void> = {
    一天: () => showCalendar(null, null, true, take),
    往返: () => showCalendar(null, null, false, take),
    '三十一天之内（火车）': () => showCalendar(null, inDays(31), true, take),
    '四十天之后（离店）': () => showCalendar(inDays(40), null, true, take),
    '往返，另有名称': () => showCalendar(null, null, false, take, ['取车日期', '还车日期']),
    每天有价格: () =>
      priceCalendarApi.showCalendar(inDays(0), inDays(HALF_A_YEAR), true, take, null, getData),
    '往返，每天有价格': () => priceCalendarApi.showCalendar(null, null, false, take, null, getData),
    没有价格: () => priceCalendarApi.showCalendar(null, null, true, take),
  };
  return (
    <View style={styles.choices}>
      {Object.entries(examples).map(([title, open]) => (
        <Button key={title} onClick={open}>
          {title}
        </Button>
      ))}
      {choices.map((choice, index) => (
        <Text key={index} testID="choice">
          {choice}
        </Text>
      ))}
    </View>
  );
}

const properties = { disabled: true, callback: () => undefined };

export const examples: AreaExamples = {
  gallery: { 日历: [{ title: '选择后回到这里', Example: Choices }] },
  properties: { CalendarModal: properties, PriceCalendarModal: { ...properties, getData } },
};

const styles = StyleSheet.create({ choices: { gap: SPACE.s } });
