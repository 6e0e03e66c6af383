import { useAsk } from '@/components/load/useSubmit';
import { usePage } from '@/navigation';
import { OrderInfo } from '@/net/services/OrderInfo';
import { isPay } from '../detail/operations/offered';
import { Payment } from '../pay/Payment';
import type { ListedOrder } from './listedOrders';

/**
 * Pays an order from the list of whoever booked it, at what is owed by now. If there is nothing to pay any
 * more, its page opens and says why.
 */
export function useOwnPayment({ TradeID, BookerID }: ListedOrder, onOpen: () => void) {
  const page = usePage();
  const ask = useAsk();
  return () =>
    void ask(
      (signal) => OrderInfo.getSimTrade({ TradeID, BookerID }, signal),
      ({ Result: { Trade: result } }) => {
        if (!isPay(result)) return onOpen();
        // The list renews itself when he returns.
        new Payment(TradeID, { result, reloadBelow: () => Promise.resolve() }).pay(page);
      },
    );
}
