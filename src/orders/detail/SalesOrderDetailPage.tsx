import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  /** The number that people see. */
  OrderID: string;
  BookerID: string;
  RefreshEvent?: () => void;
}

export const SalesOrderDetailPage = ({ navigator }: Props) => (
  <HostScreen title="订单详情" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
