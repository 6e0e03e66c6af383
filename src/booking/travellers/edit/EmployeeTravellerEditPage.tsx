/*
 * The form for an employee's certificate, names, phone and frequent-flyer cards. One store holds
 * all that is typed; the parts read it as observers and write back through its edit and editCard.
 * Saving goes through the store, and the saved person and certificate are then handed to refresh.
 * Which cards of the form appear depends on the certificate type.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ANY_DAY } from '@/booking/common/travellers/certificateRows';
import { hasLatinNames } from '@/booking/common/travellers/certificates';
import { SexRow } from '@/booking/common/travellers/SexRow';
import { FormCard } from '@/components/form/FormCard';
import { LABEL_CHARACTERS, TextRow } from '@/components/form/formRows';
import { ListItem } from '@/components/list';
import { COLORS, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { EditorPage } from '../EditorPage';
import { CertificateCard } from './CertificateCard';
import { EmployeeTravellerEditStore } from './EmployeeTravellerEditStore';
import { LatinNameRows } from './LatinNameRows';
import { NationalityRow } from './NationalityRow';
import type { EmployeeTravellerEditProps } from './props';
import { TravellerPhoneRow } from './TravellerPhoneRow';

/** Puts the papers of an employee right where he is being booked; his company's records follow. */
export const EmployeeTravellerEditPage = observer(
  ({ refresh, ...given }: EmployeeTravellerEditProps) => {
    // Made once per mount, so typed text survives rendering again; props that change later do not
    // reach the store.
    const [store] = useState(() => new EmployeeTravellerEditStore(given));
    return (
      <EditorPage
        title={locale.booking_editor_in_flight}
        save={() => store.save()}
        renew={given.renew}
        onSaved={({ person, certificate }) => refresh(person, certificate)}
      >
        <Person store={store} />
        <CertificateCard
          store={store}
          ProductCategoryID={given.ProductCategoryID}
          lastDay={given.lastDay}
          validity={ANY_DAY}
          isBirthOptional
        />
        {hasLatinNames(store.form.ProofType) && <Names store={store} />}
        {store.cards.map((_, place) => (
          <AirlineCard key={place} store={store} place={place} />
        ))}
      </EditorPage>
    );
  },
);

/**
 * The parts get the store itself and read its fields in their own render, so an edit redraws those
 * that use the field.
 */
interface PartProps {
  store: EmployeeTravellerEditStore;
}

/**
 * The name is displayed, not edited, here; the row's validator still refuses an empty one.
 */
const Person = observer(({ store }: PartProps) => {
  const row = { form: store.form, onEdit: store.edit };
  const { Name } = store.form;
  return (
    <FormCard>
      <ListItem
        labelNumber={LABEL_CHARACTERS}
        extra={
          <Text isName style={styles.name}>
            {Name}
          </Text>
        }
        validator={() => !!Name}
        errorInfo={locale.booking_please_enter_your_name}
      >
        {locale.booking_full_name}
      </ListItem>
      <SexRow {...row} />
      <TravellerPhoneRow {...row} />
    </FormCard>
  );
});

/** What stands on a passport and on permits, but on no identity card. */
const Names = observer(({ store }: PartProps) => {
  // edit is taken off the store and called on its own, so it has to stay bound to it.
  const { form, edit } = store;
  // The Latin names show whenever this card does, but nationality only for 'PP'; switching to
  // another type takes that row, and its check, out of the form.
  return (
    <FormCard>
      {form.ProofType === 'PP' && (
        <NationalityRow code={form.Nationality} onChange={(Nationality) => edit({ Nationality })} />
      )}
      <LatinNameRows form={form} onEdit={edit} />
    </FormCard>
  );
});

/**
 * The place in the list is both the React key and the address for edits. That works because
 * editCard replaces cards where they stand and never adds, removes or moves one.
 */
const AirlineCard = observer(({ store, place }: PartProps & { place: number }) => {
  // The place comes from mapping over the same list, whose length stays fixed, so there is a card
  // here.
  const card = store.cards[place]!;
  // Builds one optional row for a field of the card, showing null as empty text. Typing "CA" as
  // Issuer on the first card calls editCard(0, { Issuer: 'CA' }) and leaves its other fields
  // alone.
  const text = (field: 'Name' | 'Issuer' | 'Value', label: string) => (
    <TextRow
      optional
      placeholder={locale.booking_optional}
      value={card[field] ?? ''}
      onChange={(typed) => store.editCard(place, { [field]: typed })}
    >
      {label}
    </TextRow>
  );
  return (
    <FormCard>
      {text('Name', locale.booking_frequent_passenger_card)}
      {text('Issuer', locale.booking_airline_company)}
      {text('Value', locale.booking_card_number)}
    </FormCard>
  );
});

const styles = StyleSheet.create({ name: { ...TEXT.heading, flex: 1, color: COLORS.textBase } });
