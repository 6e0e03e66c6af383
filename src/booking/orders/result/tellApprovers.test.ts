/*
 * Tries out how approvers are named when the network or the back office lets the store down. Each
 * case places an order with the test agency, sets a fault on the call that adds approvers, and
 * tells them through the store. It then compares the outcome and the number of tries, and finally
 * reads the approvers back from the agency.
 */
import { ApprovalStatus } from '@/booking/common/codes';
import { fetchApproveRouting } from '@/booking/common/order/approvalRoute';
import { OrderInfo } from '@/net/services/OrderInfo';
import { settings } from '@/settings';
import { air } from '../../../../agency/flights/demoFlights';
import { monthly, orderDesk } from '../../../../agency/orders/orderDesk';
import { agencyFor } from '../../../../agency/testing';
import { BookingResultStore } from './BookingResultStore';

const BOOKER = '500001';
// BOOKER is read when bookingUser is called, not when the mock is set up.
jest.mock('@/net/bookingUser', () => ({
  bookingUser: () => ({ Account: BOOKER, DeptCode: 'D01' }),
}));

const agency = agencyFor(settings);
/**
 * The faults are set on this call, and its requests are counted.
 */
const ADD = 'Biz3.PSOCustomerApproveRoutingAdd';
const manager = { UserCode: '500002', PersonCode: '' };

/** An order that waits for its approvers, and the page that names them. */
async function placed() {
  const flight = { ...air([[0, 5]], [0]), ...monthly };
  const more = { CustomerApproveStatusID: ApprovalStatus.needed };
  const { SOShortNr, ID } = await orderDesk(agency).place([flight], more);
  const OrderNum = String(SOShortNr);
  const store = new BookingResultStore(
    {
      bookStateInfo: {
        ...more,
        PaymentMethodID: monthly.PaymentMethodID,
        BookStateID: 1,
        BookState: '',
        OrderNum,
        TotalAmount: 900,
        ID: ID as number,
        Approves: [
          {
            ApplyProducts: [8],
            ApprovalUsers: [],
            ApprovalPersons: [{ SeqNr: 1, ApprovalUsers: [manager] }],
          },
        ],
      },
    },
    null,
  );
  // Asks the agency rather than the store, so an approver who was added twice would show up twice.
  const approvers = async () => {
    const { Trade } = (await OrderInfo.getSimTrade({ TradeID: OrderNum, BookerID: BOOKER }))!
      .Result;
    return (await fetchApproveRouting(Trade)).map(({ ApproveUserCode }) => ApproveUserCode);
  };
  return { store, approvers };
}

// A lost answer counts as told after one try, and a dropped request is sent once more. If that
// fails too, or the back office refuses, the telling has failed; a refusal is not tried again.
test.each([
  ['the answer gets lost', { kind: 'answerLost', times: 1 }, 1, 'told'],
  ['the first try does not arrive', { kind: 'drop', times: 1 }, 2, 'told'],
  ['no try arrives', { kind: 'drop' }, 2, 'failed'],
  ['the back office refuses', { kind: 'refuse', Msg: '审批人已离职', times: 1 }, 1, 'failed'],
] as const)('approvers are named once: %s', async (_, fault, tries, telling) => {
  const { store, approvers } = await placed();
  // The agency is shared by all cases, so tries are counted as a difference.
  const before = (await agency.control.requests(ADD)).length;
  await agency.control.fault(ADD, fault);
  await store.tellApprovers();
  expect([store.telling, (await agency.control.requests(ADD)).length - before]).toEqual([
    telling,
    tries,
  ]);
  // The drop without `times` has no end of its own and would hit the second telling too.
  await agency.control.clearFaults();
  if (telling === 'failed') await store.tellApprovers();
  // However the first telling went, exactly one approver must be there in the end.
  expect([store.telling, await approvers()]).toEqual(['told', [manager.UserCode]]);
});
