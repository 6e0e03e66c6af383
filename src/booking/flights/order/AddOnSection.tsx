/*
 * Offers insurance, visa and a seat preference for a flight order, and shows just the chosen ones
 * when read-only. useProducts makes an entry for each product from the store, with a text if it is
 * chosen and a function that opens its page. That page hands the selection back through refresh,
 * which writes it to the store, and the observer renders anew. Seats are picked in place and
 * written directly.
 */
import { observer } from 'mobx-react-lite';
import type { FlightOrderProps } from '@/booking/common/screenProps';
import { AddOnCard, AddOnPicker, type AddOn } from '@/booking/common/show/AddOnCards';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import type { FlightOrderStore } from './FlightOrderStore';
import { seatPreferenceInfo } from './seatPreferenceInfo';

export interface SectionProps {
  store: FlightOrderStore;
  /** The search: what goes along is for its days and places. */
  param: FlightOrderProps['param'];
  readOnly?: boolean;
}

/** Insurance and visa are for everybody who travels. */
function useProducts({ store, param }: SectionProps) {
  // The page is taken for granted here, so the section has to be rendered inside one.
  const open = useOpen(usePage()!.navigator);
  const { productInsure, productVisa, selectedFlights, insuranceResult } = store;
  const passengers = [...store.employeeList, ...store.passengers];
  const journey = { param, passengers, selectedFlights };
  const count = passengers.length;
  // Without passengers this is the number 0, not a text. The "|| undefined" below turns that 0,
  // like a missing product, into undefined, so that neither counts as chosen. Two employees and
  // one other passenger give a count of 3.
  const chosenText = count && `${locale.booking_selected}${count}${locale.booking_share}`;

  const chooseInsurance = () =>
    open('InsuranceSelectPage', {
      ...journey,
      insuranceResult,
      productInsure,
      // Travellers and product go into the store in one edit; a missing selection becomes null and
      // so clears the product.
      refresh: (travellers, selection) =>
        store.edit({ insuranceResult: travellers, productInsure: selection ?? null }),
    });
  const chooseVisa = () =>
    open('VisaProductListPage', {
      ...journey,
      productVisa,
      // The first argument is left aside, as just the product is kept for a visa.
      refresh: (_, selection) => store.edit({ productVisa: selection ?? null }),
    });
  const insurance = {
    title: locale.booking_insurance,
    note: `${locale.booking_from_take_off_to_landing_all_the_way_for_you_to_guard}！`,
    chosen: (productInsure && chosenText) || undefined,
    choose: chooseInsurance,
  };
  const visa = {
    title: locale.booking_visa,
    chosen: (productVisa && chosenText) || undefined,
    choose: chooseVisa,
  };
  // Insurance stands first in both cases; the visa joins only for ticketType 1.
  return param.ticketType === 1 ? [insurance, visa] : [insurance];
}

/** Once nothing can be changed, only what was chosen. */
export const AddOnSection = observer((props: SectionProps) => {
  const { store, readOnly } = props;
  // Called before the read-only return, since hooks have to run in the same order at each render.
  const products = useProducts(props);
  const seats = seatPreferenceInfo();
  const seat = seats.find(({ value }) => value === store.seatPreference);
  const title = locale.booking_seat_preference;
  if (readOnly) {
    // The seat joins as an entry of the same form, so one filter drops whatever has no chosen
    // text. If nothing is left, no card is drawn.
    const chosen = [...products, { title, chosen: seat?.label }].filter((one) => one.chosen);
    return chosen.length ? <AddOnCard readOnly addOns={chosen} /> : null;
  }

  const choose = ({ title: pressed }: AddOn) => {
    // The pressed entry is found again by its title, so the titles of the products must differ.
    // Without travellers no page opens and the alert asks for them first.
    if (store.travellers.length) products.find((one) => one.title === pressed)?.choose();
    else Alert.alert(locale.booking_please_select_the_opportunity_person);
  };
  return (
    <AddOnCard addOns={products} onOpen={choose}>
      <AddOnPicker
        title={title}
        options={seats}
        value={store.seatPreference ?? undefined}
        onChange={(seatPreference: number) => store.edit({ seatPreference })}
      />
    </AddOnCard>
  );
});
