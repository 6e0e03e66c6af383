/*
 * Edits the number of one certificate: the caller gives type, name and present number, typing
 * changes only local state, and saving passes withProof to the update.
 */
import { useState } from 'react';
import { CertificateText } from '@/booking/common/travellers/certificateRows';
import { InfoBar } from '@/components/InfoBar';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { forEmployees } from '../forEmployees';
import { withProof } from './changes';
import { EditPage } from './EditPage';
import { useFinalUpdate } from './useUpdate';

interface Props {
  /** The code of the certificate's type. */
  ProofType: string;
  ProofName: string;
  /** Empty when there is none yet. */
  ProofNum: string;
}

/** Enters the number of one certificate. */
export const UpdataProofInfo = forEmployees<Props>((props) => {
  const { navigator, ProofType, ProofName, ProofNum } = props;
  // ProofNum is only the starting value; a record renewed meanwhile does not overwrite what has
  // been typed.
  const [number, setNumber] = useState(ProofNum);
  const update = useFinalUpdate();
  const save = () => {
    // An empty number is refused with a hint, so a certificate cannot be cleared here. An
    // unchanged one does go to update, where withProof returns the record as it is.
    if (number) update(withProof(ProofType, number));
    else Toast.info(locale.fillInProofInfo);
  };
  return (
    <EditPage title={locale.proofIngo} navigator={navigator} onSave={save}>
      <InfoBar leftText={`${locale.proofName}:`} rightText={ProofName} />
      <CertificateText
        field="No"
        form={{ No: number }}
        placeholder={locale.inputProofNum}
        onEdit={({ No }) => setNumber(No ?? '')}
      >
        {`${locale.proofNum}:`}
      </CertificateText>
    </EditPage>
  );
});
