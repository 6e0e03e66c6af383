import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Product } from '@/booking/common/codes';
import { BusinessTripSection } from '@/booking/common/form/BusinessTripSection';
import { ContactSection, RemarkSection } from '@/booking/common/form/NoteSections';
import { OrderBar, OrderFormPage, SignInFirst } from '@/booking/common/form/OrderFormPage';
import { TravellerSections } from '@/booking/common/form/TravellerSections';
import { useFormCheck } from '@/booking/common/form/useFormCheck';
import { CONTACT } from '@/booking/common/show/ContactCard';
import { PaymentCard } from '@/booking/common/show/PaymentCard';
import { locale } from '@/i18n/locale';
import { bookingUser } from '@/net/bookingUser';
import type { TrainOrderProps } from '../pages';
import { ClassLine } from '../show/ClassLine';
import { TrainCard } from '../show/TrainCard';
import { AddOnSection } from './AddOnSection';
import { ChangedTickets } from './ChangedTickets';
import { ticketOn } from './ticketOn';
import { TrainBookingStore } from './TrainBookingStore';
import { arrivalTime, departureTime, priceOf, type ChosenTrain } from './trainOrder';
import { useChanging, useConfirming, useOrdering } from './useNextStep';

interface Props extends TrainOrderProps {
  /** What was filled in, to be shown once more before it is sent. */
  store?: TrainBookingStore;
}

interface StepProps extends TrainOrderProps {
  store: TrainBookingStore;
}

function newStore(props: Props) {
  const user = bookingUser();
  return user && new TrainBookingStore(props, user);
}

/** Makes an order of seats on a train, in two steps; or exchanges tickets for them. */
export function TrainOrderFillPage(props: Props) {
  const [store] = useState(() => props.store ?? newStore(props));
  const isLast = !!props.store;
  useEffect(() => {
    // The first step lies below the last one and goes on; tickets that change offer nothing to choose.
    if (isLast || !store || store.change) return undefined;
    void store.lists.reload();
    return () => store.lists.clear();
  }, [store, isLast]);
  if (!store) return <SignInFirst navigator={props.navigator} />;
  const Step = store.change ? ChangeStep : isLast ? ConfirmStep : FillStep;
  return <Step {...props} store={store} />;
}

const FillStep = observer(({ store, ...props }: StepProps) => {
  const { rows, press } = useFormCheck(store, useConfirming(props, store));
  return (
    <OrderFormPage
      title={locale.booking_fill_in_information}
      navigator={props.navigator}
      rows={rows}
      bar={<OrderBar store={store} onNext={press} />}
    >
      <Sections store={store} />
    </OrderFormPage>
  );
});

const ConfirmStep = observer(({ store, navigator }: StepProps) => {
  const order = useOrdering(store);
  return (
    <OrderFormPage
      title={locale.booking_confirmation_data}
      navigator={navigator}
      bar={<OrderBar isLast lastText={locale.trains_submit} store={store} onNext={order} />}
    >
      {!store.param.isPrivate && <PaymentCard terms={store.business} />}
      <Sections readOnly store={store} />
    </OrderFormPage>
  );
});

/** All that an order holds. Each section watches for itself what it shows. */
const Sections = ({ store, readOnly }: Pick<StepProps, 'store'> & { readOnly?: boolean }) => {
  const section = { form: store, readOnly };
  return (
    <>
      <OrderedTrain {...store.chosen} />
      <BusinessTripSection {...section} />
      <TravellerSections
        {...section}
        rules={{ ticket: ticketOn(store.chosen.data.type) }}
        choice={{ productType: Product.train }}
      />
      <AddOnSection store={store} readOnly={readOnly} />
      <ContactSection {...section} title={locale.booking_contact_information} labels={CONTACT} />
      <RemarkSection {...section} />
    </>
  );
};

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
