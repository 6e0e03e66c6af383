/*
 * Lets somebody count the adults and children of a room and pick the children's ages in a sheet.
 * The draft belongs to the parent: passing one opens the sheet, and each change goes out through
 * onDraft as a whole new object and comes back as a prop. Nothing is kept here, so cancelling just
 * drops the draft, and only the confirm button hands it to onConfirm.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CountRow } from '@/booking/common/show/CountRow';
import { SheetBar } from '@/booking/common/show/SheetBar';
import { Icon } from '@/components/Icon';
import { Picker } from '@/components/picker';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/sheet/Sheet';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { fewerAdults, fewerChildren, moreAdults, moreChildren, type RoomGuests } from './guests';

interface Props {
  /** As they are being changed; nothing while the sheet is closed. */
  draft?: RoomGuests;
  /**
   * Called without an argument it closes the sheet, whose visibility follows from the draft.
   */
  onDraft: (draft?: RoomGuests) => void;
  onConfirm: (guests: RoomGuests) => void;
}

/** Who sleeps in each room. */
export const RoomGuestsPopup = observer(({ draft, onDraft, onConfirm }: Props) => {
  const close = () => onDraft();
  return (
    <Sheet visible={!!draft} title={locale.hotels_everyroom} onClose={close}>
      {draft && (
        <>
          <SheetBar
            title={locale.hotels_everyroom}
            onCancel={close}
            onConfirm={() => {
              // The closure still holds the draft of this render, so it is whole after close() has
              // asked the parent to drop it.
              close();
              onConfirm(draft);
            }}
          />
          <Guests guests={draft} onChange={onDraft} />
        </>
      )}
    </Sheet>
  );
});

interface GuestsProps {
  guests: RoomGuests;
  onChange: (guests: RoomGuests) => void;
}

const Guests = observer(({ guests, onChange }: GuestsProps) => {
  // Children decides whether the ages show, ChildrenAge how many columns they have, so the two
  // have to agree.
  const { Adult, Children, ChildrenAge } = guests;
  // Gives a handler only for a change that a room takes, else undefined. With 2 adults and 3
  // children, fewerAdults gives nothing, as 1 adult can have 2 children at most.
  const changeTo = (changed?: RoomGuests) => changed && (() => onChange(changed));
  return (
    <View style={styles.rows}>
      <CountRow
        title={locale.flights_adults}
        ages={locale.hotels_adultAges}
        count={Adult}
        onLess={changeTo(fewerAdults(guests))}
        onMore={changeTo(moreAdults(guests))}
      />
      <CountRow
        title={locale.flights_children}
        ages={locale.hotels_childAges}
        count={Children}
        onLess={changeTo(fewerChildren(guests))}
        onMore={changeTo(moreChildren(guests))}
      />
      {Children > 0 && (
        <Picker
          cascade={false}
          title={locale.hotels_agesOfChildren}
          data={ChildrenAge.map(() => ages())}
          value={ChildrenAge}
          triggerType="onPress"
          onChange={(chosen) => onChange({ ...guests, ChildrenAge: chosen.map(Number) })}
        >
          <AgesRow />
        </Picker>
      )}
    </View>
  );
});

/**
 * Included, hence the + 1 below: 18 choices, from 0 to 17.
 */
const OLDEST_CHILD = 17;

const ages = () =>
  Array.from({ length: OLDEST_CHILD + 1 }, (_, value) => ({
    value,
    label: `${value}${locale.hotels_yearsOld}`,
  }));

/** The picker gives it the ages, and the press that opens it. */
const AgesRow = observer(({ extra, onPress }: { extra?: string; onPress?: () => void }) => (
  <Press style={styles.row} onPress={onPress}>
    <Text style={TEXT.heading}>{locale.hotels_agesOfChildren}</Text>
    <Text style={styles.ages}>{extra}</Text>
    <Icon icon="0xe677" size={14} color={COLORS.textSecondary} />
  </Press>
));

const styles = StyleSheet.create({
  rows: { paddingBottom: SPACE.l },
  row: { minHeight: 64, paddingHorizontal: SPACE.m, flexDirection: 'row', alignItems: 'center' },
  ages: { ...TEXT.heading, flex: 1, marginHorizontal: SPACE.s, textAlign: 'right' },
});
