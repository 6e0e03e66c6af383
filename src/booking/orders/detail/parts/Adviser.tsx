/*
 * Finds the member of staff who serves the order and shows a card with a way to write to that
 * person. Without a trade or a name it draws nothing.
 */
import { observer } from 'mobx-react-lite';
import { orderAdviser, serviceStaffOf } from '@/booking/common/order/adviser';
import { AdviserCard } from '@/booking/common/order/AdviserCard';
import { locale } from '@/i18n/locale';
import type { Navigator } from '@/navigation';
import { useWriteTo } from '../../useWriteTo';
import type { OrderDetailStore } from '../OrderDetailStore';

interface Props {
  store: OrderDetailStore;
  navigator: Navigator;
}

/** Who looks after the order. */
export const Adviser = observer(({ store, navigator }: Props) => {
  const { trade, props } = store;
  const staff = trade && serviceStaffOf(trade, props.ServiceStaffInfo);
  // Called ahead of the early return, as hooks must run in the same order on each render.
  const write = useWriteTo(navigator, staff?.UserCode, locale.order_noChat);
  if (!staff?.Name) return null;
  return <AdviserCard title={locale.consultant} adviser={orderAdviser(staff)} onWrite={write} />;
});
