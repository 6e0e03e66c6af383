import { areaScreens } from '@/navigation';

/** Travellers and what is booked beside their journey. */
export const travellerScreens = areaScreens(
  () => import('@/booking/lazy'),
  [
    'CountryAreaCodePicker',
    'DeliveryAddressEditPage',
    'DeliveryAddressListPage',
    'InvoiceTitleEditPage',
    'InvoiceTitleListPage',
    'NationalityPicker',
  ],
);
