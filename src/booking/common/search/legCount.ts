import type { LegSearchRequest } from './request';

/** What `tripType` says. */
export const SEVERAL_LEGS = 2;

/** How many legs the form shows: a way back is part of the first one. */
export const legCount = ({
  tripType,
  departures,
}: Pick<LegSearchRequest, 'tripType' | 'departures'>) =>
  tripType === SEVERAL_LEGS ? departures.length || 1 : 1;
