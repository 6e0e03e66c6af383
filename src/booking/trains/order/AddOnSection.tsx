/*
 * Offers what can be added to a train order: insurance and, if the train has a seat map, seats.
 * The entries are derived anew from the booking store at each render. A press opens the insurance
 * page, which hands its choice back to the store, or the seat picker on this same page.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Product } from '@/booking/common/codes';
import { AddOnCard, type AddOn } from '@/booking/common/show/AddOnCards';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import { hasSeatMap } from './seats';
import type { TrainBookingStore } from './TrainBookingStore';
import { TrainSeatPicker } from './TrainSeatPicker';

interface Props {
  store: TrainBookingStore;
  readOnly?: boolean;
}

function addOnsOf({ chosen, productInsure, travellers, getSelectSeats }: TrainBookingStore) {
  // One insurance choice covers the whole party, so the number is that of the travellers; 0 leaves
  // the entry without a choice.
  const count = productInsure ? travellers.length : 0;
  const { booking_selected, booking_share } = locale;
  const insurance: AddOn = {
    title: locale.trains_insurance,
    chosen: count ? `${booking_selected}${count}${booking_share}` : undefined,
  };
  // Two seats read '1A,2F'. None give an empty text, which the read-only filter drops just as it
  // drops undefined.
  const seats: AddOn = { title: locale.trains_seats, chosen: getSelectSeats.join() };
  return hasSeatMap(chosen.detail, chosen.data) ? [insurance, seats] : [insurance];
}

/** Insurance for everybody, and where they sit; once nothing can be changed, only what was chosen. */
export const AddOnSection = observer(({ store, readOnly }: Props) => {
  // Must be rendered inside a page; without one this throws.
  const open = useOpen(usePage()!.navigator);
  const [isSeating, setIsSeating] = useState(false);
  const addOns = addOnsOf(store);
  // Stands after the hooks, so that they run in the same order whether or not it is read-only.
  if (readOnly) {
    const chosen = addOns.filter((one) => one.chosen);
    return chosen.length ? <AddOnCard readOnly addOns={chosen} /> : null;
  }

  const { chosen, insuranceResult, productInsure } = store;
  const choose = ({ title }: AddOn) => {
    // Both additions are for particular people, so neither opens before somebody travels.
    if (!store.travellers.length)
      return Alert.alert(locale.booking_please_select_the_opportunity_person);
    // Entries are told apart by their translated titles, so the two must differ in every language.
    if (title === locale.trains_seats) return setIsSeating(true);
    return open('InsuranceSelectPage', {
      param: chosen.param,
      passengers: [...store.employeeList, ...store.passengers],
      selectedFlights: [chosen.detail],
      productType: Product.train,
      insuranceResult,
      productInsure,
      // Giving up the insurance may come back as undefined; the store is given null for it.
      refresh: (travellers, selection) =>
        store.edit({ insuranceResult: travellers, productInsure: selection ?? null }),
    });
  };
  return (
    <>
      <AddOnCard addOns={addOns} onOpen={choose} />
      <TrainSeatPicker visible={isSeating} store={store} onClose={() => setIsSeating(false)} />
    </>
  );
});
