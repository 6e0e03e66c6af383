/*
 * Builds the parts of the order form that deal with people: the rooms with their guests, and the
 * contact. Both work on the same HotelOrderStore, and what is typed for the contact goes back
 * through store.nameContact. With readOnly the same sections serve the step that only shows the
 * order. The vendor of the chosen rate decides, through takesAnyLetters, whether the hint on names
 * appears and how the contact's name fields are set up.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ContactSection } from '@/booking/common/form/NoteSections';
import { CONTACT } from '@/booking/common/show/ContactCard';
import { CardRow } from '@/components/form/FormCard';
import { SafeHtml } from '@/components/html';
import { ModalBox } from '@/components/ModalBox';
import { Press } from '@/components/Press';
import { SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import { takesAnyLetters } from './guests';
import { InvoiceMedium, type HotelOrderStore } from './HotelOrderStore';
import { NameFields } from './NameFields';
import { RoomOccupantsBlock } from './RoomOccupantsBlock';
import { guestsAsked } from './roomProblem';

interface Props {
  store: HotelOrderStore;
  /**
   * Left out while the form is filled in, so undefined has to mean the same as false.
   */
  readOnly?: boolean;
}

/** Who sleeps in which room. */
export const RoomsSection = observer(({ store, readOnly }: Props) => (
  <>
    <RoomsHead store={store} readOnly={readOnly} />
    {store.occupants.map((_, index) => (
      <RoomOccupantsBlock key={index} store={store} index={index} readOnly={readOnly} />
    ))}
  </>
));

/** What the hotel wants to know of its guests, and they of it. */
const RoomsHead = ({ store, readOnly }: Props) => {
  // This part is no observer and needs none: the store never replaces chosen or occupantsQty after
  // its constructor.
  const { Vendor, CheckInInstructions } = store.chosen.data;
  const explain = () =>
    Alert.alert(locale.hotels_FillInExplain, locale.hotels_nameIsEn, [{ text: locale.confirm }]);
  // The instructions are markup, so they go through SafeHtml instead of a Text. Both an empty and
  // an absent value fall back to the words for no data, so the box does not open blank.
  const instruct = () =>
    new ModalBox().alert(
      <SafeHtml html={CheckInInstructions || locale.noData} />,
      locale.hotels_checkInInstructions,
    );
  // The hint on names and the number of guests asked for help only somebody who types, so both go
  // in the read-only step. The check-in instructions stay in either step.
  return (
    <View style={styles.head}>
      <View style={styles.line}>
        <Text role="heading" style={styles.title}>
          {locale.hotels_checkInInfo}
        </Text>
        {!readOnly && !takesAnyLetters(Vendor) && (
          <Link text={locale.hotels_FillInExplain} onPress={explain} />
        )}
        <Link text={locale.hotels_checkInInstructions} onPress={instruct} />
      </View>
      {!readOnly && <Text style={TEXT.note}>{guestsAsked(store.occupantsQty)}</Text>}
    </View>
  );
};

/**
 * The height of 40 is a minimum, which leaves room to press around a short text and lets a larger
 * one grow.
 */
const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Press style={styles.link} onPress={onPress}>
    <Text style={styles.linkText}>{text}</Text>
  </Press>
);

/** Whom the hotel and the agency ask: his name in Latin letters, as it stands in his passport. */
export const HotelContact = observer(({ store, readOnly }: Props) => (
  <ContactSection
    form={store}
    readOnly={readOnly}
    labels={CONTACT}
    needsEmail={store.needInvoice && store.invoiceDocNatureID === InvoiceMedium.electronic}
    nameRow={
      <CardRow style={styles.names}>
        <Text style={styles.label}>{CONTACT.ContactPerson}</Text>
        <NameFields
          whose={locale.booking_contact}
          first={store.contactPersonFirstName}
          last={store.contactPersonLastName}
          anyLetters={takesAnyLetters(store.chosen.data.Vendor)}
          onFirst={(contactPersonFirstName) => store.nameContact({ contactPersonFirstName })}
          onLast={(contactPersonLastName) => store.nameContact({ contactPersonLastName })}
        />
      </CardRow>
    }
  />
));

/**
 * The row of names can grow beyond its 56 points. It aligns its content to the top, so the label
 * stays beside the first line when the fields get taller.
 */
const styles = StyleSheet.create({
  head: { marginTop: SPACE.s, marginHorizontal: SPACE.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  title: { ...TEXT.title, flex: 1 },
  link: { minHeight: 40, justifyContent: 'center' },
  linkText: { ...TEXT.note, color: theme.color.brandTap },
  names: { minHeight: 56, alignItems: 'flex-start' },
  // In the middle of the fields beside it.
  label: { ...TEXT.heading, width: 96, lineHeight: 42 },
});
