/*
 * Puts the cards of an order in their fixed sequence, from its status down to the contact. Each
 * product card gets the full list of orders and picks its own kind, so a kind that wasn't booked
 * simply leaves no card.
 */
import { observer } from 'mobx-react-lite';
import type { MergedTrade } from '@/booking/common/trade/mergedTrade';
import { AddOnCards } from './AddOnCards';
import { Contact } from './Contact';
import { FlightCard } from './FlightCard';
import { HotelCards } from './HotelCards';
import { OrderHead } from './OrderHead';
import { TrainCards } from './TrainCards';

interface Props {
  trade: MergedTrade;
  /** What the order has come to. */
  StatusName: string;
}

/** All that was booked, with whoever travels. */
export const OrderView = observer(({ trade, StatusName }: Props) => (
  <>
    <OrderHead trade={trade} StatusName={StatusName} />
    <FlightCard orders={trade.Orders} />
    <TrainCards orders={trade.Orders} />
    <HotelCards orders={trade.Orders} />
    <AddOnCards orders={trade.Orders} />
    <Contact trade={trade} />
  </>
));
