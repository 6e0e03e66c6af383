import { answerOf } from '@/net/answers';
import { PolicyInfo, type PolicyContent, type PolicyKind } from '@/net/services/PolicyInfo';
import { bookingSettings } from '../settings';

/** The rules of a travel policy; none for those who travel without one. */
export async function fetchPolicy(
  PolicyID?: number | null,
  signal?: AbortSignal,
): Promise<PolicyContent> {
  if (!PolicyID || PolicyID === bookingSettings.noPolicyId) return {};
  const { Result } = await answerOf(() => PolicyInfo.getPolicy({ PolicyID }, signal));
  return Result.PolicyDetail.PolicyContent ?? {};
}

const sections = {
  0: 'PolicyDomestic',
  1: 'PolicyInternational',
  2: 'PolicyHotel',
  3: 'PolicyDomesticTrain',
} as const;

/** What they say about one kind of booking, line by line. */
export function policyLines(policy: PolicyContent, kind: PolicyKind) {
  const section = policy[sections[kind]];
  return section ? PolicyInfo.getPolicyDetail(kind, section) : [];
}
