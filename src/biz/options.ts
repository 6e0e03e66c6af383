/*
 * Fetches lists from the servers and turns them into the value and label pairs of a picker. The
 * functions share one path: the request runs through answerOf, the list is taken out of Result,
 * and map keeps the servers' order. They hold no state and catch nothing, so a failure reaches the
 * caller, who may also pass a signal for the request.
 */
import type { PickerOption } from '@/components/picker/options';
import { answerOf } from '@/net/answers';
import { ApproveInfo } from '@/net/services/ApproveInfo';
import { CertificateInfo } from '@/net/services/CertificateInfo';
import { CostInfo } from '@/net/services/CostInfo';
import { PolicyInfo } from '@/net/services/PolicyInfo';
import { RoleInfo } from '@/net/services/RoleInfo';

export type Options = PickerOption[];

/** Certificates that are still in use. */
export async function fetchProofTypes(signal?: AbortSignal): Promise<Options> {
  const { Result } = await answerOf(() => CertificateInfo.getList({}, signal));
  // Number() lets the flag come in several forms: 0, '0' and false give 0 and stay, while 1 and
  // '1' are dropped. An undefined flag gives NaN and is dropped too.
  return Result.ProofTypes.filter(({ Invalid }) => Number(Invalid) === 0).map(
    ({ TypeCode, Name }) => ({ value: TypeCode, label: Name }),
  );
}

export async function fetchPolicies(CompanyCode: string, signal?: AbortSignal): Promise<Options> {
  const { Result } = await answerOf(() => PolicyInfo.getList({ CompanyCode }, signal));
  return Result.PolicyDetails.map(({ PolicyID, PolicyName }) => ({
    value: PolicyID,
    label: PolicyName,
  }));
}

export async function fetchCostCenters(
  CompanyCode: string,
  signal?: AbortSignal,
): Promise<Options> {
  const { Result } = await answerOf(() => CostInfo.getList({ CompanyCode }, signal));
  return Result.CostDetails.map(({ CostID, CostName }) => ({ value: CostID, label: CostName }));
}

export async function fetchApproveRules(
  CompanyCode: string,
  signal?: AbortSignal,
): Promise<Options> {
  const { Result } = await answerOf(() => ApproveInfo.getApproveRule({ CompanyCode }, signal));
  return Result.ApproveRules.map(({ ID, Name }) => ({ value: ID, label: Name }));
}

export async function fetchRoles(CompanyCode: string, signal?: AbortSignal): Promise<Options> {
  const { Result } = await answerOf(() =>
    RoleInfo.getsUserRole({ ResourceID: 10, CompanyCode }, signal),
  );
  return Result.Roles.map(({ ID, RoleName }) => ({ value: ID, label: RoleName }));
}
