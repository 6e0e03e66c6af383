/** The screens that load with the first of them. */
export { CustomerPickerPage as Customer } from './picker/CustomerPickerPage';
export { TravelerCertListPage } from './certificates/TravelerCertListPage';
export { TravelerCertEditPage } from './certificates/TravelerCertEditPage';
