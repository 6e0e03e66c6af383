import { Product } from '@/booking/common/codes';
import { locale } from '@/i18n/locale';
import { clock } from '@/i18n/times';
import { CabinInfo } from '@/net/services/CabinInfo';
import type { JourneyFlight, JourneyInfo, JourneyTrain } from '@/net/services/JourneyInfo';
import type { SimOrder } from './requests';

interface Stop {
  name: string;
  note: string;
}

/** A trip as its card shows it. */
export interface ShownTrip {
  departure: string;
  from: Stop;
  to: Stop;
  /** Columns of lines; empty ones are not drawn. */
  facts: string[][];
}

function flight(one: JourneyFlight, { ElapsedTime, DepartureDate }: JourneyInfo, order?: SimOrder) {
  const airline = order?.Ticket?.Segments[0]?.Flights[0]?.MarketingAirline.ShortName ?? '';
  // English words need a blank between them.
  const join = (...parts: unknown[]) => parts.join(locale.lang === 'EN' ? ' ' : '');
  const aircraft = one.AirEquipmentType && join(locale.aircraftType, one.AirEquipmentType);
  const count = order && join(locale.passenger, order.Passengers.length, locale.people);
  return {
    departure: one.TakeOffDate ?? DepartureDate,
    from: {
      name: clock(one.TakeOffDate),
      note: (one.DepartureAirportName ?? '') + (one.DepartureTerminal ?? ''),
    },
    to: {
      name: clock(one.ArrivalDate),
      note: (one.ArrivalAirportName ?? '') + (one.ArrivalTerminal ?? ''),
    },
    facts: [
      [`${airline} ${one.FlightNr ?? ''}`.trim(), ElapsedTime],
      [aircraft ?? '', one.Distance ? `${one.Distance}km` : ''],
      [join(CabinInfo.getCabinName(one.CabinClass), one.CabinCode ?? '').trim(), count ?? ''],
    ],
  };
}

const train = (one: JourneyTrain, { DepartureDate }: JourneyInfo) => ({
  departure: one.DepartureDate ?? DepartureDate,
  from: { name: one.DepartureTrainStationName ?? '', note: clock(one.DepartureDate) },
  to: { name: one.ArrivalTrainStationName ?? '', note: clock(one.ArrivalDate) },
  facts: [[one.TrainNr ?? ''], [one.CabinCode ?? ''], [one.Seat ?? '']],
});

/** What the journey itself tells is enough; the order adds who sells the flight and for how many. */
export function shownTrip(journey: JourneyInfo, order?: SimOrder): ShownTrip {
  if (journey.ProductCategoryID === Product.train) return train(journey.Trains[0] ?? {}, journey);
  // `Flights` may hold those of the whole order, the way out among them.
  const next = journey.Flights.find(({ SeqNr }) => SeqNr === journey.SeqNr) ?? journey.Flights[0];
  return flight(next ?? {}, journey, order);
}
