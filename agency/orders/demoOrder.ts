import { customers } from '../data/customers';
import { member, members } from '../data/members';
import { findPerson, people } from '../data/people';
import { byNow, happened, isoTime } from '../dates';
import { usualApprovers, type Decision } from './approval';
import { bookOrder, type BookedOrder } from './bookedOrder';
import { rulesOf } from './demoProducts';
import { travellersOf, type DemoTravel } from './demoTravellers';
import { issuedState, setState } from './progress';
import { OrderState } from './states';
import { saleOrder } from './submittedOrder';

/** A customer who orders by telephone: without an account nobody can chat with him. */
export const BY_TELEPHONE = '790001';
const caller = member({ UserCode: BY_TELEPHONE, PersonName: '方远行', Phone: '13700090001' });

const everybody = [...people(), ...members(), ...customers(), caller];

/** How an order breaks the travel policy of its company; of a flight itself nobody could tell. */
export const TOO_DEAR = '未预订前后 2 小时内的最低价航班';

interface Demo extends DemoTravel {
  booker?: string;
  /** Days ago. */
  ordered: number;
  /** Left out: everything is issued and confirmed. */
  state?: OrderState;
  /** Paid by the traveller himself, not by his company. */
  isPrivate?: boolean;
  /** How many approvers have agreed, while it waits for others. */
  agreed?: number;
  /** How it breaks the travel policy. */
  contrary?: string;
  /** The number of the travel application that allows it. */
  application?: string;
  /** What has been paid of an order that waits for its payment. */
  paid?: number;
  /** How its payment ends, if not well. */
  payment?: BookedOrder['payment'];
  remark?: string;
  /** By which people find it. */
  number?: string;
}

/** How long an approver takes, in minutes. */
const THINKS = 85;

/** Orders on business that wait no longer have all their approvers behind them, or one who refused. */
function decisionsOn({ approvers, OrderDate }: BookedOrder, { state, agreed = 0 }: Demo) {
  const count =
    state === OrderState.awaitingApproval
      ? agreed
      : state === OrderState.refused
        ? 1
        : approvers.length;
  return approvers.slice(0, count).map(({ UserCodes }, index): Decision => ({
    UserCode: UserCodes[0]!,
    IsPass: state !== OrderState.refused,
    OperationDate: byNow(isoTime(OrderDate, THINKS * (index + 1) ** 2)),
  }));
}

/** An order of the demo data, in the state that it is to be shown in. */
export function demoOrder(demo: Demo): BookedOrder {
  const { booker = '500001', isPrivate = false, contrary = '' } = demo;
  const person = findPerson(everybody, booker);
  const sent = saleOrder(
    {
      BookerID: booker,
      BookerName: person.PersonName,
      ContactPerson: person.PersonName,
      ContactMobile: person.Phone,
      ContactEmail: person.Email,
      Remark: demo.remark ?? '',
      CustomerApproveStatusID: demo.state === OrderState.awaitingApproval ? 25 : 13,
      SalesOrderRawData: { CustomerSONr: demo.application },
      Passengers: travellersOf(person, demo),
      ProductSalesOrders: demo.products.map((one) => ({
        ...one,
        PaymentMethodID: isPrivate ? 1 : 5,
        SettlementTypeID: 11,
        TravelNatureCode: isPrivate ? 'Private' : 'Public',
        TravelPurpose: isPrivate ? '' : '拜访客户',
        PSOTicket: {
          EI: rulesOf(one.ProductCategoryID),
          ...(!isPrivate && {
            CostCenterInfo: '市场推广',
            IsContrPolicy: contrary !== '',
            ContrContent: contrary,
            ContrReason: contrary && '行程时间紧张',
          }),
        },
      })),
    },
    'SaleOrder',
  );
  const order = bookOrder(sent, everybody);
  Object.assign(order, demo.number && { SOShortNr: demo.number }, { payment: demo.payment });
  order.OrderDate = happened(-demo.ordered, '10:20');
  order.PaidAmount = demo.paid ?? (isPrivate && !demo.state ? order.TotalAmount : 0);
  for (const one of order.ProductSalesOrders) setState(one, demo.state ?? issuedState(one));
  if (!isPrivate) {
    order.approvers = usualApprovers(booker, everybody);
    order.decisions = decisionsOn(order, demo);
  }
  return order;
}
