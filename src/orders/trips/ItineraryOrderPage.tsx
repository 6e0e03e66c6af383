import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  AccountNo?: string;
  RefreshEvent?: () => void;
}

export const ItineraryOrderPage = ({ navigator }: Props) => (
  <HostScreen title="我的行程" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
