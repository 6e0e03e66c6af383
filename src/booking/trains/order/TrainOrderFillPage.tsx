/*
 * Shows an order of train tickets in one of three ways: to be filled in, to be looked over once
 * more, or as a change of tickets already bought. The filling step opens this same page again and
 * hands over its store, so the last step shows what was entered without copying it. These two
 * share their sections, which the last one shows read-only. A change has a single step, with just
 * the new train and the tickets to be exchanged.
 */
import { observer } from 'mobx-react-lite';
import { Product } from '@/booking/common/codes';
import { BusinessTripSection } from '@/booking/common/form/BusinessTripSection';
import { ContactSection, RemarkSection } from '@/booking/common/form/NoteSections';
import { OrderBar, OrderFormPage, SignInFirst } from '@/booking/common/form/OrderFormPage';
import { FillingStep, LastStep } from '@/booking/common/form/OrderSteps';
import { TravellerSections } from '@/booking/common/form/TravellerSections';
import { useOrderStore, type Filled } from '@/booking/common/form/useOrderStore';
import { CONTACT } from '@/booking/common/show/ContactCard';
import { locale } from '@/i18n/locale';
import type { TrainOrderProps } from '../pages';
import { ClassLine } from '../show/ClassLine';
import { TrainCard } from '../show/TrainCard';
import { AddOnSection } from './AddOnSection';
import { ChangedTickets } from './ChangedTickets';
import { rulesOf } from './orderProblem';
import { TrainBookingStore } from './TrainBookingStore';
import { arrivalTime, departureTime, priceOf, type ChosenTrain } from './trainOrder';
import { useChanging, useConfirming, useOrdering } from './useNextStep';

/**
 * Steps can rely on a store. The page itself can't, as it is first opened without one.
 */
type StepProps = TrainOrderProps & Filled<TrainBookingStore>;
type Props = TrainOrderProps & Partial<Filled<TrainBookingStore>>;

/** Makes an order of seats on a train, in two steps; or exchanges tickets for them. */
export function TrainOrderFillPage(props: Props) {
  // A store among the props means that `useConfirming` opened the page from the filling step.
  const isLast = !!props.store;
  // A new store is made from the signed-in user, so until there is one the page can only ask to
  // sign in.
  const store = useOrderStore(props.store, (user) => new TrainBookingStore(props, user));
  if (!store) return <SignInFirst navigator={props.navigator} />;
  // A change is tested first, as it has no second step. The steps are components defined outside
  // this function, so their identity stays the same between renders and React keeps their state.
  const Step = store.change ? ChangeStep : isLast ? ConfirmStep : FillStep;
  return <Step {...props} store={store} />;
}

/**
 * `props` is what remains without the store; `useConfirming` adds the store again when it opens
 * the next page.
 */
const FillStep = ({ store, ...props }: StepProps) => (
  <FillingStep store={store} navigator={props.navigator} onNext={useConfirming(props, store)}>
    <Sections store={store} />
  </FillingStep>
);

const ConfirmStep = ({ store, navigator }: StepProps) => (
  <LastStep
    store={store}
    navigator={navigator}
    lastText={locale.trains_submit}
    onNext={useOrdering(store)}
  >
    <Sections readOnly store={store} />
  </LastStep>
);

/** All that an order holds. Each section watches for itself what it shows. */
const Sections = ({ store, readOnly }: Pick<StepProps, 'store'> & { readOnly?: boolean }) => {
  // While filling in, `readOnly` is undefined, which leaves the sections open to edits.
  const section = { form: store, readOnly };
  return (
    <>
      <OrderedTrain {...store.chosen} />
      <BusinessTripSection {...section} />
      <TravellerSections
        {...section}
        rules={rulesOf(store)}
        choice={{ productType: Product.train }}
      />
      <AddOnSection store={store} readOnly={readOnly} />
      <ContactSection {...section} title={locale.booking_contact_information} labels={CONTACT} />
      <RemarkSection {...section} />
    </>
  );
};

/**
 * The props are the chosen train itself, spread from `store.chosen`, so they can go whole to the
 * functions for times and price. The price shown is that of one ticket, without the service fee.
 */
const OrderedTrain = observer((chosen: ChosenTrain) => {
  const { detail, data } = chosen;
  return (
    <TrainCard
      train={{
        code: detail.train_code,
        from: detail.from_station,
        to: detail.arrive_station,
        departure: departureTime(chosen),
        arrival: arrivalTime(chosen),
        minutes: detail.cost_time,
      }}
    >
      <ClassLine name={data.type} price={priceOf(chosen)} />
    </TrainCard>
  );
});

/**
 * `orderDetail!` holds because the store has `change` only where it was made from props with both
 * `toChange` and `orderDetail`.
 */
const ChangeStep = observer(({ store, navigator, orderDetail }: StepProps) => (
  <OrderFormPage
    title={locale.change_changeTicket}
    navigator={navigator}
    bar={<OrderBar store={store} onNext={useChanging(store)} />}
  >
    <OrderedTrain {...store.chosen} />
    <ChangedTickets order={orderDetail!} seatClass={store.chosen.data.type} />
  </OrderFormPage>
));
