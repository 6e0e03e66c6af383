import type { Data } from '../data';
import { checkFares } from './offeredFares';
import { checkPackages } from './offeredPackages';
import { checkRooms } from './offeredRooms';
import { checkTrains } from './offeredTrains';
import type { Product, SaleOrder } from './submittedOrder';
import { checkSums } from './sums';

/** Refuses what nobody has offered like this, and what does not add up. */
export function checkProducts(
  products: Product[],
  order: Pick<SaleOrder, 'BookerID' | 'Passengers'>,
  data: Data,
) {
  checkSums(products, order.Passengers);
  checkFares(products, order, data);
  products.forEach(checkPackages);
  products.forEach(checkTrains);
  products.forEach(checkRooms);
}
