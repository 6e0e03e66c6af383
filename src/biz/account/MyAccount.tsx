import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const MyAccount = forEmployees(({ navigator }) => (
  <HostScreen title="我的账号" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
