/*
 * Lists the employee's frequent-flyer cards and opens the form for a new card or a pressed one.
 * Each record is first turned into the form's props, so a row and the form it opens share one
 * object.
 */
import { ScrollView } from 'react-native';
import { FormCard } from '@/components/form/FormCard';
import { HostScreen } from '@/components/HostScreen';
import { InfoBar } from '@/components/InfoBar';
import { StateView } from '@/components/StateView';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { forEmployees } from '../forEmployees';

/**
 * No card lies at position -1, and the empty name makes the form insist on an airline before it
 * saves.
 */
const newCard = { CadeName: '', CadeNum: '', IsAdd: true, Index: -1 };

/** An employee's frequent-flyer cards. */
export const AirCompanyCade = forEmployees(({ navigator, employee }) => {
  const open = useOpen(navigator);
  const add = () => open('AddAirCade', newCard);
  // Index is the position in Milescards, which the form hands back to say which card changes;
  // filtering or sorting before this step would point it at another card. An empty Issuer falls
  // through to Name.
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
          <FormCard>
            {cards.map((card) => (
              <InfoBar
                key={card.Index}
                isVisible
                leftText={card.CadeName}
                rightText={`${locale.cadeNum}:${card.CadeNum}`}
                clickEvent={() => open('AddAirCade', card)}
              />
            ))}
          </FormCard>
        </ScrollView>
      ) : (
        <StateView state="empty" text={locale.noMilescard} action={locale.add} onAction={add} />
      )}
    </HostScreen>
  );
});
