import type { ReactNode } from 'react';
import { globals } from '@/globals';
import { screen, type Navigator } from '@/navigation';
import { ModalBox } from '../ModalBox';
import { cityTheme } from './cityTheme';
import { TypesEmum, type PickResults } from './types';

export { TypesEmum, type CityPlace, type HotelPlace, type Place } from './types';

/** Has people pick a place: one to fly to, or for hotels also a sight, an area or a single hotel. */
function showCityList<Type extends keyof PickResults = 'flight'>(
  type?: Type | null,
  /** Not called when the picker is closed without a pick. */
  callback?: (place: PickResults[Type]) => void,
  /** Where it opens, from now on. */
  navigator?: Navigator | null,
  /** In place of the picker's own bar. */
  navBar?: ReactNode,
  /** Kept for every later picker. */
  colors?: Partial<typeof cityTheme.COLORS>,
) {
  if (navigator) ModalBox.init({ navigator });
  Object.assign(cityTheme.COLORS, colors);
  ModalBox.set(screen('CityListNew'), { type: type || TypesEmum.FLIGHT, callback, navBar });
}

export const cityListNewApi = {
  TypesEmum,
  showCityList,
  init: (opener: { navigator: Navigator }) => ModalBox.init(opener),
  dismiss: () => globals.navigatorInstance?.pop(),
};
