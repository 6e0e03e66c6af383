import type { Berth, PolicyBreach } from '@/booking/common/flights';
import { locale } from '@/i18n/locale';
import { PolicyInfo, type PolicySection } from '@/net/services/PolicyInfo';
import { Alert } from '@/platform/Alert';

/** What one rule of the travel policy asks for, in the app's own words or else in the server's. */
function linesOf({ SysKey, Value, Text }: PolicyBreach, kind: 0 | 1) {
  const section: PolicySection = { [SysKey]: Value };
  const lines = PolicyInfo.getPolicyDetail(kind, section).filter(
    (line) => line !== locale.noBusinessTripPolicy,
  );
  return lines.length ? lines : [Text];
}

/** The rules that a fare breaks, a line for each: 0 for flights at home, 1 for those abroad. */
export const breachText = (breaches: readonly PolicyBreach[] | null | undefined, kind: 0 | 1) =>
  (breaches ?? [])
    .flatMap((breach) => linesOf(breach, kind))
    .filter(Boolean)
    .join('\n');

/** For whoever presses "违反政策". */
export const tellBreaches = ({ BreachPolicy }: Berth, kind: 0 | 1) =>
  Alert.alert(locale.flights_violatePolicy, breachText(BreachPolicy, kind), [
    { text: locale.confirm },
  ]);
