/** The screens that load with the first of them. */
export { CityListModal } from '../city-list-modal/CityListModal';
export { CityListNew } from '../city-list-new/CityListNew';
