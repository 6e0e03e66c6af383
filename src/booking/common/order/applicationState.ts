import { joined, sure } from '@/components/load/Change';
import { answerOf, Refused } from '@/net/answers';
import { BusinessTrip } from '@/net/services/BusinessTrip';
import { OrderInfo } from '@/net/services/OrderInfo';
import { stillStands } from '../trade/stillStands';
import { orderNrByNrGet } from './requests';

/** States of a travel application on which something depends; their names come with it. */
export const ApplicationState = { approved: 4, used: 5, closed: 6 } as const;

/** Marks an application as used, or closes it. A lost answer is looked up in it. */
export const changeState = (ID: number, StatusID: number) =>
  joined(`application ${ID} ${StatusID}`, () =>
    sure(
      () => BusinessTrip.BTAUpdateStatus({ ID, StatusID }),
      async () => {
        const { Detail } = await answerOf(() => BusinessTrip.BusinessTripApplicationByID({ ID }));
        return Detail?.StatusID === StatusID ? {} : undefined;
      },
    ),
  );

/** The latest order under a travel application, if there is any. */
export async function orderUnder(BTANr: string) {
  const query = { Nr: BTANr, InputIDType: 4, OutputIDType: 1 } as const;
  return (await answerOf(() => orderNrByNrGet(query))).Result.OrderShortNr || undefined;
}

/**
 * Whether a journey may be booked under its application: refuses, with the reason, unless it is approved and
 * nothing that was booked under it stands. Answers the orders that did not come about.
 */
export async function earlierUnder(
  { ID, BTANr }: { ID: number; BTANr: string },
  BookerID: string,
): Promise<string[]> {
  const [{ Detail }, number] = await Promise.all([
    answerOf(() => BusinessTrip.BusinessTripApplicationByID({ ID })),
    orderUnder(BTANr),
  ]);
  if (number) {
    const request = { TradeID: number, BookerID };
    const { Trade } = (await answerOf(() => OrderInfo.getSimTrade(request))).Result;
    if (stillStands(Trade)) throw new Refused(`该出差申请已经预订过，订单号：${number}`);
  }
  if (Detail?.StatusID !== ApplicationState.approved)
    throw new Refused(`该出差申请${Detail?.StatusCName ?? '已被撤回'}，不能预订`);
  return number ? [number] : [];
}
