/*
 * Decides which products run into trouble: those that lose their seats, and those whose changes or
 * refunds are refused. Some do so by a fixed flight or train number, others by what the flight,
 * train and room offers say. The exported checks combine small tests on a product, and missing
 * details count as no trouble.
 */
import { isGone } from '../flights/priceCheck';
import { findFlight } from '../flights/prices';
import { findTrain, lacksSeats } from '../trains/offers';
import { isLostRoom } from './offeredRooms';
import type { Product } from './submittedOrder';

const isOn =
  (flight: string) =>
  ({ TicketDetails = [] }: Product) =>
    TicketDetails.some((one) => one.MarketingAirline + one.FlightNr === flight);

/** The price check has told so already, to whoever has asked. */
const isSoldOut = ({ TicketDetails = [] }: Product) =>
  TicketDetails.some((one) => {
    const { MarketingAirline, FlightNr, DepartureAirport, ArrivalAirport } = one;
    return isGone(findFlight(MarketingAirline, FlightNr, DepartureAirport, ArrivalAirport).fate);
  });

const isTrainFull = ({ TrainDetails = [], PSOPassengers = [] }: Product) =>
  TrainDetails.some((one) => {
    const train = findTrain(one);
    // The seats must suffice for all passengers of the product together. A train that isn't found
    // doesn't count as full.
    return train && lacksSeats(train, one.CabinClass, PSOPassengers.length);
  });

// So that people can see how it looks: on these flights something always goes wrong.
export const losesSeats = (product: Product) =>
  isOn('CA4307')(product) || isSoldOut(product) || isTrainFull(product) || isLostRoom(product);
export const refusesChanges = (product: Product) => isOn('HU7808')(product) || isSoldOut(product);
const isOnTrain =
  (number: string) =>
  ({ TrainDetails = [] }: Product) =>
    TrainDetails.some(({ TrainNr }) => TrainNr === number);

export const refusesRefunds = (product: Product) =>
  isOn('MU5302')(product) || isOnTrain('G1305')(product);
