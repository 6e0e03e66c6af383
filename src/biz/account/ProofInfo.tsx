import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const ProofInfo = forEmployees(({ navigator }) => (
  <HostScreen title="证件信息" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
