import { answerOf } from '@/net/answers';
import { serviceCall } from '@/net/facade';
import { OrderDetail } from './records';

const salesOrderGet = serviceCall<{ Data?: unknown }, { SOShortNr: string }>(
  'OrmidaCore.SalesOrderGet',
);

/** Fails with the server's no; answers null when what came is no order. */
export async function orderDetail(SOShortNr: string, signal?: AbortSignal) {
  const { Data } = await answerOf(() => salesOrderGet({ SOShortNr }, signal));
  return OrderDetail(Data) ?? null;
}
