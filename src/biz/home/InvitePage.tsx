import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const InvitePage = forEmployees(({ navigator }) => (
  <HostScreen title="邀请有礼" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
