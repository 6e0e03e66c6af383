import { observer } from 'mobx-react-lite';
import type { OrderDetailStore } from './OrderDetailStore';

/** How far the approval of an order is. */
export const ApprovalTimeline = observer<{ store: OrderDetailStore }>(() => null);
