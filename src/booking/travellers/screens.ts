import { areaScreens } from '@/navigation';

/** Travellers and what is booked beside their journey. */
export const travellerScreens = areaScreens(
  () => import('@/booking/lazy'),
  [
    'CashCouponPage',
    'CertIssueCountryPicker',
    'CertificateScanPage',
    'CountryAreaCodePicker',
    'DeliveryAddressEditPage',
    'DeliveryAddressListPage',
    'EmployeeTravellerEditPage',
    'InsuranceSelectPage',
    'InvoiceTitleEditPage',
    'InvoiceTitleListPage',
    'NationalityPicker',
    'PassengerEditPage',
    'PassengerListPage',
    'VisaProductListPage',
  ],
);
