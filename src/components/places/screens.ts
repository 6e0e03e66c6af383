import { areaScreens } from '@/navigation';

/** The pickers of places. */
export const placeScreens = areaScreens(() => import('./lazy'), ['CityListNew', 'CityListModal']);
