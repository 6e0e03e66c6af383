import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { BusinessTripSection } from '@/booking/common/form/BusinessTripSection';
import { DeliverySection } from '@/booking/common/form/DeliverySection';
import { ContactSection, RemarkSection } from '@/booking/common/form/NoteSections';
import { OrderBar, OrderFormPage, SignInFirst } from '@/booking/common/form/OrderFormPage';
import { useFormCheck } from '@/booking/common/form/useFormCheck';
import { TravellerSections } from '@/booking/common/form/TravellerSections';
import type { FlightOrderProps } from '@/booking/common/screens';
import { PaymentCard } from '@/booking/common/show/PaymentCard';
import { PriceBar } from '@/booking/common/show/PriceBar';
import { locale } from '@/i18n/locale';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import { AddOnSection } from './AddOnSection';
import { AgreementSection } from './AgreementSection';
import { ChangedTickets } from './ChangedTickets';
import { CouponSection } from './CouponSection';
import { FlightOrderStore } from './FlightOrderStore';
import { OrderedFlights } from './OrderedFlights';
import { rulesOf } from './orderProblem';
import { ProductSection } from './ProductSection';
import { useChanging, useConfirming, useOrdering } from './useNextStep';

interface Props extends FlightOrderProps {
  /** What was filled in, to be shown once more before it is sent. */
  store?: FlightOrderStore;
}

interface StepProps extends FlightOrderProps {
  store: FlightOrderStore;
}

function newStore(props: Props) {
  const user = bookingUser();
  return user && new FlightOrderStore(props, user);
}

/** Makes an order of chosen flights, in two steps; or exchanges issued tickets for them. */
export function FlightOrderPage(props: Props) {
  const [store] = useState(() => props.store ?? newStore(props));
  const isLast = !!props.store;
  useEffect(() => {
    const AccessURL = isLast ? '订单确认页' : '填写订单资料页';
    analytics({ AccessURL, PageTypeCode: 'I', PageFunctionCode: 'OT' });
    // The first step lies below the last one and goes on.
    return isLast ? undefined : store?.start();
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
      <Sections {...props} store={store} />
      <AgreementSection {...props} />
    </OrderFormPage>
  );
});

const ConfirmStep = observer(({ store, ...props }: StepProps) => {
  const order = useOrdering(store);
  return (
    <OrderFormPage
      title={locale.booking_confirmation_data}
      navigator={props.navigator}
      bar={<OrderBar isLast store={store} onNext={order} />}
    >
      {!props.param.isPrivate && <PaymentCard terms={store.business} />}
      <Sections readOnly {...props} store={store} />
    </OrderFormPage>
  );
});

/** All that an order holds. Each section watches for itself what it shows. */
const Sections = (props: StepProps & { readOnly?: boolean }) => {
  const { store, param, selectedFlights, readOnly } = props;
  const section = { form: store, readOnly };
  return (
    <>
      <OrderedFlights param={param} selectedFlights={selectedFlights} />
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

/** Whoever gets his itinerary by e-mail has to give an address. */
const FlightContact = observer(
  ({ form, readOnly }: { form: FlightOrderStore; readOnly?: boolean }) => (
    <ContactSection
      form={form}
      readOnly={readOnly}
      needsEmail={form.needItinerary && form.deliveryType === 3}
    />
  ),
);

const ChangeStep = observer(({ store, ...props }: StepProps) => {
  const { rows, press } = useFormCheck(store, useChanging(store));
  return (
    <OrderFormPage
      title={locale.change_changeTicket}
      navigator={props.navigator}
      rows={rows}
      bar={<PriceBar hide onClick={press} />}
    >
      <PaymentCard terms={store.business} />
      <OrderedFlights {...props} />
      <ChangedTickets order={props.orderDetail!} />
      <DeliverySection form={store} />
      <AgreementSection {...props} />
    </OrderFormPage>
  );
});
