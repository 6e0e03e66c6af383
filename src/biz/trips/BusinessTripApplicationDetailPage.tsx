import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

interface Props {
  ID: number;
  /** 1 when an approver opens it. */
  type?: number;
  /** Told after each load and each change. */
  RefreshEvent?: (ID: number, StatusID: number) => void;
}

export const BusinessTripApplicationDetailPage = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="申请详情" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
