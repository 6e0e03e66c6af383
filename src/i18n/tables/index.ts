import { account } from './account';
import { booking } from './booking';
import { common } from './common';
import { components } from './components';
import { flights } from './flights';
import { home } from './home';
import { hotels } from './hotels';
import { passengers } from './passengers';
import { trainChange } from './trainChange';
import { travelapplicate } from './travelapplicate';

/** All texts by area. Of two areas with the same key the later one counts where all are merged. */
export const localeTables = {
  home,
  account,
  travelapplicate,
  common,
  flights,
  booking,
  passengers,
  components,
  hotels,
  trainChange,
};
