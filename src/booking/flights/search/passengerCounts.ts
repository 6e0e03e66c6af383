/** How many fly privately. */
export interface PassengerCounts {
  adults: number;
  children: number;
}

/** In one booking. */
const MOST = 9;
const CHILDREN_FOR_EACH_ADULT = 2;

const isAllowed = ({ adults, children }: PassengerCounts) =>
  adults >= 1 &&
  children >= 0 &&
  adults + children <= MOST &&
  children <= CHILDREN_FOR_EACH_ADULT * adults;

/** The counts with one more or less of a kind; nothing where that isn't allowed. */
export function changedCount(counts: PassengerCounts, kind: keyof PassengerCounts, step: 1 | -1) {
  const changed = { ...counts, [kind]: counts[kind] + step };
  return isAllowed(changed) ? changed : undefined;
}
