/*
 * Sets the page on which the booker pays into the common host screen, with a StateView as its
 * body.
 */
import type { PayableOrder } from '../records';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  OrderInfo: PayableOrder;
}

export const PayOrder = ({ navigator }: Props) => (
  <HostScreen title="订票人支付" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
