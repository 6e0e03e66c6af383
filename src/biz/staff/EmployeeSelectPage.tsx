import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';
import type { EmployeeRecord } from '../../net/services/EmployeeInfo';
import type { PolicyKind } from '../../net/services/PolicyInfo';

interface Props {
  /** Who is chosen already. */
  staffData: readonly EmployeeRecord[];
  productType: PolicyKind;
  /** How many have to be chosen; 0 or nothing for any number. */
  limitNum?: number;
  /** 1: fellow workers, without the user himself. */
  type?: number;
  /** Given, people of different travel policies may go together. */
  routetrip?: unknown;
  /** Takes the chosen ones. */
  checkedData?: (employees: EmployeeRecord[]) => void;
}

export const EmployeeSelectPage = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="员工选择页面" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
