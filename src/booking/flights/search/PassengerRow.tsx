/*
 * Shows how many adults and children fly and lets both numbers be changed on a sheet. A press on
 * the row makes the current counts the draft, each step on the sheet replaces that draft, and only
 * confirming hands it to onChange. Cancelling or closing drops the draft, so the caller's counts
 * stay as they were.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CountRow } from '@/booking/common/show/CountRow';
import { SearchRow } from '@/booking/common/show/SearchRows';
import { SheetBar } from '@/booking/common/show/SheetBar';
import { Sheet } from '@/components/sheet/Sheet';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { byTelephone } from '../byTelephone';
import { changedCount, type PassengerCounts } from './passengerCounts';

interface Props {
  counts: PassengerCounts;
  onChange: (counts: PassengerCounts) => void;
}

/** 1成人0儿童 */
const textOf = ({ adults, children }: PassengerCounts) =>
  locale.lang === 'EN'
    ? `${adults} ${locale.adult}, ${children} ${locale.children}`
    : `${adults}${locale.adult}${children}${locale.children}`;

/** How many fly privately, and the sheet on which that is changed. */
export const PassengerRow = observer(({ counts, onChange }: Props) => {
  // The draft also says whether the sheet is open: undefined means closed. It may start as the
  // caller's own object, because changedCount returns a new one instead of altering what it is
  // given.
  const [draft, setDraft] = useState<PassengerCounts>();
  const close = () => setDraft(undefined);
  return (
    <>
      <SearchRow
        title={locale.flights_passengers}
        value={textOf(counts)}
        onPress={() => setDraft(counts)}
      />
      <Sheet visible={!!draft} title={locale.flights_choosePassengers} onClose={close}>
        {draft && (
          <FlightPassengerPopup
            draft={draft}
            onChange={setDraft}
            onCancel={close}
            onConfirm={() => {
              // Clearing the state first loses nothing: draft is still the value that this render
              // was drawn with.
              close();
              onChange(draft);
            }}
          />
        )}
      </Sheet>
    </>
  );
});

interface PopupProps {
  draft: PassengerCounts;
  onChange: (draft: PassengerCounts) => void;
  onCancel: () => void;
  onConfirm: () => void;
}

const FlightPassengerPopup = observer(({ draft, onChange, onCancel, onConfirm }: PopupProps) => {
  // Gives a handler for a step that is allowed and undefined for one that isn't. With 1 adult and
  // 2 children there is none for a third child, as 3 > 2 * 1, nor for one adult fewer, as one must
  // remain.
  const stepOf = (kind: keyof PassengerCounts, step: 1 | -1) => {
    // Worked out while drawing, not on the press, so a handler fits only the draft it was made
    // for; each new draft brings new ones.
    const changed = changedCount(draft, kind, step);
    return changed && (() => onChange(changed));
  };
  return (
    <>
      <SheetBar title={locale.flights_choosePassengers} onCancel={onCancel} onConfirm={onConfirm} />
      <CountRow
        title={locale.flights_adults}
        ages={locale.flights_adultAges}
        count={draft.adults}
        onLess={stepOf('adults', -1)}
        onMore={stepOf('adults', 1)}
      />
      <CountRow
        title={locale.flights_children}
        ages={locale.flights_childAges}
        count={draft.children}
        onLess={stepOf('children', -1)}
        onMore={stepOf('children', 1)}
      />
      <Text style={styles.note}>{byTelephone()}</Text>
    </>
  );
});

const styles = StyleSheet.create({
  note: { ...TEXT.note, padding: SPACE.m, paddingBottom: SPACE.l },
});
