import type { Product } from './submittedOrder';

const isOn =
  (flight: string) =>
  ({ TicketDetails = [] }: Product) =>
    TicketDetails.some((one) => one.MarketingAirline + one.FlightNr === flight);

// So that people can see how it looks: on these flights something always goes wrong.
export const losesSeats = isOn('CA4307');
export const refusesChanges = isOn('HU7808');
export const refusesRefunds = isOn('MU5302');
