/*
 * Draws the screen titled 出差申请 as a HostScreen around a single StateView, wrapped by forEmployees,
 * which supplies the navigator.
 */
import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

interface Props {
  /** The applicant's user code. */
  AccountNo: string;
}

export const BusinessTripApplicationListPage = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="出差申请" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
