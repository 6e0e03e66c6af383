/*
 * Builds the box that tells about a room: first the tax and service charge, which is there for any
 * rate, then the supplier's texts in a fixed order. RoomName opens it, also for a group, which
 * carries the texts of the rate that describes it.
 */
import { StyleSheet, View } from 'react-native';
import { roundYuan } from '@/booking/common/money';
import { SafeHtml } from '@/components/html';
import { ModalBox } from '@/components/ModalBox';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { HotelRate } from '../rates';

interface Note {
  /**
   * Missing for tax details, which then follow the note before them without a heading.
   */
  title?: string;
  /** Each is drawn by itself: a tag that its supplier has not closed ends with it. */
  html: string;
}

/**
 * Empty texts are dropped together with their titles, so no heading stands over nothing. A
 * description, two tax details and no instructions leave three notes.
 */
const roomNotes = (rate: HotelRate): Note[] =>
  [
    { title: locale.hotels_aboutRoom, html: rate.RoomDescription },
    ...rate.VendorTaxDetail.map((html) => ({ html })),
    { title: locale.hotels_checkInInstructions, html: rate.CheckInInstructions },
    {
      title: locale.hotels_specialOccupancyInstructions,
      html: rate.SpecialCheckInInstructions,
    },
  ].filter(({ html }) => html);

/** What there is to know about a room before it is booked. */
export const showRoomNotes = (rate: HotelRate) =>
  new ModalBox().alert(
    <View style={styles.notes}>
      <Text style={TEXT.body}>
        {`${locale.hotels_taxAndserviceCharge}${locale.state_colon}¥${roundYuan(rate.VendorTaxExchange)}`}
      </Text>
      {roomNotes(rate).map(({ title, html }, place) => (
        <View key={place}>
          {!!title && <Text style={styles.title}>{`${title}${locale.state_colon}`}</Text>}
          <SafeHtml html={html} style={TEXT.body} />
        </View>
      ))}
    </View>,
    locale.hotels_roomDescription,
  );

const styles = StyleSheet.create({
  notes: { gap: SPACE.s },
  title: { ...TEXT.body, fontWeight: 'bold' },
});
