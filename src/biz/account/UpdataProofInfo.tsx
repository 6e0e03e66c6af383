import { useState } from 'react';
import { CertificateText } from '@/booking/common/travellers/certificateRows';
import { List } from '@/components/list';
import { COLORS } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { forEmployees } from '../forEmployees';
import { withProof } from './changes';
import { EditPage, labelNumber } from './EditPage';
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
  const [number, setNumber] = useState(ProofNum);
  const update = useFinalUpdate();
  const save = () => {
    if (number) update(withProof(ProofType, number));
    else Toast.info(locale.fillInProofInfo);
  };
  return (
    <EditPage title={locale.proofIngo} navigator={navigator} onSave={save}>
      <List.Item
        wrap
        labelNumber={labelNumber()}
        extra={ProofName}
        extraTextStyle={{ color: COLORS.textBase }}
      >
        {`${locale.proofName}:`}
      </List.Item>
      <CertificateText
        last
        field="No"
        form={{ No: number }}
        labelNumber={labelNumber()}
        placeholder={locale.inputProofNum}
        onEdit={({ No }) => setNumber(No ?? '')}
      >
        {`${locale.proofNum}:`}
      </CertificateText>
    </EditPage>
  );
});
