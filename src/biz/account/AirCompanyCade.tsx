import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const AirCompanyCade = forEmployees(({ navigator }) => (
  <HostScreen title="航司常用卡" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
