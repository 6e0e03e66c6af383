/*
 * Edits one of the new employee's certificates, found in the store by its place. readCertificate
 * turns the record into the form that the shared certificate rows work on, and proofFrom turns
 * each change back into a record for the same place.
 */
import { observer } from 'mobx-react-lite';
import {
  proofFrom,
  readCertificate,
  type CertificateForm,
} from '@/booking/common/travellers/certificateForm';
import {
  CertificateDay,
  CertificateText,
  CertificateType,
} from '@/booking/common/travellers/certificateRows';
import { Removable } from '@/components/form/formRows';
import type { Loading } from '@/components/load/Loading';
import { locale } from '@/i18n/locale';
import type { Options } from '../options';
import type { ClientManInfo } from './ClientManInfo';

interface Props {
  store: ClientManInfo;
  /** Which of the certificates. */
  place: number;
  proofTypes: Loading<Options>;
}

/** One certificate of the new employee. */
export const ProofRows = observer(({ store, place, proofTypes }: Props) => {
  const { Proofs } = store.info.ClientMan;
  // The caller has to pass a place that exists in Proofs; the assertion checks nothing.
  const form = readCertificate(Proofs[place]!);
  // A change is laid over the form as it stands, so the fields it leaves out keep their values.
  const onEdit = (change: CertificateForm) =>
    store.editProof(place, proofFrom({ ...form, ...change }));
  // A certificate's own type is not among those taken: with ID at 0 and PP at 1, place 0 gets only
  // PP.
  return (
    <>
      <Removable label={locale.passengers_IDInformation} onRemove={() => store.removeProof(place)}>
        <CertificateType
          {...{ form, onEdit }}
          title={locale.passengers_IDType}
          types={proofTypes}
          taken={Proofs.filter((_, other) => other !== place).map(({ Name }) => Name)}
        />
      </Removable>
      <CertificateText
        {...{ form, onEdit }}
        field="No"
        placeholder={locale.passengers_inputHint + locale.passengers_IDNumber}
      >
        {locale.passengers_IDNumber}
      </CertificateText>
      <CertificateDay
        {...{ form, onEdit }}
        field="ExpiryDate"
        title={locale.passengers_validDate}
      />
    </>
  );
});
