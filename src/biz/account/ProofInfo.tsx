/*
 * Lists a row for each entry of proofRows with the number that counts for it, and opens
 * UpdataProofInfo to enter or replace that number. A type without a certificate keeps its row,
 * with a prompt in the placeholder colour.
 */
import { ScrollView } from 'react-native';
import { FormCard } from '@/components/form/FormCard';
import { HostScreen } from '@/components/HostScreen';
import { InfoBar } from '@/components/InfoBar';
import { theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { forEmployees } from '../forEmployees';
import { proofRows, proofPosition } from './changes';

/** The numbers of an employee's certificates. */
export const ProofInfo = forEmployees(({ navigator, employee }) => {
  const open = useOpen(navigator);
  const { Proofs } = employee.MyInfo.Result;
  return (
    <HostScreen title={locale.proofIngo} navigator={navigator}>
      <ScrollView>
        <FormCard>
          {proofRows.map(({ type, label }) => {
            const ProofName = locale[label];
            // The last match counts: with PP '1' and PP '2' the passport row shows '2', the one
            // that withProof would replace. Without a match the position is -1, which finds
            // nothing in the array and ends as ''.
            const ProofNum = Proofs?.[proofPosition(Proofs, type)]?.Value ?? '';
            return (
              <InfoBar
                key={type}
                isVisible
                leftText={ProofName}
                rightText={ProofNum || locale.supplement}
                rightColor={ProofNum ? undefined : theme.color.textPlaceholder}
                clickEvent={() => open('UpdataProofInfo', { ProofType: type, ProofName, ProofNum })}
              />
            );
          })}
        </FormCard>
      </ScrollView>
    </HostScreen>
  );
});
