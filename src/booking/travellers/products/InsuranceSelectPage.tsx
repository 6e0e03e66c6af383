/*
 * Offers insurance for an order: plans fetched for the journey when `ticketType` is 1, otherwise
 * the one product from the settings. Both ways use the same choice page, which makes a selection
 * from the days and the number of people. Confirming hands `refresh` the travellers of each leg
 * together with that selection, or without one.
 */
import { observer } from 'mobx-react-lite';
import type { AirSummary } from '@/booking/common/flights';
import type { InsuranceSelection, InsuredTraveller } from '@/booking/common/order/addOns';
import { bookingSettings } from '@/booking/common/settings';
import type { Employee, Passenger } from '@/booking/common/travellers/travellers';
import type { HostProps } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import {
  domesticSelection,
  fetchPlans,
  insuredTravellers,
  isPlanOf,
  planSelection,
} from './insurance';
import { firstPlace, journeyRequest, travelDays, type SearchedJourney } from './journey';
import { ProductChoicePage } from './ProductChoicePage';
import type { ProductLook } from './ProductText';

interface Props extends HostProps {
  param: SearchedJourney;
  /** Everybody on the order. */
  passengers: readonly (Employee | Passenger)[];
  /** The flight of each leg, an `AirSummary`; for an order of trains the train. */
  selectedFlights: readonly object[];
  /** 3 for an order of trains. */
  productType?: 3;
  /** What this page has handed back before: who was ticked on which leg, and the insurance. */
  insuranceResult?: readonly (readonly InsuredTraveller[])[] | null;
  productInsure?: InsuranceSelection | null;
  /** Without a selection the order shall have no insurance. */
  refresh: (travellers: InsuredTraveller[][], selection?: InsuranceSelection) => void;
}

/** Adds insurance to an order of flights or trains. */
export const InsuranceSelectPage = (props: Props) =>
  props.param.ticketType === 1 ? <PlansAbroad {...props} /> : <DomesticInsurance {...props} />;

const isFlight = (one: object): one is AirSummary => 'Segment' in one;

/**
 * Leaves out whatever has no `Segment`, so it can be shorter than the journey; legs are therefore
 * counted on `selectedFlights`.
 */
const flightsOf = ({ selectedFlights }: Props) => selectedFlights.filter(isFlight);

/**
 * Counts everybody on the order, whoever is ticked on a leg: two passengers and one employee make
 * 3.
 */
const insuredBy = (props: Props) => ({
  days: travelDays(props.param, flightsOf(props)),
  travellers: props.passengers.length,
});

/**
 * One list for each leg, built with the ticks handed back before; without any it starts from an
 * empty array.
 */
const travellersOf = ({ passengers, selectedFlights, insuranceResult }: Props) =>
  insuredTravellers(passengers, selectedFlights.length, insuranceResult ?? []);

/** There is one, which everybody knows. */
const DomesticInsurance = observer((props: Props) => {
  const { productType, selectedFlights, productInsure, refresh } = props;
  const { ProductPrice } = bookingSettings.domesticInsuranceProduct;
  const isByTrain = productType === 3;
  const look: ProductLook = {
    name: isByTrain ? locale.trains_insurance : locale.booking_air_accident_insurance,
    prices: [locale.adult, locale.children].map((who) => [
      ProductPrice,
      locale.booking_paragraph,
      who,
    ]),
    note: isByTrain
      ? undefined
      : `${locale.booking_from_take_off_to_landing_all_the_way_for_you_to_guard}！`,
  };
  // With a single product an earlier selection can only be that one, so `isEarlier` compares
  // nothing.
  return (
    <ProductChoicePage
      title={locale.booking_insurance_products}
      known={ONE}
      look={() => look}
      earlier={productInsure}
      isEarlier={() => true}
      selectionOf={() => domesticSelection(selectedFlights.length, insuredBy(props))}
      onConfirm={(selection) => refresh(travellersOf(props), selection)}
    />
  );
});

/**
 * Outside the component, so that each render passes the same array. It may stand below its use,
 * since the component reads it only when it renders.
 */
const ONE = [bookingSettings.domesticInsuranceProduct];

const PlansAbroad = observer((props: Props) => {
  const { param, productInsure, refresh } = props;
  const flights = flightsOf(props);
  return (
    <ProductChoicePage
      title={locale.booking_insurance_products}
      load={(signal) =>
        fetchPlans(
          { ...journeyRequest(param, flights), DestinationIataCode: firstPlace(param, flights) },
          signal,
        )
      }
      look={({ ProductName, Premium, ChildPremium }) => ({
        name: ProductName,
        prices: [
          [Premium, locale.adult, locale.booking_share],
          [ChildPremium, locale.children, locale.booking_share],
        ],
      })}
      earlier={productInsure}
      isEarlier={isPlanOf}
      selectionOf={(plan) => planSelection(plan, insuredBy(props))}
      onConfirm={(selection, isPressed) => {
        // A press ticks the product for everybody, or for nobody.
        const ticks = isPressed && { checked: !!selection };
        // Without a press `ticks` is falsy and spreading it adds nothing, so the earlier ticks
        // stand. With a press, two legs of three travellers give six entries, all with `checked`
        // true if a plan is selected and false if none is.
        const legs = travellersOf(props);
        refresh(
          legs.map((leg) => leg.map((one) => ({ ...one, ...ticks }))),
          selection,
        );
      }}
    />
  );
});
