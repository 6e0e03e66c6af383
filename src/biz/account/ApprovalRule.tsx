import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const ApprovalRule = forEmployees(({ navigator }) => (
  <HostScreen title="审批规则" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
