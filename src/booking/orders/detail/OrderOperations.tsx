import { observer } from 'mobx-react-lite';
import type { OrderDetailStore } from './OrderDetailStore';

/** What can be done with an order, in a bar at the foot of its page. */
export const OrderOperations = observer<{ store: OrderDetailStore }>(() => null);
