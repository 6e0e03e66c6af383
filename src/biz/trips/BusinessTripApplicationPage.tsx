import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const BusinessTripApplicationPage = forEmployees(({ navigator }) => (
  <HostScreen title="出差申请" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
