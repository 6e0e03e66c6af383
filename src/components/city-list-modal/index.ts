import { screen, type Navigator } from '@/navigation';
import type { CityPickResult, PlaceKind } from '@/net/places';
import { ModalBox } from '../ModalBox';

/** Lets people pick a place from short lists: where trains go, or where a business trip leads. */
export const cityListModalApi = {
  /** The callback is not called when the page is closed without a pick. */
  showCityList(type: PlaceKind | null, callback: (place: CityPickResult) => void) {
    ModalBox.set(screen('CityListModal'), { type: type || 'flight', callback });
  },
  /** Where the page opens. */
  init: ({ navigator }: { navigator: Navigator }) => ModalBox.init({ navigator }),
};
