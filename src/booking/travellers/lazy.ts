/** The screens that load with the first of them. */
export { CountryAreaCodePicker } from './CountryAreaCodePicker';
export { NationalityPicker } from './NationalityPicker';
