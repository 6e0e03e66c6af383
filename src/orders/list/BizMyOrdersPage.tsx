import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  /** The traveller's, whose orders they are. */
  AccountNo: string;
}

export const BizMyOrdersPage = ({ navigator }: Props) => (
  <HostScreen title="我的订单" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
