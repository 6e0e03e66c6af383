/*
 * Draws the screen titled 火车票: a HostScreen around one StateView, wrapped by forEmployees.
 */
import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

export const TrainBookingWebView = forEmployees(({ navigator }) => (
  <HostScreen title="火车票" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
