import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

interface Props {
  /** After an employee was added. */
  refresh: () => void;
}

export const EmployeeAddWizard = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="新增员工" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
