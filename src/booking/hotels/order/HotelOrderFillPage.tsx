import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { BusinessTripSection } from '@/booking/common/form/BusinessTripSection';
import { CouponRow } from '@/booking/common/form/CouponRow';
import { RemarkSection } from '@/booking/common/form/NoteSections';
import { OrderBar, OrderFormPage, SignInFirst } from '@/booking/common/form/OrderFormPage';
import { useFormCheck } from '@/booking/common/form/useFormCheck';
import { PaymentCard } from '@/booking/common/show/PaymentCard';
import { locale } from '@/i18n/locale';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import type { HotelOrderProps } from '../pages';
import { AgreementSection } from './AgreementSection';
import { HotelContact, RoomsSection } from './GuestSections';
import { HotelOrderStore } from './HotelOrderStore';
import { InvoiceCard } from './InvoiceCard';
import { OrderStay } from './OrderStay';
import { PriceChange } from './PriceChange';
import { useConfirming, useOrdering } from './useNextStep';
import { WishesCard } from './WishesCard';

interface Props extends HotelOrderProps {
  /** What was filled in, to be shown once more before it is sent. */
  store?: HotelOrderStore;
}

interface StepProps extends HotelOrderProps {
  store: HotelOrderStore;
}

function newStore(props: Props) {
  const user = bookingUser();
  return user && new HotelOrderStore(props, user);
}

/** Makes an order of rooms at a rate that was checked, in two steps. */
export function HotelOrderFillPage(props: Props) {
  const [store] = useState(() => props.store ?? newStore(props));
  const isLast = !!props.store;
  useEffect(() => {
    const AccessURL = isLast ? '订单确认页' : '填写订单资料页';
    analytics({ AccessURL, PageTypeCode: 'I', PageFunctionCode: 'OT' });
    // The first step lies below the last one and goes on.
    if (isLast || !store) return undefined;
    void store.lists.reload();
    return () => store.lists.clear();
  }, [store, isLast]);
  if (!store) return <SignInFirst navigator={props.navigator} />;
  const Step = isLast ? ConfirmStep : FillStep;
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
      <PriceChange shown={props.shownPrice} now={props.data.AveragePrice} />
      <Sections store={store} />
      <AgreementSection {...props} />
    </OrderFormPage>
  );
});

const ConfirmStep = observer(({ store, navigator }: StepProps) => {
  const order = useOrdering(store);
  return (
    <OrderFormPage
      title={locale.booking_confirmation_data}
      navigator={navigator}
      bar={<OrderBar isLast store={store} onNext={order} />}
    >
      {!store.param.isPrivate && <PaymentCard terms={store.business} />}
      <Sections readOnly store={store} />
    </OrderFormPage>
  );
});

/** Kinds of goods and their parts, as coupons know them. */
const HOTELS = { goodTypeCode: 'H', subGoodCode: 0 };

/** All that an order holds. Each section watches for itself what it shows. */
const Sections = ({ store, readOnly }: Pick<StepProps, 'store'> & { readOnly?: boolean }) => {
  const section = { form: store, readOnly };
  return (
    <>
      <OrderStay {...store.chosen} />
      <RoomsSection store={store} readOnly={readOnly} />
      {!readOnly && <WishesCard store={store} />}
      <BusinessTripSection isHotel {...section} />
      <CouponRow
        {...section}
        purchase={() => ({ ...HOTELS, price: store.chosen.data.TotalAmount })}
      />
      <HotelContact store={store} readOnly={readOnly} />
      <InvoiceCard store={store} readOnly={readOnly} />
      <RemarkSection {...section} />
    </>
  );
};
