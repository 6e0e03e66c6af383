/*
 * Loads the policy of the first traveller and sums up its rules for one kind of booking in a
 * single note, after the names of all travellers. The hook yields the loading state; the note only
 * reads it, and reloads when it is pressed after a failure.
 */
import { observer } from 'mobx-react-lite';
import { useLoading, type Loading } from '@/components/load/Loading';
import { locale } from '@/i18n/locale';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { PolicyContent, PolicyKind } from '@/net/services/PolicyInfo';
import { display } from '@/platform/display';
import { NoteLine } from '../show/ListBars';
import { fetchPolicy, policyLines } from './travelPolicy';

/** The travel policy of whoever is named first; nobody is asked for on private trips. */
export const usePolicy = ([traveller]: readonly EmployeeRecord[]) =>
  useLoading((signal) => fetchPolicy(traveller?.PolicyID, signal));

interface Props {
  travellers: readonly EmployeeRecord[];
  policy: Loading<PolicyContent>;
  kind: PolicyKind;
}

/** For whom one books, and what their company allows. */
export const PolicyNote = observer(({ travellers, policy, kind }: Props) => {
  const { result, failure, reload } = policy;
  const names = travellers.map(({ PersonName }) => PersonName).join('、');
  // A result comes before any failure. A policy without lines joins to an empty string, which `||`
  // turns into the text for no policy.
  const rules = result
    ? policyLines(result, kind).join('；') || locale.noBusinessTripPolicy
    : failure
      ? `${failure} · ${locale.state_retry}`
      : locale.loading;
  return (
    <NoteLine
      icon="0xe69c"
      text={`${locale.flights_marqueeTxt1}${display.name(names)}${locale.flights_marqueeTxt2} ${rules}`}
      onPress={failure ? () => void reload() : undefined}
    />
  );
});
