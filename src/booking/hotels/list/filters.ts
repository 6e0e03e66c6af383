/*
 * Turns the summary of a search into a menu of four filter groups, and the ticks in such a menu
 * back into the filter of a request. Both directions rely on the same order of groups: position,
 * prices, stars, brands. Ticks confirmed earlier are carried over into the new menu.
 */
import { section, withTicksOf, type FilterEntry } from '@/booking/common/search/filterGroups';
import type { FilterMenuNode } from '@/components/filter';
import { locale } from '@/i18n/locale';
import type { HotelFilter, HotelListSummary } from './requests';

/**
 * A list that the summary lacks arrives as undefined, and the default then makes an empty section
 * of it.
 */
const group = (value: number, label: string, entries: readonly FilterEntry[] = []) => ({
  value,
  label,
  children: section(1, entries),
});

/** What the hotels of a search can be narrowed down by. */
const groupsOf = ({ Businesses, Prices, Stars, Brands }: HotelListSummary): FilterMenuNode[] => [
  group(
    1,
    locale.hotels_filter_position,
    Businesses?.map(({ Name, Code }) => ({ label: Name, value: Code })),
  ),
  group(
    2,
    locale.hotels_filter_prices,
    Prices?.map(({ Label, ...value }) => ({ label: Label, value })),
  ),
  group(
    3,
    locale.hotels_filter_stars,
    Stars?.map(({ Label, Star }) => ({ label: Label, value: Star })),
  ),
  group(
    4,
    locale.hotels_filter_brands,
    Brands?.map(({ EName, ID }) => ({ label: EName, value: ID })),
  ),
];

const chosenIn = ({ children = [] }: FilterMenuNode) =>
  children.filter(({ checked, all }) => checked && !all);

/**
 * A value can be an object or a list, such as a price range, which === would tell apart even with
 * equal content.
 */
const isSame = (one: FilterMenuNode, other: FilterMenuNode) =>
  JSON.stringify(one.value) === JSON.stringify(other.value);

/** What was ticked can be seen, and taken back, also where a later search has no such hotel. */
export function hotelFilters(summary: HotelListSummary, confirmed: readonly FilterMenuNode[]) {
  const groups = groupsOf(summary).map((one, place) => {
    const { children = [] } = one;
    // With 5 stars ticked and a new summary that offers only 3 and 4, the entry for 5 is put
    // behind them.
    const others = chosenIn(confirmed[place] ?? one).filter(
      (entry) => !children.some((known) => isSame(known, entry)),
    );
    return { ...one, children: [...children, ...others] };
  });
  return confirmed.length ? withTicksOf(confirmed, groups) : groups;
}

/** The ticks as the server takes them. */
export function filterOf(groups: readonly FilterMenuNode[]): HotelFilter {
  // The names follow the order in groupsOf; a group moved there has to move here, too.
  const [Locations, Ranges, Stars, Brands] = groups.map((one) =>
    chosenIn(one).map(({ value }) => value),
  );
  // One entry can stand for several stars: ticks on 5 and [4, 5] flatten to 5, 4, 5, and the set
  // leaves 5, 4.
  return {
    Location: { Locations: Locations as string[] },
    Price: { Ranges: Ranges as HotelFilter['Price']['Ranges'] },
    Star: { Stars: [...new Set((Stars as (number | number[])[]).flat())] },
    Brand: { Brands: Brands as (number | string)[] },
  };
}
