import { answerOf } from '@/net/answers';
import { ApproveInfo } from '@/net/services/ApproveInfo';
import { RoleInfo, type UserRole } from '@/net/services/RoleInfo';

/** One step on the way to the approval: a role, and those who hold it. */
export interface ApproverLevel {
  ResourceID: 10;
  RoleIDs: number;
  SeqNr: number;
  Name: string;
  userRoles: UserRole[];
}

/** Who decides on the journeys of a user, first step first; nobody where no rule holds. */
export async function loadApproverLevels(UserCodes: string): Promise<ApproverLevel[]> {
  const rules = await answerOf(() => ApproveInfo.getCusApproveUserByUserCode({ UserCodes }));
  const [rule] = rules.Result.ApproveRules;
  const levels: ApproverLevel[] = [];
  for (const { ID, SeqNr, Name } of rule?.Roles ?? []) {
    const role = { ResourceID: 10, RoleIDs: ID, SeqNr, Name } as const;
    const holders = await answerOf(() => RoleInfo.getUserRoleList(role));
    levels.push({ ...role, userRoles: holders.Result.UserRoles });
  }
  return levels;
}
