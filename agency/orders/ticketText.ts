import type { ProductOrder } from './bookedOrder';

const CARRIAGE = '05';

/** The ticket of a product's traveller; that of a train also names the seat. */
export function ticketText({ TrainDetails, PSOPassengers }: ProductOrder, place: number) {
  const { TicketNr } = PSOPassengers[place]!;
  // Orders have the seats in one piece: 1A2F.
  const seat = TrainDetails?.[0]?.Seat?.match(/\d+[A-Z]/g)?.[place];
  return TicketNr && seat ? `${TicketNr} ${CARRIAGE}车厢${seat.padStart(3, '0')}号` : TicketNr;
}
