/*
 * Checks that approvers end up named exactly once, whatever happens to the request that names
 * them. Each case places a real order with the demo agency, sets a fault on one method, lets the
 * notice run and then reads the approvers back from the trade. Where telling fails, the test goes
 * on through the alert's own button until it has worked.
 */
import { OrderInfo } from '@/net/services/OrderInfo';
import { Alert } from '@/platform/Alert';
import { settings } from '@/settings';
import { air } from '../../../../agency/flights/demoFlights';
import { BOOKER, monthly, orderDesk } from '../../../../agency/orders/orderDesk';
import { agencyFor } from '../../../../agency/testing';
import { ApprovalStatus } from '../codes';
import { fetchApproveRouting } from './approvalRoute';
import { ApproverNotice, openNotice } from './ApproverNotice';

const agency = agencyFor(settings);
const ADD = 'Biz3.PSOCustomerApproveRoutingAdd';
const manager = { UserCode: '500002', PersonCode: '' };

/** An order that waits for its approvers. */
async function placed() {
  const flight = { ...air([[0, 5]], [0]), ...monthly };
  const { SOShortNr, ID } = await orderDesk(agency).place([flight], {
    CustomerApproveStatusID: ApprovalStatus.needed,
  });
  // Notices are filed under the number as a string, so it is converted before one is made.
  const order = { SOShortNr: String(SOShortNr), ID: ID as number };
  const steps = [{ SeqNr: 1, ApprovalUsers: [manager] }];
  const Approves = [{ ApplyProducts: [8], ApprovalUsers: [], ApprovalPersons: steps }];
  const notice = new ApproverNotice({ Account: BOOKER, DeptCode: 'D01' }, order, {
    Approves,
    Roles: [],
  });
  // Asks the trade, not the notice: approvers entered twice would show up here as two entries.
  const approvers = async () => {
    const request = { TradeID: order.SOShortNr, BookerID: BOOKER };
    const { Trade } = (await OrderInfo.getSimTrade(request))!.Result;
    return (await fetchApproveRouting(Trade)).map(({ ApproveUserCode }) => ApproveUserCode);
  };
  return { notice, approvers, isOpen: () => openNotice(order.SOShortNr) === notice };
}

// Each row gives the fault, the requests it should cost and the state afterwards. A lost answer
// costs one, as a look at the trade finds the approvers named. A refusal costs one because Refused
// is thrown on without another try. Dropped requests are tried twice at most.
test.each([
  ['the answer gets lost', { kind: 'answerLost', times: 1 }, 1, 'told'],
  ['the first try does not arrive', { kind: 'drop', times: 1 }, 2, 'told'],
  ['no try arrives', { kind: 'drop' }, 2, 'failed'],
  ['the back office refuses', { kind: 'refuse', Msg: '审批人已离职', times: 1 }, 1, 'failed'],
] as const)('approvers are named once: %s', async (_, fault, tries, telling) => {
  const { notice, approvers, isOpen } = await placed();
  // Only the difference counts, since the agency may have had such requests before.
  const before = (await agency.control.requests(ADD)).length;
  await agency.control.fault(ADD, fault);
  // Not awaited yet: the notice enters the open ones before its first wait, so it can be found at
  // once.
  const told = notice.tell();
  expect(isOpen()).toBe(true);
  await told;
  expect([notice.telling, (await agency.control.requests(ADD)).length - before]).toEqual([
    telling,
    tries,
  ]);
  // The drop without `times` would last, and the retry below has to get through.
  await agency.control.clearFaults();
  expect(isOpen()).toBe(telling === 'failed');
  if (telling === 'failed') {
    const [title, problem, buttons] = jest.mocked(Alert.alert).mock.lastCall!;
    expect([title, problem]).toEqual([
      '该订单需要审批，但还没能通知审批人',
      expect.stringMatching(
        fault.kind === 'refuse' ? `^订单号: T\\d+\n${fault.Msg}$` : /^订单号: T\d+/,
      ),
    ]);
    // The last button is the one that tells again. Its handler returns no promise, so the loop
    // below watches the state instead.
    buttons!.at(-1)!.onPress!();
    while (notice.telling !== 'told') await new Promise((resolve) => setTimeout(resolve, 10));
  }
  expect([await approvers(), isOpen()]).toEqual([[manager.UserCode], false]);
});
