/*
 * Draws a flight order in one of three ways: a form to fill in, the same sections read-only for
 * confirming, or the exchange of issued tickets. The store in the props tells the steps apart:
 * without one a new store is made and the form is shown, with one it is the last step. Filling and
 * confirming share `Sections`, and the parts that show changing fares are observers of their own,
 * so that they follow the store when its flights are replaced. The hooks from `useNextStep` supply
 * what happens on going on.
 */
import { observer } from 'mobx-react-lite';
import { BusinessTripSection } from '@/booking/common/form/BusinessTripSection';
import { DeliverySection } from '@/booking/common/form/DeliverySection';
import { ContactSection, RemarkSection } from '@/booking/common/form/NoteSections';
import { OrderFormPage, SignInFirst } from '@/booking/common/form/OrderFormPage';
import { FillingStep, LastStep } from '@/booking/common/form/OrderSteps';
import { useFormCheck } from '@/booking/common/form/useFormCheck';
import { useOrderStore, useStepView, type Filled } from '@/booking/common/form/useOrderStore';
import { TravellerSections } from '@/booking/common/form/TravellerSections';
import { shownPriceOf } from '@/booking/common/flights/shownPrice';
import type { FlightOrderProps } from '@/booking/common/screenProps';
import { PaymentCard } from '@/booking/common/show/PaymentCard';
import { PriceBar } from '@/booking/common/show/PriceBar';
import { PriceChange } from '@/booking/common/show/PriceChange';
import { locale } from '@/i18n/locale';
import { AddOnSection } from './AddOnSection';
import { AgreementSection } from './AgreementSection';
import { ChangedTickets } from './ChangedTickets';
import { CouponSection } from './CouponSection';
import { FlightOrderStore } from './FlightOrderStore';
import { OrderedFlights } from './OrderedFlights';
import { rulesOf } from './orderProblem';
import { ProductSection } from './ProductSection';
import { changedAge } from './ticketPrices';
import { useChanging, useConfirming, useOrdering } from './useNextStep';

type StepProps = FlightOrderProps & Filled<FlightOrderStore>;
/**
 * The page may come without a store, which marks the first step; the steps themselves can rely on
 * having one.
 */
type Props = FlightOrderProps & Partial<Filled<FlightOrderStore>>;

/** Makes an order of chosen flights, in two steps; or exchanges issued tickets for them. */
export function FlightOrderPage(props: Props) {
  const isLast = !!props.store;
  useStepView(isLast);
  const store = useOrderStore(props.store, (user) => new FlightOrderStore(props, user));
  if (!store) return <SignInFirst navigator={props.navigator} />;
  // An exchange is asked about first, so it has a single step whatever `isLast` says. Each step is
  // a component of its own because each calls different hooks, which may not be switched within
  // one component.
  const Step = store.change ? ChangeStep : isLast ? ConfirmStep : FillStep;
  return <Step {...props} store={store} />;
}

const FillStep = ({ store, ...props }: StepProps) => (
  <FillingStep store={store} navigator={props.navigator} onNext={useConfirming(props, store)}>
    <FareChange {...props} store={store} />
    <Sections {...props} store={store} />
    <AgreementSection {...props} />
  </FillingStep>
);

/**
 * Neither the change of fare nor the agreements are repeated here; they belong to the filling
 * step.
 */
const ConfirmStep = (props: StepProps) => (
  <LastStep store={props.store} navigator={props.navigator} onNext={useOrdering(props.store)}>
    <Sections readOnly {...props} />
  </LastStep>
);

/** All that an order holds. Each section watches for itself what it shows. */
const Sections = (props: StepProps & { readOnly?: boolean }) => {
  const { store, readOnly } = props;
  // The shared booking sections know the store as `form`, while those of flights take it as
  // `store`.
  const section = { form: store, readOnly };
  return (
    <>
      <CheckedFlights {...props} />
      <BusinessTripSection {...section} />
      <TravellerSections {...section} rules={rulesOf(store)} />
      <AddOnSection {...props} />
      <ProductSection store={store} readOnly={readOnly} />
      <CouponSection {...props} />
      <FlightContact {...section} />
      <DeliverySection {...section} />
      <RemarkSection {...section} />
    </>
  );
};

/** At what they cost by now. */
const CheckedFlights = observer(({ store, param }: StepProps) => (
  <OrderedFlights param={param} selectedFlights={[...store.selectedFlights]} />
));

const FareChange = observer(({ store, param, shownPrice }: StepProps) => {
  // Without an earlier price there is nothing to compare; a price of 0 would still be compared.
  // The present price is worked out again when the store takes over new flights, as it does once
  // the fares of children are known.
  if (shownPrice === undefined) return null;
  return (
    <PriceChange
      shown={shownPrice}
      now={shownPriceOf(store.selectedFlights, param.ticketType)}
      dearer={locale.flights_dearer}
      cheaper={locale.flights_cheaper}
    />
  );
});

/** An itinerary that comes by e-mail needs an address. */
const FlightContact = observer(
  ({ form, readOnly }: { form: FlightOrderStore; readOnly?: boolean }) => (
    <ContactSection
      form={form}
      readOnly={readOnly}
      needsEmail={form.needItinerary && form.deliveryType === 3}
    />
  ),
);

/**
 * Who travels can't be edited here: the passengers are those of the picked tickets. `orderDetail`
 * may be asserted, since the store has a `change` only if its props brought both `toChange` and
 * `orderDetail`.
 */
const ChangeStep = observer(({ store, ...props }: StepProps) => {
  const { rows, press } = useFormCheck(store, useChanging(store, props.orderDetail!));
  return (
    <OrderFormPage
      title={locale.change_changeTicket}
      navigator={props.navigator}
      rows={rows}
      bar={<PriceBar hide onClick={press} />}
    >
      <FareChange {...props} store={store} />
      <PaymentCard terms={store.business} />
      <OrderedFlights {...props} age={changedAge(props.orderDetail!)} />
      <ChangedTickets order={props.orderDetail!} wanted={props.selectedFlights[0]!} />
      <DeliverySection form={store} />
      <AgreementSection {...props} />
    </OrderFormPage>
  );
});
