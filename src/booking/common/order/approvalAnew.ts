/*
 * Works out afresh the approval that a placed order needs. The passengers are gathered from the
 * trade and looked up among the employees of the booker's company; their person codes, with
 * undefined for a guest, go to findApproval, which settles on named approvers or the booker's
 * rule.
 */
import { answerOf } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import { EmployeeInfo, type EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { Trade, TradePassenger } from '@/net/services/Trade';
import type { PaymentMethod } from '../codes';
import { findApproval } from './approvals';
import { plainName } from './sent/orderSign';

/** More than have one name. */
const PAGE_SIZE = 50;

const namesOf = ({ PersonName, PersonLastNameEN, PersonFirstNameEN }: EmployeeRecord) => [
  PersonName,
  PersonLastNameEN + PersonFirstNameEN,
  PersonFirstNameEN + PersonLastNameEN,
];

const isPerson = (employee: EmployeeRecord, { Name, CertNr }: TradePassenger) =>
  namesOf(employee).some((name) => plainName(name) === plainName(Name)) &&
  // Hotels ask for no certificate.
  (!CertNr || employee.Proofs.some(({ Value }) => Value === CertNr));

/** Whoever isn't there is a guest. */
async function employeeCode(CompanyCode: string, traveller: TradePassenger) {
  // A Latin name is searched by the part before the slash, ZHANG for ZHANG/SAN; isPerson then
  // compares the whole name.
  const [Condition] = traveller.Name.split('/');
  const query = { CompanyCode, Condition, PageSize: PAGE_SIZE, PageCount: 1 };
  const { EmployeeInfos } = (await answerOf(() => EmployeeInfo.getList(query))).Result;
  return EmployeeInfos.find((one) => isPerson(one, traveller))?.PersonCode;
}

/** Who has to approve an order that stands: another device may have placed it, and never have told them. */
export async function approvalAnew({ Orders, PaymentMethodID }: Trade, user: BookingUser) {
  const { OrderType: category = 0, Policy } = Orders[0] ?? {};
  // Somebody on two orders of the trade, such as out and back, is looked up once, with the later
  // entry.
  const people = new Map(
    Orders.flatMap(({ Passengers }) => Passengers.map((one) => [plainName(one.Name), one])),
  );
  // One lookup that throws fails the whole, so that its traveller isn't taken for a guest.
  const travellers = await Promise.all(
    [...people.values()].map((one) => employeeCode(user.CorpCode, one)),
  );
  return findApproval(user, {
    category,
    travellers,
    hasPassengers: travellers.includes(undefined),
    info: {
      IsContrPolicy: !!Policy?.IsContrPolicy,
      PaymentMethodID: PaymentMethodID as PaymentMethod,
    },
  });
}
