import { CARRIAGE } from '../trains/seating';
import type { ProductOrder } from './bookedOrder';

/** The ticket of a product's traveller; that of a train also names the seat. */
export function ticketText({ PSOPassengers }: ProductOrder, place: number) {
  const { TicketNr, Seat } = PSOPassengers[place]!;
  return Seat ? `${TicketNr} ${CARRIAGE}车厢${Seat}` : TicketNr;
}
