/** The state of a traveller's ticket; only one that holds can be changed or given back. */
export const Ticket = {
  none: 0,
  changing: 17,
  changed: 18,
  refunding: 19,
  holds: 22,
  refunded: 32,
};

/** A ticket still holds while the one that will take its place is not issued. */
export const HOLDING = [Ticket.holds, Ticket.changing];
