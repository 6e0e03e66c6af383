/** The screens that load with the first of them. */
export { CityListNew } from '../city-list-new/CityListNew';
