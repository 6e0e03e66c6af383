/** The screens that load with the first of them. */
export { CashCouponPage } from './coupons/CashCouponPage';
export { CertificateScanPage } from './scan/CertificateScanPage';
export { CertIssueCountryPicker } from './CertIssueCountryPicker';
export { CountryAreaCodePicker } from './CountryAreaCodePicker';
export { DeliveryAddressEditPage } from './addresses/DeliveryAddressEditPage';
export { DeliveryAddressListPage } from './addresses/DeliveryAddressListPage';
export { EmployeeTravellerEditPage } from './edit/EmployeeTravellerEditPage';
export { InsuranceSelectPage } from './products/InsuranceSelectPage';
export { InvoiceTitleEditPage } from './invoices/InvoiceTitleEditPage';
export { InvoiceTitleListPage } from './invoices/InvoiceTitleListPage';
export { NationalityPicker } from './NationalityPicker';
export { PassengerEditPage } from './edit/PassengerEditPage';
export { PassengerListPage } from './list/PassengerListPage';
export { VisaProductListPage } from './products/VisaProductListPage';
