import { observer } from 'mobx-react-lite';
import type { ReactNode, RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Form } from '@/components/form';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { PriceBar, type PriceDetailItem } from '../show/PriceBar';

interface Props extends HostProps {
  title: string;
  /** Of `useForm`. */
  rows?: RefObject<Form | null>;
  children: ReactNode;
  /** An `OrderBar`. */
  bar: ReactNode;
}

/** The form of an order, or all that it says once more: its cards, above the bar with what it costs. */
export const OrderFormPage = ({ title, navigator, rows, children, bar }: Props) => (
  <HostScreen title={title} navigator={navigator}>
    <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled" style={styles.form}>
      <Form ref={rows}>{children}</Form>
      <View style={styles.end} />
    </ScrollView>
    {bar}
  </HostScreen>
);

/** Nobody books yet. */
export const SignInFirst = ({ navigator }: HostProps) => (
  <HostScreen navigator={navigator}>
    <StateView state="empty" text={locale.booking_signInFirst} />
  </HostScreen>
);

interface BarProps {
  store: {
    readonly getTotalPrice: number;
    readonly getDetailData: readonly PriceDetailItem[];
    /** Then the button leads to the order. */
    readonly isPlaced: boolean;
  };
  /** Everything stands there once more: the button places the order. */
  isLast?: boolean;
  /** What it says then, unless it is "提交订单". */
  lastText?: string;
  onNext: () => void;
}

/** What the order costs so far, and the next step. */
export const OrderBar = observer(({ store, isLast, lastText, onNext }: BarProps) => {
  const last = store.isPlaced ? locale.booking_seeOrder : (lastText ?? locale.booking_submitOrder);
  return (
    <PriceBar
      totalPrice={store.getTotalPrice}
      detailData={store.getDetailData}
      disabled={isLast}
      buttonTitle={isLast ? last : locale.priceBar_next}
      onClick={onNext}
    />
  );
});

const styles = StyleSheet.create({ form: { flex: 1 }, end: { height: SPACE.m } });
