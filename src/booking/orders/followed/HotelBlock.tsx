/*
 * Draws a hotel stay as two blocks, one for the hotel with dates, rooms and price, one for the
 * people staying in it. The facts come from several parts of the line: the stay from PSOHotel, the
 * rooms and guests from HotelDetails, the booked quantities from HotelExpenses. When a part is
 * missing, its texts stay empty and the rest is still drawn.
 */
import { StyleSheet, View } from 'react-native';
import { Block, Line, Total } from '@/booking/common/show/Block';
import { BETWEEN } from '@/booking/common/show/surfaces';
import { Fact } from '@/components/form/FormCard';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { dottedDay, nightsBetween, showTime } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { ShownLine } from './blocks';

interface Props {
  line: ShownLine;
  /** Where the first traveller of the order can be reached. */
  phone?: string;
}

/**
 * Nights have two sources. The first block counts them from the dates, while the guests' block
 * prefers the booked DayQty and counts the dates just when that is missing. The number of rooms is
 * the RoomQty of the first room type, or else the number of room records; a RoomQty of 0 would be
 * shown as 0.
 */
export const HotelBlock = ({ line, phone }: Props) => {
  const { HotelDetails: rooms, HotelExpenses, PSOHotel, PSOTicket } = line;
  // Without PSOHotel the dates and address are undefined and the list of room types is empty, so
  // reading its first entry stays possible.
  const { CheckInDate, CheckOutDate, HotelAddress, HotelRoomTypes = [] } = PSOHotel ?? {};
  // Adds up one count over the room records, a missing count being 0: two rooms with 2 and no
  // ADTQty give 2成人.
  const sum = (count: 'ADTQty' | 'CHDQty') =>
    rooms.reduce((total, room) => total + (room[count] ?? 0), 0);
  // Room type and breakfast are shown from the first room and stand for the whole stay; the guests
  // below are listed room by room.
  const [room] = rooms;
  const [booked] = HotelExpenses;
  // Can be missing, which is why its uses fall back to an empty text.
  const nights = nightsBetween(CheckInDate, CheckOutDate);
  // map also passes the index as second argument, so a second parameter of dottedDay would receive
  // 0 and 1 here.
  const days = [CheckInDate, CheckOutDate].map(dottedDay).join('-');
  return (
    <>
      <Block
        title="酒店信息"
        aside={PSOTicket?.IsContrPolicy && <Text style={styles.breach}>违背差旅政策</Text>}
      >
        <Text style={styles.name}>{line.Intro}</Text>
        <View style={styles.stay}>
          <Day label="入住时间" day={CheckInDate} />
          <Text style={BETWEEN}>{`共 ${nights ?? ''} 晚`}</Text>
          <Day label="退房时间" day={CheckOutDate} isLast />
        </View>
        <View>
          <Text style={styles.text}>
            {`${HotelRoomTypes[0]?.RoomQty ?? rooms.length}间   ${sum('ADTQty')}成人 ${sum('CHDQty')}儿童`}
          </Text>
          {!!HotelAddress && <Text style={TEXT.note}>{HotelAddress}</Text>}
        </View>
        <View style={styles.row}>
          <Text style={styles.text}>
            {[room?.RoomTypeName, room?.BreakfastName].filter(Boolean).join('  ')}
          </Text>
          <Text style={TEXT.note}>酒店介绍</Text>
        </View>
        <Line />
        <Total amount={line.TotalAmount}>
          <Text style={TEXT.note}>取消政策</Text>
          <Text style={TEXT.note}>
            {`房价 ${booked ? `${booked.RoomQty ?? ''}间 ${booked.DayQty ?? ''}晚` : ''}`}
          </Text>
        </Total>
      </Block>
      <Block title="旅客信息">
        <Fact label="入住时间" value={`${days} ${booked?.DayQty ?? nights ?? ''}晚`} />
        {rooms.map(({ DisplayPassengerName }, index) => (
          <Fact isName key={index} label={`房间${index + 1}入住人`} value={DisplayPassengerName} />
        ))}
        <Fact label="联系号码" value={phone} />
      </Block>
    </>
  );
};

/**
 * The two days take equal widths on either side of the nights; isLast aligns the second to the
 * right edge.
 */
const Day = ({ label, day, isLast }: { label: string; day?: string; isLast?: boolean }) => (
  <View style={styles.day}>
    <Text style={[TEXT.caption, isLast && styles.last]}>{label}</Text>
    <Text style={[styles.date, isLast && styles.last]}>{showTime(day, 'MM-DD')}</Text>
  </View>
);

const styles = StyleSheet.create({
  breach: { ...TEXT.note, color: COLORS.price },
  name: { ...TEXT.heading, fontWeight: 'bold' },
  stay: { flexDirection: 'row', alignItems: 'center' },
  day: { flex: 1 },
  date: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: COLORS.textBase },
  last: { textAlign: 'right' },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  text: { ...TEXT.body, flex: 1, fontSize: 14 },
});
