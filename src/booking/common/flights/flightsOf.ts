import type { AirSummary } from '.';

/** One after the other, where somebody changes planes. */
export const flightsOf = ({ Segment }: Pick<AirSummary, 'Segment'>) =>
  Segment.ClassAvail.map(({ Flight }) => Flight);
