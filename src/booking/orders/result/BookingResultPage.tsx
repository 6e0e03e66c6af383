/*
 * Joins the store that follows an order with the view that shows it. The store counts down and
 * asks; the page gathers its values and those of the notice into one situation, and shownResult
 * turns that into texts for ResultView. As an observer the page renders again when a value it has
 * read changes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { OrderState } from '@/booking/common/codes';
import type { BookingResultProps } from '@/booking/common/screenProps';
import { HostScreen } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { useOpen, usePage, useReturn } from '@/navigation';
import { settings } from '@/settings';
import { BookingResultStore } from './BookingResultStore';
import { ResultView } from './ResultView';
import { shownResult } from './shownResult';

/** Stands for the adviser until the order names one. */
const serviceDesk = () => ({
  UserCode: '',
  Name: locale.booking_online_customer_service,
  CustomerServiceCount: 888,
  UserAVGScore: 4.8,
  Mobile: settings.servicePhone,
  WXQRCode: '',
  IsMobileOnline: false,
  userImg: settings.logoPictureUrl,
});

/** What became of an order that was just placed, or of a change that was asked for. */
export const BookingResultPage = observer((props: BookingResultProps) => {
  const { navigator, notice, onPayPress } = props;
  const page = usePage();
  const open = useOpen(navigator);
  // The initializer runs once, so the store keeps the props of the first render.
  const [store] = useState(() => new BookingResultStore(props, page));
  // begin answers how to stop, and React calls that when the page goes, which ends the countdown
  // and the asking.
  useEffect(() => store.begin(), [store]);
  useReturn(store.renew);

  const { bookStateInfo } = store.obj;
  const { seconds, isSilent, isPayable, payment } = store;
  const { telling, problem } = notice ?? {};
  const isPaying = payment.isUnderWay;
  const situation = { bookStateInfo, seconds, isSilent, telling, problem, isPayable, isPaying };
  // A handler from the props takes precedence over the page's own payment.
  const pay = onPayPress ?? (() => payment.pay(page));
  // Approvers may have decided although nobody heard that they were told.
  const isUndecided = bookStateInfo.BookStateID === OrderState.awaitingApproval;
  // TotalAmount comes after the spread on purpose: for a change, shownResult still carries the
  // amount from the booking, while the store has none until the order itself has told it.
  return (
    <HostScreen title={locale.booking_order_status} navigator={navigator}>
      <ScrollView tabIndex={0}>
        <ResultView
          result={{ ...shownResult(situation), TotalAmount: store.TotalAmount }}
          onHome={() => navigator.popToTop()}
          onDetail={() =>
            open('OrderDetailPage', {
              OrderId: bookStateInfo.OrderNum,
              BookerID: store.userInfo?.Account ?? '',
              ServiceStaffInfo: serviceDesk(),
            })
          }
          onAction={isUndecided && notice ? notice.tell : pay}
        />
      </ScrollView>
    </HostScreen>
  );
});
