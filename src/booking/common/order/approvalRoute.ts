import { locale } from '@/i18n/locale';
import { answerOf, changeOrFail, Refused } from '@/net/answers';
import { restCall } from '@/net/facade';
import { ApproveInfo, type ApproveRoutingPlan } from '@/net/services/ApproveInfo';
import { RoleInfo } from '@/net/services/RoleInfo';
import type { Trade } from '@/net/services/Trade';
import {
  amount,
  code,
  flag,
  listOrNone,
  record,
  text,
  textOrNumber,
  word,
  type Shaped,
} from '@/net/shapes';
import type { Approval } from './approvals';

type Plan = Omit<ApproveRoutingPlan, 'SOID'>;
type Approvers = Partial<Pick<Approval, 'Approves' | 'Roles'>>;

/** The people whom a company names, step by step. */
const namedPeople = (approves: Approval['Approves']): Plan[] =>
  approves
    .flatMap(({ ApprovalPersons }) => ApprovalPersons)
    .map(({ SeqNr, ApprovalUsers }) => ({
      RoleID: 0,
      RoleName: locale.booking_approval_list,
      SeqNr,
      CusApproveRoleUsers: ApprovalUsers.map(({ UserCode }) => ({ UserCode })),
    }));

/** Whoever holds a role in the booker's department. */
async function holdersOf({ ID, Name, SeqNr }: Approval['Roles'][number], DepartmentCode: string) {
  const query = { ResourceID: 10, RoleIDs: ID, DepartmentCode } as const;
  const { UserRoles } = (await answerOf(() => RoleInfo.getUserRoleList(query))).Result;
  const CusApproveRoleUsers = UserRoles.map(({ UserCode }) => ({ UserCode }));
  return { RoleID: ID, RoleName: Name, SeqNr, CusApproveRoleUsers };
}

/** The steps to an order's approval: the people that the company names, or else those with the roles. */
const approvalPlans = async (
  { Approves = [], Roles = [] }: Approvers,
  DepartmentCode: string,
): Promise<Plan[]> =>
  Approves.length
    ? namedPeople(Approves)
    : Promise.all(Roles.map((role) => holdersOf(role, DepartmentCode)));

/** Names the approvers of a new order: until then nobody is asked. Fails where there is nobody to name. */
export async function addApproveRouting(
  approvers: Approvers,
  SOID: number | string,
  DepartmentCode: string,
) {
  const plans = await approvalPlans(approvers, DepartmentCode);
  if (!plans.length) throw new Refused(locale.booking_noApprovers);
  const CusApproveRoutingPlans = plans.map((plan) => ({ SOID, ...plan }));
  return changeOrFail(() => ApproveInfo.addPSOCustomerApproveRouting({ CusApproveRoutingPlans }));
}

const readRoute = listOrNone(
  record(
    {
      /** Those of one step have the same. */
      SeqNr: amount,
      RoleName: word,
      ApproveUserCode: code,
      ApproveUserName: word,
      /** 12 while it is this approver's turn. */
      StatusID: amount,
      StatusName: word,
    },
    {
      ApproveUserPhone: textOrNumber,
      /** Missing until this approver has decided. */
      IsPass: flag,
      OperationDate: text,
    },
  ),
);
export type RouteEntry = Shaped<typeof readRoute>[number];

const psoCusApproveRoutingBySOID = restCall<
  { CusApproveRoutings?: unknown } | null,
  { PSOID: number }
>('Biz3.PSOCusApproveRoutingBySOID');

/** All who decide on an order, with what they have decided. Nobody, where it needs no approval. */
export async function fetchApproveRouting({ Orders }: Trade, signal?: AbortSignal) {
  const PSOID = Orders[0]?.InnerID.ID;
  if (!PSOID) return [];
  const reply = await answerOf(() => psoCusApproveRoutingBySOID({ PSOID }, signal));
  return readRoute(reply.Result?.CusApproveRoutings);
}
