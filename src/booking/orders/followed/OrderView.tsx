/*
 * Draws a whole order from top to bottom: title, then flights, trains, hotels, cars, insurance and
 * visa, and the contact last. The lines are sorted by kind first, so their order on the page
 * follows the kinds and not the order's own list.
 */
import { observer } from 'mobx-react-lite';
import { sortIntoBlocks } from './blocks';
import { FlightBlock } from './FlightBlock';
import { HotelBlock } from './HotelBlock';
import { ContactBlock, TitleBlock } from './OrderBlocks';
import { CarBlock, InsuranceBlock, VisaBlock } from './OtherBlocks';
import type { OrderDetail } from './records';
import { TrainBlock } from './TrainBlock';

interface Props {
  order: OrderDetail;
  /**
   * Handed on to the flight blocks, the one kind that needs it here.
   */
  getAirportName: (code: string | undefined) => string;
}

/** An order, sorted by what was booked. */
export const OrderView = observer(({ order, getAirportName }: Props) => {
  // Sorted anew on each render, so the blocks follow the order without a copy in state.
  const blocks = sortIntoBlocks(order);
  // Insurance and visa show one block each, from the first line of their kind; an empty list
  // leaves the block out.
  const [insurance] = blocks.insureInfo;
  const [visa] = blocks.visaInfo;
  return (
    <>
      <TitleBlock order={order} />
      {blocks.flightInfo.map((line, index) => (
        <FlightBlock key={index} line={line} getAirportName={getAirportName} />
      ))}
      {blocks.trainInfo.map((line, index) => (
        <TrainBlock key={index} line={line} />
      ))}
      {blocks.hotelInfo.map((line, index) => (
        <HotelBlock key={index} line={line} phone={order.Passengers[0]?.ContactMobile} />
      ))}
      {blocks.carInfo.map((line, index) => (
        <CarBlock key={index} line={line} travellers={order.Passengers} />
      ))}
      {insurance && <InsuranceBlock line={insurance} />}
      {visa && <VisaBlock line={visa} />}
      <ContactBlock order={order} />
    </>
  );
});
