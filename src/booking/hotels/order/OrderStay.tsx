/*
 * Sums up the stay at the head of an order, from the three things the order was opened with: the
 * hotel, the rate and the search. Nothing here is edited or kept in state, so the card changes
 * only with its props. Nights are worked out from the search by `nightsOf`, and `counted` joins
 * each number with its word. Parts that may be lacking, such as the English name or the stars, are
 * left out without a gap.
 */
import { StyleSheet, View } from 'react-native';
import { StarRating } from '@/booking/common/show/StarRating';
import { SHADES } from '@/booking/common/show/surfaces';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { COLORS, hasLargeText, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { weekday } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { HotelOrderProps } from '../pages';
import { nightsOf } from '../search/searchRequest';
import { CancelTag } from '../show/CancelTag';
import { counted } from '../show/counted';

/**
 * `param` gives the days, rooms and people, `data` the room with its breakfast and cancelling
 * rules. People are those in each room: children are added after a space only if there are some,
 * so 2 adults and 0 children name the adults alone.
 */
type Props = Pick<HotelOrderProps, 'detail' | 'data' | 'param'>;

/** What is about to be booked: which hotel, which days, which room. */
export const OrderStay = ({ detail: hotel, data: rate, param }: Props) => (
  <Card>
    <Text role="heading" style={TEXT.title}>
      {hotel.HotelName}
    </Text>
    {!!hotel.HotelEName && <Text style={TEXT.caption}>{hotel.HotelEName}</Text>}
    <View style={styles.class}>
      {(hotel.Star ?? 0) > 0 && <StarRating starNumber={hotel.Star} />}
      <Text style={styles.address}>{hotel.Address}</Text>
    </View>
    <View style={styles.days}>
      <Day mark="住" date={param.CheckInDate} />
      <Icon icon="0xe69a" size={18} color={COLORS.textLighter} />
      <Day mark="退" date={param.CheckOutDate} />
      <Text style={styles.sum}>
        {[counted(param.RoomCount, locale.jian), counted(nightsOf(param), locale.night)].join(
          locale.lang === 'EN' ? '\n' : '',
        )}
      </Text>
    </View>
    <View style={styles.room}>
      <View style={styles.grow}>
        <Text style={styles.roomName}>{`${rate.RoomName} ${rate.Breakfast.BreakfastDesc}`}</Text>
        <Text style={TEXT.note}>{`${locale.hotels_everyroom}：${peopleIn(param)}`}</Text>
      </View>
      <CancelTag CancelPolicy={rate.CancelPolicy} />
    </View>
  </Card>
);

/** For whom it was searched; its supplier may want to know fewer of them. */
const peopleIn = ({ Adult, Children }: Props['param']) =>
  counted(Adult, locale.adult) + (Children > 0 ? ` ${counted(Children, locale.children)}` : '');

/**
 * `date` is shown as it comes, and the weekday above it is derived from the same string, so the
 * two cannot disagree. The mark does not grow with the system's font size, because its circle has
 * a fixed size and would cut it off.
 */
const Day = ({ mark, date }: { mark: string; date: string }) => (
  <View>
    <View style={styles.mark}>
      <Text allowFontScaling={false} style={styles.markText}>
        {mark}
      </Text>
      <Text style={TEXT.note}>{weekday(date)}</Text>
    </View>
    <Text style={styles.date}>{date}</Text>
  </View>
);

/**
 * Width, height and line height in one: the equal line height centres the sign vertically, and
 * half of it, 9, as the radius makes the square a circle.
 */
const MARK = 18;

/**
 * Made once when the module loads, so `hasLargeText` decides there and then whether the row of
 * days may wrap.
 */
const styles = StyleSheet.create({
  class: { marginTop: SPACE.xs, flexDirection: 'row', gap: SPACE.s },
  address: { ...TEXT.note, flex: 1 },
  days: {
    marginTop: SPACE.m,
    padding: SPACE.s,
    flexDirection: 'row',
    flexWrap: hasLargeText ? 'wrap' : 'nowrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACE.xs,
    borderRadius: 8,
    backgroundColor: SHADES.settled,
  },
  mark: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  markText: {
    width: MARK,
    height: MARK,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: MARK,
    textAlign: 'center',
    borderRadius: MARK / 2,
    color: '#fff',
    backgroundColor: theme.color.brandTap,
  },
  date: {
    marginTop: 2,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: COLORS.textBase,
  },
  // English words take two lines.
  sum: { ...TEXT.note, flexShrink: 1, textAlign: 'right', color: COLORS.textBase },
  room: { marginTop: SPACE.m, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  grow: { flex: 1 },
  roomName: { ...TEXT.body, fontWeight: 'bold' },
});
