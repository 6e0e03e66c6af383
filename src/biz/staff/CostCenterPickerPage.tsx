import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';
import type { CostDetail } from '../../net/services/CostInfo';

interface Props {
  costCenterID?: number | null;
  /** Takes the chosen one, or null when none is ticked. */
  confirm?: (cost: CostDetail | null) => void;
}

export const CostCenterPickerPage = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="成本中心" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
