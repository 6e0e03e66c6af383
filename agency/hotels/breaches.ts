/*
 * Compares a room's price and its hotel's stars with the hotel part of a travel policy and words
 * what is exceeded.
 */
import { findPolicy } from '../data/policies';
import type { Hotel } from './catalogue';

interface HotelPolicy {
  ConfigCityPriceLimits?: { Cities: { Name: string }[]; Price: number }[];
  OtherCityPriceLimit?: number;
  StarLimit?: number;
}

/** The part of a travel policy that is about hotels. */
export function hotelPolicy(PolicyID?: number | null): HotelPolicy {
  // Without an id the policy is empty, which sets no limits.
  const { PolicyHotel = {} }: { PolicyHotel?: HotelPolicy } = PolicyID
    ? findPolicy(PolicyID).PolicyContent
    : {};
  return PolicyHotel;
}

/** What a room at this price would break. */
export function breachesOf(policy: HotelPolicy, { Star, DistrictName }: Hotel, price: number) {
  const { ConfigCityPriceLimits = [], OtherCityPriceLimit, StarLimit } = policy;
  // The first group that names the city wins over the general limit.
  const limit =
    ConfigCityPriceLimits.find(({ Cities }) => Cities.some(({ Name }) => Name === DistrictName))
      ?.Price ?? OtherCityPriceLimit;
  // At a limit of 500 a price of 500 passes and 501 is named. Unbroken or absent limits leave
  // values that aren't strings, which the filter drops.
  const reasons = [
    limit && price > limit && `${DistrictName}每间每晚不超过 ${limit} 元`,
    StarLimit && Star > StarLimit && `酒店不超过 ${StarLimit} 星`,
  ].filter((reason) => typeof reason === 'string');
  return {
    IsPolicyViolated: reasons.length > 0,
    PolicyViolations: reasons.map((ViolationReason) => ({ ViolationReason })),
  };
}
