import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const BizTravelHome = forEmployees(({ navigator }) => (
  <HostScreen title="企业差旅" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
