import { ScrollView, StyleSheet, View } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { PlainRow } from '@/components/PlainRow';
import { COLORS, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { Text } from '@/platform/Text';
import { forEmployees } from '../forEmployees';
import { proofRows, proofPosition } from './changes';

/** The numbers of an employee's certificates. */
export const ProofInfo = forEmployees(({ navigator, employee }) => {
  const open = useOpen(navigator);
  const { Proofs } = employee.MyInfo.Result;
  return (
    <HostScreen title={locale.proofIngo} navigator={navigator}>
      <ScrollView>
        {proofRows.map(({ type, label }) => {
          const ProofName = locale[label];
          const ProofNum = Proofs?.[proofPosition(Proofs, type)]?.Value ?? '';
          return (
            <PlainRow
              key={type}
              onPress={() => open('UpdataProofInfo', { ProofType: type, ProofName, ProofNum })}
            >
              <Text style={styles.label}>{ProofName}</Text>
              <View style={styles.value}>
                <Text style={[TEXT.body, !ProofNum && styles.missing]}>
                  {ProofNum || locale.supplement}
                </Text>
              </View>
              <Icon icon="0xe685" size={18} color={COLORS.textSecondary} />
            </PlainRow>
          );
        })}
      </ScrollView>
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  label: { ...TEXT.body, maxWidth: '45%' },
  value: { flex: 1, alignItems: 'flex-end' },
  missing: { color: COLORS.textSecondary },
});
