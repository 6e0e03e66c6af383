/** The screens that load with the first of them. */
export { CountryAreaCodePicker } from './CountryAreaCodePicker';
export { DeliveryAddressEditPage } from './addresses/DeliveryAddressEditPage';
export { DeliveryAddressListPage } from './addresses/DeliveryAddressListPage';
export { InvoiceTitleEditPage } from './invoices/InvoiceTitleEditPage';
export { InvoiceTitleListPage } from './invoices/InvoiceTitleListPage';
export { NationalityPicker } from './NationalityPicker';
