import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

interface Props {
  /** The approver's user code. */
  AccountNo: string;
  /** The code of his company. */
  CompanyID: string;
  /** After each decision. */
  RefreshEvent: () => void;
}

export const ApplicationApprovalListPage = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="我的审批" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
