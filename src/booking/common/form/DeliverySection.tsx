/*
 * Lets whoever books choose whether an itinerary is printed, how it is delivered and to what
 * address. The card and the address page both write their changes back through `form.edit`, and
 * the section, as an observer, shows the form's new values.
 */
import { observer } from 'mobx-react-lite';
import type { PickerOption } from '@/components/picker';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import type { BookingForm } from '../order/BookingForm';
import { bookingSettings } from '../settings';
import { DeliveryCard } from '../show/DeliveryCard';

/** How papers get to whoever wants them on paper. */
export const deliveryInfo = (): PickerOption[] => [
  { value: 1, label: locale.booking_byExpress },
  { value: 2, label: locale.booking_pickUp },
  { value: 3, label: locale.booking_noDelivery },
];

/** Asks where papers go. */
export function useDeliveryAddress(form: BookingForm) {
  const open = useOpen(usePage()!.navigator);
  // The page starts from the address that the form has now, and the form changes once one is
  // confirmed.
  return () =>
    open('DeliveryAddressListPage', {
      data: form.defaultDeliveryAddress,
      confirm: (defaultDeliveryAddress) => form.edit({ defaultDeliveryAddress }),
    });
}

interface Props {
  form: BookingForm & { needItinerary: boolean };
  readOnly?: boolean;
}

/** An itinerary on paper; once nothing can be changed, only if one is wanted. */
export const DeliverySection = observer(({ form, readOnly }: Props) => {
  const { needItinerary, deliveryType, defaultDeliveryAddress } = form;
  const chooseAddress = useDeliveryAddress(form);
  // This has to stay below the hooks, which React needs in the same order each time it renders.
  if (readOnly && !needItinerary) return null;
  return (
    <DeliveryCard
      readOnly={readOnly}
      delivery={{ needItinerary, deliveryType, defaultDeliveryAddress }}
      ways={deliveryInfo()}
      pickUpAddress={bookingSettings.pickUpAddress}
      onChange={(change) => form.edit(change)}
      onAddress={chooseAddress}
    />
  );
});
