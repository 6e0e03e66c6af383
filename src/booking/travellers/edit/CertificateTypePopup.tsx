/*
 * A sheet that loads the certificate types allowed for a product and lets one be marked. The mark
 * is kept locally, so the form changes only on confirming, when the whole type record goes to
 * onChoose. Cancelling just closes the sheet.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ChoiceRow } from '@/booking/common/show/ChoiceRow';
import { SheetBar } from '@/booking/common/show/SheetBar';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { Sheet } from '@/components/sheet/Sheet';
import { locale } from '@/i18n/locale';
import { answerOf } from '@/net/answers';
import { CertificateInfo, type ProofType } from '@/net/services/CertificateInfo';
import { EntryText } from '../EntryText';

interface ChoiceProps {
  /** Of the product that is booked: it allows some types only. */
  ProductCategoryID?: number;
  /** The type in the form. */
  type?: string;
  /** What he has on a certificate of that type. */
  numberOf: (type: string) => string | null | undefined;
  /**
   * Called before onClose, and only if the marked type is in the loaded list.
   */
  onChoose: (type: ProofType) => void;
  onClose: () => void;
}

interface Props extends ChoiceProps {
  visible: boolean;
}

/** Asks on which kind of certificate somebody travels. */
export const CertificateTypePopup = ({ visible, ...choice }: Props) => (
  <Sheet visible={visible} title={locale.booking_select_documents} onClose={choice.onClose}>
    <Types {...choice} />
  </Sheet>
);

const Types = observer(({ ProductCategoryID, type, numberOf, onChoose, onClose }: ChoiceProps) => {
  // Until there is a result the sheet shows Waiting, which is given the failure and a way to load
  // again.
  const { result, failure, reload } = useLoading(async (signal) => {
    const { Result } = await answerOf(() => CertificateInfo.getList({ ProductCategoryID }, signal));
    return Result.ProofTypes;
  });
  // The form's type is only the starting value; if it changes while this stays mounted, the mark
  // does not follow.
  const [marked, setMarked] = useState(type);
  const confirm = () => {
    // While the list is still loading, or if it lacks the marked code, nothing is found and
    // confirming merely closes the sheet. Confirming the mark as it was still reports that type
    // again.
    const chosen = result?.find(({ TypeCode }) => TypeCode === marked);
    if (chosen) onChoose(chosen);
    onClose();
  };
  return (
    <>
      <SheetBar title={locale.booking_select_documents} onCancel={onClose} onConfirm={confirm} />
      <View style={styles.list}>
        {result ? (
          <ScrollView>
            {result.map(({ TypeCode, Name }, place) => (
              <ChoiceRow
                key={TypeCode}
                isOneOfMany
                checked={TypeCode === marked}
                isLast={place === result.length - 1}
                onPress={() => setMarked(TypeCode)}
              >
                <EntryText title={Name} lines={[numberOf(TypeCode)]} />
              </ChoiceRow>
            ))}
          </ScrollView>
        ) : (
          <Waiting failure={failure} onRetry={() => void reload()} />
        )}
      </View>
    </>
  );
});

/**
 * The minimum height keeps room for the waiting state, and shrinking lets a long list scroll
 * inside the sheet.
 */
const styles = StyleSheet.create({ list: { minHeight: 240, flexShrink: 1 } });
