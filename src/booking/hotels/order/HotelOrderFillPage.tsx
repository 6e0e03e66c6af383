/*
 * Shows an order of rooms in two steps that share one store. Without a store in its props the page
 * makes one for the signed-in user and shows the form; with the store of the first step it shows
 * the same sections read-only. The first step goes on through useConfirming, the last one through
 * useOrdering.
 */
import { BusinessTripSection } from '@/booking/common/form/BusinessTripSection';
import { CouponRow } from '@/booking/common/form/CouponRow';
import { RemarkSection } from '@/booking/common/form/NoteSections';
import { SignInFirst } from '@/booking/common/form/OrderFormPage';
import { FillingStep, LastStep } from '@/booking/common/form/OrderSteps';
import { useOrderStore, useStepView, type Filled } from '@/booking/common/form/useOrderStore';
import { PriceChange } from '@/booking/common/show/PriceChange';
import { locale } from '@/i18n/locale';
import type { HotelOrderProps } from '../pages';
import { AgreementSection } from './AgreementSection';
import { HotelContact, RoomsSection } from './GuestSections';
import { HotelOrderStore } from './HotelOrderStore';
import { InvoiceCard } from './InvoiceCard';
import { OrderStay } from './OrderStay';
import { useConfirming, useOrdering } from './useNextStep';
import { WishesCard } from './WishesCard';

/**
 * A step can count on its store, while the page may come without one; that difference is what
 * tells the two steps apart.
 */
type StepProps = HotelOrderProps & Filled<HotelOrderStore>;
type Props = HotelOrderProps & Partial<Filled<HotelOrderStore>>;

/** Makes an order of rooms at a rate that was checked, in two steps. */
export function HotelOrderFillPage(props: Props) {
  const isLast = !!props.store;
  useStepView(isLast);
  // The factory needs a user, so without one there is no store and signing in comes first. The
  // early return has to stay below the hooks, which React wants called in the same order at each
  // render.
  const store = useOrderStore(props.store, (user) => new HotelOrderStore(props, user));
  if (!store) return <SignInFirst navigator={props.navigator} />;
  // Both choices are components defined outside of this function. One made in here would be a new
  // type at each render, and what was typed into its local state would be lost.
  const Step = isLast ? ConfirmStep : FillStep;
  return <Step {...props} store={store} />;
}

const FillStep = ({ store, ...props }: StepProps) => (
  <FillingStep store={store} navigator={props.navigator} onNext={useConfirming(props, store)}>
    <PriceChange
      shown={props.shownPrice}
      now={props.data.AveragePrice}
      dearer={locale.hotels_dearer}
      cheaper={locale.hotels_cheaper}
    />
    <Sections store={store} />
    <AgreementSection {...props} />
  </FillingStep>
);

/**
 * The change of price and the agreement belong to the first step and are not repeated here.
 */
const ConfirmStep = ({ store, navigator }: StepProps) => (
  <LastStep store={store} navigator={navigator} onNext={useOrdering(store)}>
    <Sections readOnly store={store} />
  </LastStep>
);

/** Kinds of goods and their parts, as coupons know them. */
const HOTELS = { goodTypeCode: 'H', subGoodCode: 0 };

/** All that an order holds. Each section watches for itself what it shows. */
const Sections = ({ store, readOnly }: Pick<StepProps, 'store'> & { readOnly?: boolean }) => {
  // The sections shared with other kinds of orders know the store as their form.
  const section = { form: store, readOnly };
  // The purchase is a function, so the amount is read when the coupon row asks for it.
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
