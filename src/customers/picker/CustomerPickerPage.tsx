import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  /** The website's page on which the booking goes on. */
  url: string;
  booking?: boolean;
  UserInfo?: object;
}

export const CustomerPickerPage = ({ navigator }: Props) => (
  <HostScreen title="客户" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
