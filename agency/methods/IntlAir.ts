import { text } from '../fields';
import { bookingClass } from '../flights/fares';
import { ticketRules } from '../flights/ticketRules';
import { rest, type Methods } from '../method';
import { refuse } from '../refusal';

export const IntlAir: Methods = {
  /** For refunds and changes of a fare. Its lines are parted by a backslash and an n. */
  FlightShoppingTerms: rest({ Agency: text, ABFareId: text }, ({ ABFareId }) => {
    const [, letter] = /^AB.+-([A-Z])[^-]+$/.exec(ABFareId) ?? refuse('没有这个票价');
    const rules = ticketRules(bookingClass(letter!).DiscountRate);
    return { TermText: rules.replaceAll('<br />', String.raw`\n`) };
  }),
};
