import type { Job } from '../hotels/keptSearches';
import type { Offer } from '../hotels/rates';
import type { PricedHotel } from '../hotels/search';
import type { Stay } from '../hotels/stays';

/** The searches that the app asks about, by their ids, and how large they are made for measuring. */
export const hotelSearches = () => ({
  hotels: new Map<string, Job<{ items: PricedHotel[] }>>(),
  rates: new Map<string, Job<{ items: Offer[]; stay: Stay }>>(),
  size: {} as { hotels?: number; rates?: number; answers?: number },
});
