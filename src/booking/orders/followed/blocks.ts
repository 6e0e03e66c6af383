import { OrderOrigin, OrderState, Product } from '@/booking/common/codes';
import type { Line, OrderDetail } from './records';

type LineTraveller = Line['PSOPassengers'][number];

/** `visible` says of a traveller, and of a line with any such, that no later order took over. */
interface Seen {
  visible: boolean;
}
export type ShownTraveller = LineTraveller & Seen;
export interface ShownLine extends Omit<Line, 'PSOPassengers'>, Seen {
  PSOPassengers: ShownTraveller[];
}

/** The products of an order by what they are. */
interface Blocks {
  flightInfo: ShownLine[];
  trainInfo: ShownLine[];
  hotelInfo: ShownLine[];
  carInfo: ShownLine[];
  insureInfo: ShownLine[];
  visaInfo: ShownLine[];
}

const tickets: readonly unknown[] = [
  Product.train,
  Product.domesticFlight,
  Product.internationalFlight,
];
/** Nothing came of these. */
const failed: readonly unknown[] = [
  OrderState.refused,
  OrderState.cancelled,
  OrderState.reservationFailed,
  OrderState.changeFailed,
];

/** A change or refund takes its travellers over from what was booked before for the same trip. */
const takesOver = ({ ProductCategoryID, CustomerDocStatusID, PSOTypeID }: Line) =>
  PSOTypeID !== undefined &&
  PSOTypeID !== OrderOrigin.booked &&
  tickets.includes(ProductCategoryID) &&
  !failed.includes(CustomerDocStatusID);

/** The products with all that the order knows of their travellers, and who of these still counts. */
function shownLines({ ProductSalesOrders, Passengers }: OrderDetail): ShownLine[] {
  const complete = (traveller: LineTraveller): LineTraveller => {
    const { PassengerIndex } = traveller;
    const known =
      PassengerIndex !== undefined &&
      Passengers.find((one) => one.PassengerIndex === PassengerIndex);
    return { ...traveller, ...known };
  };
  const lines = ProductSalesOrders.map((line) => ({
    ...line,
    PSOPassengers: line.PSOPassengers.map(complete),
  }));
  return lines.map((line, index) => {
    const takenOver = lines
      .slice(index + 1)
      .filter((later) => later.Intro === line.Intro && takesOver(later))
      .flatMap(({ PSOPassengers }) => PSOPassengers.map(({ PassengerName }) => PassengerName));
    const PSOPassengers = line.PSOPassengers.map((one) => ({
      ...one,
      visible: !one.PassengerName || !takenOver.includes(one.PassengerName),
    }));
    return { ...line, PSOPassengers, visible: PSOPassengers.some(({ visible }) => visible) };
  });
}

/** What a line is, its details tell; other products, such as day trips, have no block. */
function blockOf(line: ShownLine): keyof Blocks | undefined {
  if (line.TicketDetails.length) return 'flightInfo';
  if (line.HotelDetails.length) return 'hotelInfo';
  if (line.TrainDetails.length) return 'trainInfo';
  if (line.InsuranceDetails.length) return 'insureInfo';
  if (line.VisaDetails.length) return 'visaInfo';
  return line.ProductCategoryID === Product.carHire ? 'carInfo' : undefined;
}

/** Within a block, lines of one category stay together. */
export function sortIntoBlocks(order: OrderDetail): Blocks {
  const lines = shownLines(order);
  const categories = [...new Set(lines.map(({ ProductCategoryID }) => ProductCategoryID))];
  const sorted = categories.flatMap((category) =>
    lines.filter(({ ProductCategoryID }) => ProductCategoryID === category),
  );
  const block = (name: keyof Blocks) => sorted.filter((line) => blockOf(line) === name);
  return {
    flightInfo: block('flightInfo'),
    trainInfo: block('trainInfo'),
    hotelInfo: block('hotelInfo'),
    carInfo: block('carInfo'),
    insureInfo: block('insureInfo'),
    visaInfo: block('visaInfo'),
  };
}
