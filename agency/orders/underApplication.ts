import type { Data } from '../data';
import { refuse } from '../refusal';
import { setStatus } from './application';
import type { SaleOrder } from './submittedOrder';
import { upToDate } from './progress';
import { stands } from './summary';

type Booked = Pick<Data, 'bookedOrders'>;

/** The latest order of a travel application. One that stands comes before those that came to nothing. */
export function orderUnder(BTANr: string, { bookedOrders }: Booked) {
  const orders = upToDate(bookedOrders).filter(
    (one) => one.SalesOrderRawData?.CustomerSONr === BTANr,
  );
  return orders.find(stands) ?? orders[0];
}

/** All applications as they are by now: one whose orders came to nothing can be used once more. */
export function currentApplications({
  applications,
  bookedOrders,
}: Booked & Pick<Data, 'applications'>) {
  for (const application of applications) {
    const order = application.StatusID === 5 && orderUnder(application.BTANr, { bookedOrders });
    if (order && !stands(order)) setStatus(application, 4);
  }
  return applications;
}

const problems = {
  1: '该申请尚未通过审批，不能预订',
  2: '该申请尚未通过审批，不能预订',
  3: '该申请未通过审批，不能预订',
  5: '该申请已使用，不能重复预订',
  6: '该申请已关闭，不能预订',
};

/** Refuses an order under an application that doesn't allow it, or that allows no second one. */
export function checkApplication({ SalesOrderRawData }: SaleOrder, data: Data) {
  const BTANr = SalesOrderRawData?.CustomerSONr;
  if (!BTANr) return;
  const application = currentApplications(data).find((one) => one.BTANr === BTANr);
  if (!application) return refuse('没有找到这个申请');
  const order = orderUnder(BTANr, data);
  if (order && stands(order)) refuse(`该申请已有订单 ${order.SOShortNr}，不能重复预订`);
  if (application.StatusID !== 4) refuse(problems[application.StatusID]);
}
