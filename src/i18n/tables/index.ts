import { account } from './account';
import { booking } from './booking';
import { common } from './common';
import { components } from './components';
import { coupons } from './coupons';
import { flights } from './flights';
import { home } from './home';
import { hotels } from './hotels';
import { orderForm } from './orderForm';
import { orders } from './orders';
import { papers } from './papers';
import { passengers } from './passengers';
import { shared } from './shared';
import { trainChange } from './trainChange';
import { trains } from './trains';
import { travelapplicate } from './travelapplicate';

/**
 * All texts by area. No key stands in two of them: where all are merged, one text would be lost. Where two
 * texts are the same, `translate` takes the English one of the first.
 */
export const localeTables = {
  home,
  account,
  shared,
  travelapplicate,
  common,
  flights,
  booking,
  passengers,
  components,
  hotels,
  trainChange,
  trains,
  coupons,
  papers,
  orderForm,
  orders,
};
