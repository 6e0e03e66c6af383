import { makeAutoObservable, runInAction } from 'mobx';
import type { AirSummary } from '@/booking/common/flights';
import { flightsOf } from '@/booking/common/flights/flightsOf';
import type { priceRequest } from '@/booking/common/flights/priceCheck';
import { seatsLeft } from '@/booking/common/flights/seatsLeft';
import { verifyIntlPrice } from '@/booking/common/flights/verifyIntlPrice';
import { totalYuan } from '@/booking/common/money';
import type { CabinSelectProps } from '@/booking/common/screenProps';
import { locale } from '@/i18n/locale';
import { analytics } from '@/net/Analytics';
import { withBreaches } from '../fares/fares';
import { fetchTerms } from './requests';

type Journey = readonly AirSummary[];

/** Its last flight has the price of all. A row shows it with taxes, and the fewest seats on the way. */
function rowOf(key: string, journey: Journey) {
  const last = journey.at(-1)!;
  const [fare] = last.BerthList;
  // Not every flight tells its seats; those that do decide.
  const told = [...journey.flatMap(flightsOf), fare].flatMap((one) => one?.Seats || []);
  const seats = Math.min(...told.map((one) => seatsLeft(one)));
  if (!fare || !told.length || !seats) return [];
  const shown = {
    ...fare,
    Price: totalYuan([last.Price, last.Tax]),
    Seats: String(seats),
    Food: undefined,
    IsConformPolicy: true,
  };
  return [{ key, journey, last, fare: shown, brand: last.Brand ?? undefined }];
}
export type CabinOffer = ReturnType<typeof rowOf>[number];

function track({ IntlSegments, ...request }: ReturnType<typeof priceRequest>) {
  const Segments = IntlSegments.map(({ IntlFlights }) => ({ Flights: IntlFlights }));
  const MCheckPrice = { ...request, Segments };
  analytics({ AccessURL: '舱位选择', AccessModeID: 3, AirTicket: { MCheckPrice } });
}

/** What a chosen journey abroad can be had for, and the last look at it before it is ordered. */
export class IntlCabinChoiceStore {
  /** What the check of a price waits for. */
  loadingText = '';

  constructor(
    private readonly given: Pick<CabinSelectProps, 'data' | 'param' | 'selectedFlights'>,
  ) {
    makeAutoObservable<this, 'given'>(this, { given: false }, { autoBind: true });
  }

  /** The prices that can still be had. */
  get getDataSource() {
    return this.given.data().flatMap(({ key, source }) => rowOf(key, source));
  }

  /** For refunds and changes, as HTML. Nobody is held up by rules that can't be had. */
  async getFlightShoppingTerms({ last }: CabinOffer, signal: AbortSignal) {
    return (await fetchTerms(last, signal)) ?? locale.flights_rulesOfAirline;
  }

  /** The flights at what they cost now, as an order takes them; or why they can't be ordered. */
  async verifyPrice(offer: CabinOffer, signal: AbortSignal) {
    const { journey, last } = offer;
    this.loadingText = locale.flights_checkingPrice;
    // Asked at once: mostly they are there before the price is.
    const terms = this.getFlightShoppingTerms(offer, signal);
    const options = { signal, codes: last, onAsk: track };
    const checked = await verifyIntlPrice(this.given.param, journey, options);
    if (checked.problem) return checked;
    runInAction(() => (this.loadingText = locale.flights_fetchingRules));
    const Rule = await terms;
    const selectedFlights = checked.selectedFlights.map((flight, leg) => {
      const agreed = this.given.selectedFlights[leg]?.selectedCabin?.BreachPolicy;
      const fare = withBreaches({ ...flight.selectedCabin!, Rule }, agreed);
      return { ...flight, AgencyCode: last.AgencyCode, selectedCabin: fare, BerthList: [fare] };
    });
    return { ...checked, selectedFlights };
  }
}
