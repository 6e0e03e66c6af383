import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

interface Props {
  /** The code of the certificate's type. */
  ProofType: string;
  ProofName: string;
  /** Empty when there is none yet. */
  ProofNum: string;
}

export const UpdataProofInfo = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="证件信息" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
