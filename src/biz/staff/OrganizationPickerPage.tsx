import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';
import type { Department } from '../../net/services/DepartmentInfo';

interface Props {
  departmentCode?: string | null;
  /** Takes the chosen one, or null when none is ticked. */
  confirm?: (department: Department | null) => void;
}

export const OrganizationPickerPage = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="所属组织" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
