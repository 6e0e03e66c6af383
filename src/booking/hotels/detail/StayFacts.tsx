/*
 * Shows the dates, nights, guests and rooms of a search, and the names of the employees if there
 * are any. All of it comes from the props; nothing can be pressed or changed here. The nights are
 * worked out from the request by nightsOf, which detailEvent uses as well, so the page and the
 * statistics agree.
 */
import { StyleSheet, View } from 'react-native';
import { SHADES } from '@/booking/common/show/surfaces';
import { COLORS, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { showTime } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { HotelStayProps } from '../pages';
import { nightsOf } from '../search/searchRequest';
import { counted } from '../show/counted';
import { Fact } from './Fact';

/**
 * The year is left out: a stay over New Year reads 12月31日~01月02日.
 */
const DAY = 'MM月DD日';

type Props = Pick<HotelStayProps, 'param' | 'employee'>;

/** The stay that the rooms are priced for. */
export const StayFacts = ({ param, employee }: Props) => {
  // Adult and Children are counted for one room, not for the whole stay. With Adult 2 and
  // RoomCount 3 it shows 2 adults and 3 rooms, which makes 6 adults in all.
  const { CheckInDate, CheckOutDate, Adult, Children, RoomCount } = param;
  // Shown in any case, while children are added only above zero.
  const adults = counted(Adult, locale.adult);
  return (
    <View style={styles.stay}>
      <Fact icon="0xe642" label={locale.hotels_toStayIn}>
        <Text style={styles.value}>
          {[CheckInDate, CheckOutDate]
            .map((day) => showTime(day, DAY))
            .join(hasLargeText ? '~\n' : '~')}
        </Text>
        <Text style={styles.sum}>{counted(nightsOf(param), locale.night, '住')}</Text>
      </Fact>
      <Fact icon="0xe641" label={locale.hotels_everyroomTitle}>
        <Text style={styles.value}>
          {Children > 0 ? `${adults} ${counted(Children, locale.children)}` : adults}
        </Text>
        <Text style={styles.sum}>{counted(RoomCount, locale.jian, '共')}</Text>
      </Fact>
      {employee.length > 0 && (
        <Text style={styles.people}>
          {`${locale.hotels_checkInPerson}\u00a0`}
          <Text isName>{employee.map(({ PersonName }) => PersonName).join('、')}</Text>
        </Text>
      )}
    </View>
  );
};

/**
 * The colours have to come after the spread of TEXT.note, or its own colour could win.
 */
const styles = StyleSheet.create({
  stay: {
    marginHorizontal: SPACE.m,
    marginBottom: SPACE.m,
    paddingHorizontal: SPACE.s,
    borderRadius: 8,
    backgroundColor: SHADES.settled,
  },
  value: { ...TEXT.body, flex: 1, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
  sum: { ...TEXT.note, color: COLORS.textBase },
  // Below the values above it, behind their icons.
  people: { ...TEXT.note, marginLeft: 28, marginBottom: SPACE.s, color: COLORS.textBase },
});
