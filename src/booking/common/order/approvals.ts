import { answerOf, Refused } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import { ApproveInfo, type ApproveRule, type CompanyApproval } from '@/net/services/ApproveInfo';
import { ApprovalStatus, isFlight, PaymentMethod } from '../codes';
import type { BusinessInfo } from './BusinessTerms';

/** Whether an order has to be approved, and by whom: people the company names, or else roles. */
export interface Approval {
  CustomerApproveStatusID: ApprovalStatus;
  Approves: CompanyApproval['ApproveContent'][];
  Roles: ApproveRule['Roles'];
}

/** On private trips, and on those that were approved before they are booked. */
export const noApproval: Approval = {
  CustomerApproveStatusID: ApprovalStatus.none,
  Approves: [],
  Roles: [],
};

interface Booked {
  category: number;
  /** The person codes of all who travel. */
  travellers: readonly (string | undefined)[];
  /** Somebody comes along who is no employee. */
  hasPassengers: boolean;
  info: Pick<BusinessInfo, 'IsContrPolicy' | 'PaymentMethodID'>;
}

/** Fails, with the reason to show, when the company's rules cannot be read. */
export async function findApproval(user: BookingUser, booked: Booked): Promise<Approval> {
  const Approves = approvesOf(await companyApprovals(user.CorpCode, booked.category), booked);
  if (Approves.length) {
    return { ...noApproval, CustomerApproveStatusID: ApprovalStatus.needed, Approves };
  }
  const [rule] = await approveRules(user.Account);
  if (!rule) return noApproval;
  return { CustomerApproveStatusID: ruledStatus(rule, booked), Approves, Roles: rule.Roles };
}

/** Without its approvers an order must not go out. */
const orElse = (reason: string) => () => {
  throw new Refused(reason);
};

const NO_APPROVERS = '客公司的审批人获取失败，请检查网络后重试';
const NO_RULES = '审批规则获取失败，请检查网络后重试';

/** Only where flights are booked it is the approvers that are missed. */
const companyApprovals = (CompanyCode: string, category: number) =>
  answerOf(() => ApproveInfo.getCustomerCompanyApproveByCompCode({ CompanyCode }))
    .then(({ Result }) => Result.CusCompanyApproves.slice())
    .catch(orElse(isFlight(category) ? NO_APPROVERS : NO_RULES));

const approveRules = (UserCodes: string) =>
  answerOf(() => ApproveInfo.getCusApproveUserByUserCode({ UserCodes }))
    .then(({ Result }) => Result.ApproveRules.slice())
    .catch(orElse(NO_RULES));

/** The approvers whom a company names for these travellers, with none of the other travellers. */
const approvesOf = (
  approvals: readonly CompanyApproval[],
  { category, travellers }: Pick<Booked, 'category' | 'travellers'>,
) =>
  approvals
    .map(({ ApproveContent: content }) => ({
      ...content,
      ApprovalUsers: content.ApprovalUsers.filter((one) => travellers.includes(one.PersonCode)),
    }))
    .filter(
      ({ ApplyProducts, ApprovalUsers }) =>
        ApplyProducts.includes(category) && ApprovalUsers.length,
    );

/** What the rule for a booker says about an order. */
export function ruledStatus(
  { ApproveContent: rule }: ApproveRule,
  { hasPassengers, info }: Pick<Booked, 'hasPassengers' | 'info'>,
) {
  if (rule.NoNeed) return ApprovalStatus.notNeeded;
  const ways = {
    [PaymentMethod.personal]: rule.PersonalPayment,
    [PaymentMethod.monthly]: rule.CompanyMonthPayment,
    // It goes by both names.
    [PaymentMethod.cashAccount]: rule.CompanyCashAccount || rule.CompanyPayment,
  };
  const isNeeded =
    (rule.HasPassenger && hasPassengers) ||
    (rule.ViolationApproval && info.IsContrPolicy) ||
    ways[info.PaymentMethodID];
  return isNeeded ? ApprovalStatus.needed : ApprovalStatus.none;
}
