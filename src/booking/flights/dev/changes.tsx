import { Product, TicketState } from '@/booking/common/codes';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { Button } from '@/components/Button';
import type { Example } from '@/components/dev/Examples';
import { useAsk } from '@/components/load/useSubmit';
import { screen, usePage } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { answerOf, Refused } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';

/** He has orders of every kind. */
const BOOKER = '500001';

/** One of his orders with tickets that can still be changed, alone as the order's page has it. */
async function orderToChange(nature: string, ways: number) {
  const query = { UserCode: BOOKER, OrderType: Product.domesticFlight };
  const { Result } = await answerOf(() => OrderInfo.getBizSimTrades(query));
  for (const trade of Result.Trades) {
    const order = trade.Orders.find(
      ({ TravelNatureCode, Ticket, Passengers }) =>
        TravelNatureCode === nature &&
        Ticket?.Segments.length === ways &&
        Passengers.every(({ StatusID }) => StatusID === TicketState.valid),
    );
    if (order) return { Trade: mergeTrade({ ...trade, Orders: [order] }) };
  }
  throw new Refused('没有可改签的订单');
}

interface Props {
  nature: string;
  ways: number;
}

/** Only above his home the employee acts: with his rights, and under the rules of his company. */
function Change({ nature, ways }: Props) {
  const { navigator } = usePage()!;
  const ask = useAsk();
  const change = () =>
    void ask(
      async () => ({
        employee: await AccountInfo.getEmployee().catch(() => undefined),
        orderDetail: await orderToChange(nature, ways),
      }),
      ({ employee, orderDetail }) => {
        if (employee) navigator.push({ component: screen('BizTravelHome') });
        const passProps = { orderDetail, toChange: true };
        navigator.push({ name: 'flight', component: screen('FlightSearchPage'), passProps });
      },
    );
  return <Button onClick={change}>改签</Button>;
}

/** Until orders lead there. */
export const changes: Example[] = ['Public', 'Private'].flatMap((nature) =>
  [1, 2].map((ways) => ({
    title: `${nature === 'Public' ? '因公' : '因私'}，${ways === 1 ? '单程' : '往返'}`,
    Example: () => <Change nature={nature} ways={ways} />,
  })),
);
