import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const TripPolicy = forEmployees(({ navigator }) => (
  <HostScreen title="差旅政策" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
