import { ScrollView, StyleSheet, View } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { PlainRow } from '@/components/PlainRow';
import { Press } from '@/components/Press';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { Text } from '@/platform/Text';
import { forEmployees } from '../forEmployees';

const newCard = { CadeName: '', CadeNum: '', IsAdd: true, Index: -1 };

/** An employee's frequent-flyer cards. */
export const AirCompanyCade = forEmployees(({ navigator, employee }) => {
  const open = useOpen(navigator);
  const add = () => open('AddAirCade', newCard);
  const cards = (employee.MyInfo.Result.Milescards ?? []).map(({ Issuer, Name, Value }, Index) => ({
    CadeName: Issuer || Name || '',
    CadeNum: Value ?? '',
    IsAdd: false,
    Index,
  }));
  return (
    <HostScreen
      title={locale.airlinesCard}
      navigator={navigator}
      rightIcon="0xe680"
      rightLabel={locale.addCade}
      onRightClick={add}
    >
      {cards.length ? (
        <ScrollView>
          {cards.map((card) => (
            <PlainRow key={card.Index} style={styles.row}>
              <View style={styles.texts}>
                <Text style={TEXT.heading}>{card.CadeName}</Text>
                <Text style={TEXT.note}>{`${locale.cadeNum}:${card.CadeNum}`}</Text>
              </View>
              <Press
                aria-label={`${locale.modify} ${card.CadeName}`}
                style={styles.edit}
                onPress={() => open('AddAirCade', card)}
              >
                <Icon icon="0xe685" size={20} color={COLORS.textSecondary} />
              </Press>
            </PlainRow>
          ))}
        </ScrollView>
      ) : (
        <StateView state="empty" text={locale.noMilescard} action={locale.add} onAction={add} />
      )}
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  row: { paddingRight: 0, paddingVertical: SPACE.s },
  texts: { flex: 1 },
  edit: { width: 50, height: 44, alignItems: 'center', justifyContent: 'center' },
});
