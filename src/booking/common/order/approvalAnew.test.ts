/*
 * Checks how approvalAnew tells an employee from a guest by the name and certificate on an order.
 * Each row turns the record that travellerOf fetched into a passenger, onTrade wraps it in an
 * order, and the answer shows which way was taken: one named approver for the employee, roles from
 * the booker's rule for a guest. Approval is needed either way.
 */
import type { BookingUser } from '@/net/bookingUser';
import { EmployeeInfo } from '@/net/services/EmployeeInfo';
import type { Trade } from '@/net/services/Trade';
import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import { ApprovalStatus } from '../codes';
import { approvalAnew } from './approvalAnew';

agencyFor(settings);

/** For the journeys of this employee his company names the approver; all others take the booker's rule. */
const NAMED = '600003';
const booker = { Account: '500001', CorpCode: 'C5001', DeptCode: 'D01' } as BookingUser;

async function travellerOf(PersonCode: string) {
  const query = { PersonCode, PageSize: 1, PageCount: 1 };
  const [employee] = (await EmployeeInfo.getList(query))!.Result.EmployeeInfos;
  const { PersonName, PersonLastNameEN, PersonFirstNameEN, Proofs } = employee!;
  return { PersonName, latin: `${PersonLastNameEN}/${PersonFirstNameEN}`, Proofs };
}

/**
 * The empty Policy makes IsContrPolicy false, so a breach of policy is never what calls for
 * approval here.
 */
const onTrade = (...Passengers: object[]) =>
  ({ PaymentMethodID: 1, Orders: [{ OrderType: 8, Policy: {}, Passengers }] }) as unknown as Trade;

// The rows hold functions because the employee's record is fetched only once the test runs.
test.each<[string, (one: Awaited<ReturnType<typeof travellerOf>>) => object, boolean]>([
  [
    'his name and certificate',
    (one) => ({ Name: one.PersonName, CertNr: one.Proofs[0]!.Value }),
    true,
  ],
  ['his Latin name, as on a hotel order', (one) => ({ Name: one.latin }), true],
  ['somebody else of this name', (one) => ({ Name: one.PersonName, CertNr: '000' }), false],
])('%s tells who approves', async (_, passenger, isEmployee) => {
  const trade = onTrade(passenger(await travellerOf(NAMED)));
  const { Approves, Roles, CustomerApproveStatusID } = await approvalAnew(trade, booker);
  // A guest needs the approval of the roles in the booker's rule.
  expect([Approves.length, Roles.length > 0]).toEqual(isEmployee ? [1, false] : [0, true]);
  expect(CustomerApproveStatusID).toBe(ApprovalStatus.needed);
});
