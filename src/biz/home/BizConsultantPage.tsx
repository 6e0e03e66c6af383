import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const BizConsultantPage = forEmployees(({ navigator }) => (
  <HostScreen title="我的差旅顾问" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
