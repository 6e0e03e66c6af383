import { stateName } from '@/booking/common/trade/orderStates';
import { stateOf } from '../detail/orderState';
import { OrderView } from '../detail/parts/OrderView';
import { trades } from './trades';

/** What an order's page shows of all kinds of products. */
export const orderViews = Object.entries(trades).map(([title, trade]) => ({
  title,
  Example: () => <OrderView trade={trade} StatusName={stateName(stateOf(trade))} />,
}));
