/*
 * Lets travellers mark the seats they would like in a sheet, keeping the marks in local state
 * until they are confirmed. It starts from the wishes the store holds for the present travellers,
 * or else from an unmarked map. Confirming hands the rows to `takeSeats`; cancelling only closes
 * the sheet.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NavBar } from '@/components/NavBar';
import { Sheet } from '@/components/sheet/Sheet';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { SeatMap } from './SeatMap';
import { chosenSeats, getSeats, toggleSeat } from './seats';
import type { TrainBookingStore } from './TrainBookingStore';

interface Props {
  visible: boolean;
  store: TrainBookingStore;
  onClose: () => void;
}

/** Asks where in the carriage the travellers would like to sit. */
export const TrainSeatPicker = (props: Props) => (
  <Sheet visible={props.visible} title={locale.trains_seats} onClose={props.onClose}>
    <Choice {...props} />
  </Sheet>
);

/** Made anew each time the sheet opens: what was not confirmed is forgotten. */
const Choice = observer(({ store, onClose }: Props) => {
  const { seatStyle, chosen, travellers } = store;
  // `seatStyle` is empty when nothing was confirmed or the travellers have changed since. Then,
  // for class `rz1` and two travellers, the map has two rows of A, C and D, F.
  const [rows, setRows] = useState(() =>
    seatStyle.length ? seatStyle : getSeats(chosen.data.code, travellers.length),
  );
  const taken = chosenSeats(rows);
  const missing = travellers.length - taken.length;
  const toggle = (row: number, code: string) => {
    // Once everybody has a seat, only taken seats react: with 1A and 1C chosen for two, a tap on
    // 1D does nothing until one of them is given up. Rows count from 0 here but from 1 in the
    // labels.
    if (missing || taken.includes(`${row + 1}${code}`)) setRows(toggleSeat(rows, row, code));
  };
  // The rows are handed over before closing, as until then they exist only in this component.
  const confirm = () => {
    store.takeSeats(rows);
    onClose();
  };
  return (
    <>
      <NavBar
        onlyBar
        title={missing ? locale.trains_seatsMissing.replace('#', String(missing)) : ''}
        leftText={locale.cancel}
        onLeftClick={onClose}
        rightText={locale.confirm}
        rightView={missing ? <Text style={styles.off}>{locale.confirm}</Text> : undefined}
        onRightClick={confirm}
      />
      <Text style={styles.note}>{locale.trains_seatsNote}</Text>
      <SeatMap rows={rows} onToggle={toggle} />
    </>
  );
});

const styles = StyleSheet.create({
  off: { paddingHorizontal: SPACE.s, fontSize: 16, color: '#fff', opacity: 0.5 },
  note: { ...TEXT.note, padding: SPACE.m, textAlign: 'center' },
});
