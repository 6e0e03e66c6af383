/*
 * Draws two cards for each hotel order: one with the hotel and its price, one with the dates,
 * guests and number of rooms. Guests are read from the order itself and not from the whole trade,
 * which keeps the parties of two hotels apart. An order of the hotel type that lacks its Hotal
 * record is passed over.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Product } from '@/booking/common/codes';
import { showYuan } from '@/booking/common/money';
import { showBreach } from '@/booking/common/policy/showBreach';
import { CabinPriceRow } from '@/booking/common/show/CabinPriceRow';
import type { MergedOrder } from '@/booking/common/trade/mergedTrade';
import { Fact, FormCard, Inside } from '@/components/form/FormCard';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { dottedDay, nightsBetween } from '@/i18n/times';
import type { TradeOrder } from '@/net/services/Trade';
import { Text } from '@/platform/Text';

/**
 * The record without its null case: HotelCards tests for it once, and the components below can
 * rely on it.
 */
type Stay = NonNullable<TradeOrder['Hotal']>;

/** Each stay with its own guests. */
export const HotelCards = observer(({ orders }: { orders: readonly MergedOrder[] }) =>
  orders
    .filter(({ OrderType }) => OrderType === Product.hotel)
    .map(
      (order, place) => order.Hotal && <HotelCard key={place} order={order} stay={order.Hotal} />,
    ),
);

/** "房价:¥760x1间x3晚" */
function roomPrice({ Expenses: [price] }: Stay) {
  // Only the first expense is read. If there is none, or its price is 0, the text is a plain zero
  // without rooms or nights.
  if (!price?.RoomPrice) return `${locale.housingPrice}:¥ 0`;
  const { RoomPrice, RoomQty, DayQty } = price;
  return `${locale.housingPrice}:${showYuan(RoomPrice)}x${RoomQty}${locale.jian}x${DayQty}${locale.night}`;
}

const HotelCard = observer(({ order, stay }: { order: MergedOrder; stay: Stay }) => {
  const { CheckInDate, CheckOutDate, Rooms } = stay;
  // The test's stay from 2019-01-21 to 2019-01-23 becomes "2019.01.21-2019.01.23", and the nights
  // below add "(2晚)".
  const days = [CheckInDate, CheckOutDate].map(dottedDay).join('-');
  // Dates that give no count of nights are shown as 0 nights, which keeps null out of the text.
  const nights = nightsBetween(CheckInDate, CheckOutDate) ?? 0;
  // Names are joined and counted from this one list, so two guests read "甲、乙(2人)". A passenger
  // without a name still counts.
  const guests = order.Passengers.map(({ Name }) => Name);
  return (
    <>
      <FormCard title={locale.hotelInfo}>
        <Inside>
          <Hotel order={order} stay={stay} />
          <CabinPriceRow
            data={{ type: 2, Price: order.TotalAmount, ExtraPrice: roomPrice(stay) }}
            endorseText={order.Policy.EI ?? ''}
          />
        </Inside>
      </FormCard>
      <FormCard title={locale.passengInfo}>
        <Inside>
          <Fact label={locale.checkIn} value={`${days} (${nights}${locale.night})`} />
          <Fact label={locale.passenger}>
            {[
              <Text isName key="guests">
                {guests.join('、')}
              </Text>,
              `(${guests.length}${locale.people})`,
            ]}
          </Fact>
          <Fact label={locale.roomNum} value={`${Rooms.length}${locale.jian}`} />
        </Inside>
      </FormCard>
    </>
  );
});

const Hotel = observer(({ order, stay }: { order: MergedOrder; stay: Stay }) => {
  // The link to the breach needs both a text to open and a trip marked Public. On other trips it
  // stays hidden even if the policy has a text.
  const { ContrContent } = order.Policy;
  // The first room speaks for all of them in the line of room type and breakfast. With no rooms,
  // both parts of that line are blank, while the count in the other card reads 0.
  const [room] = stay.Rooms;
  return (
    <View style={styles.stay}>
      <Text style={TEXT.title}>{stay.HotelEName || stay.HotelName}</Text>
      <Text style={TEXT.body}>{`${room?.RoomTypeName ?? ''}  ${room?.BreakfastName ?? ''}`}</Text>
      <View style={styles.address}>
        <Icon icon="0xe63e" size={14} color={COLORS.textSecondary} />
        <Text style={styles.place}>{stay.HotelAddress}</Text>
        {order.TravelNatureCode === 'Public' && !!ContrContent && (
          <Press role="link" style={styles.link} onPress={() => showBreach(ContrContent)}>
            <Text style={styles.breach}>{locale.breachTravelPolicy}</Text>
          </Press>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  stay: { gap: 4 },
  address: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  place: { ...TEXT.note, flex: 1 },
  // As tall as a finger needs, without making the line taller.
  link: { height: 40, marginVertical: -11, justifyContent: 'center' },
  breach: { ...TEXT.note, color: COLORS.textWrong, textDecorationLine: 'underline' },
});
