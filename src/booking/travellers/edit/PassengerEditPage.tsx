/*
 * The form that adds a passenger or edits a known one. A single store feeds the personal rows and
 * the certificate card, and typed, chosen and scanned values all reach it through edit. On saving,
 * the store's person and certificate go to refresh.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CertificateText } from '@/booking/common/travellers/certificateRows';
import { SexRow } from '@/booking/common/travellers/SexRow';
import { FormCard } from '@/components/form/FormCard';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { Text } from '@/platform/Text';
import { EditorPage } from '../EditorPage';
import { CertificateCard } from './CertificateCard';
import { LatinNameRows } from './LatinNameRows';
import { NationalityRow } from './NationalityRow';
import { PassengerEditStore } from './PassengerEditStore';
import type { PassengerEditProps } from './props';
import { nameRule, numberRule } from './rules';
import { scanned } from './scanned';
import { TravellerPhoneRow } from './TravellerPhoneRow';

/** Adds somebody to the booker's own passengers, or puts his papers right. */
export const PassengerEditPage = observer(({ refresh, ...given }: PassengerEditProps) => {
  // Later props do not reach this store; it keeps what was given on mounting, along with
  // everything typed since.
  const [store] = useState(() => new PassengerEditStore(given));
  // The empty dependency list reports the visit on mounting and not at every keystroke.
  useEffect(() => {
    analytics({ AccessURL: '旅客编辑', PageTypeCode: 'I', PageFunctionCode: 'OT' });
  }, []);
  // A null passenger, and one with a missing or empty code, both count as new and get the title
  // for adding.
  const isKnown = !!given.passenger?.PersonCode;
  return (
    <EditorPage
      title={isKnown ? locale.booking_editor_in_flight : locale.booking_add_opportunity}
      save={() => store.save()}
      renew={given.renew}
      // He is looked for before he is added, and again where no answer comes.
      limitSeconds={isKnown ? undefined : 120}
      onSaved={({ person, certificate }) => refresh(person, certificate)}
    >
      <Person store={store} />
      <Papers store={store} ProductCategoryID={given.ProductCategoryID} lastDay={given.lastDay} />
      <Text style={styles.note}>{locale.passengers_nameNote}</Text>
    </EditorPage>
  );
});

interface PartProps {
  store: PassengerEditStore;
}

/**
 * The rule for the name follows the certificate type, so choosing another type in the card below
 * changes what is accepted here. Unlike on the employee's form, the Latin names show for every
 * type.
 */
const Person = observer(({ store }: PartProps) => {
  const row = { form: store.form, onEdit: store.edit };
  return (
    <FormCard>
      <CertificateText
        {...row}
        {...nameRule(store.form.ProofType)}
        field="Name"
        placeholder={locale.booking_please_enter_your_name}
      >
        {locale.booking_full_name}
      </CertificateText>
      <LatinNameRows {...row} />
      <SexRow {...row} />
      <TravellerPhoneRow {...row} />
    </FormCard>
  );
});

/** The certificates that can be read from a photo. */
const SCANNED = ['PP', 'ID'];

/**
 * The trip's values are only passed through to the certificate card.
 */
type PapersProps = PartProps & Pick<PassengerEditProps, 'ProductCategoryID' | 'lastDay'>;

const Papers = observer(({ store, ...trip }: PapersProps) => {
  const open = useOpen(usePage()!.navigator);
  // A missing type becomes an empty string, which matches neither the scan list nor 'PP'.
  const { ProofType = '', Nationality } = store.form;
  // Opens the scanner on the certificate selected at the time of the press, not at the time of
  // rendering.
  const scan = () =>
    open('CertificateScanPage', {
      certificate: store.selectedCertificate,
      // What was read becomes an ordinary edit, so it lands in the same form as typed text and can
      // be corrected there.
      confirm: (result) => store.edit(scanned(result)),
    });
  // Leaving onScan undefined is what hides the scan button. So 'PP' gets the button and the
  // nationality row, 'ID' the button alone, and other types neither.
  return (
    <CertificateCard
      {...trip}
      store={store}
      number={numberRule(ProofType)}
      onScan={SCANNED.includes(ProofType) ? scan : undefined}
    >
      {ProofType === 'PP' && (
        <NationalityRow code={Nationality} onChange={(code) => store.edit({ Nationality: code })} />
      )}
    </CertificateCard>
  );
});

const styles = StyleSheet.create({
  note: { ...TEXT.note, margin: SPACE.m, marginLeft: SPACE.xl },
});
