/*
 * Shows the row of buttons below a travel application and runs what they start. Two tests choose
 * the buttons: whether the user came to decide and is asked, and whether the application is his
 * own. Refusing and agreeing only open the remark sheet, and the decision goes to the store from
 * there. Booking first asks the store for the detail and the employees and then opens a page with
 * them, while cancelling asks back before it changes the state.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { isFlight, Product } from '@/booking/common/codes';
import { ApplicationState } from '@/booking/common/order/applicationState';
import { BottomButtons, type BottomButton } from '@/components/form/BottomButtons';
import { useAsk } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { useOpen, type Navigator } from '@/navigation';
import type { BizAccountRecord } from '@/net/records';
import type { BusinessTripApplication } from '@/net/services/BusinessTrip';
import { Alert } from '@/platform/Alert';
import { isAsked, isPending } from './application';
import { flightSearch, referenceOrder } from './bookings';
import type { BusinessTripApplicationStore } from './BusinessTripApplicationStore';
import { referencesOf } from './trips';
import { RemarkSheet } from './RemarkSheet';

interface Props {
  application: BusinessTripApplication;
  store: BusinessTripApplicationStore;
  /**
   * Account tells whether the application is his own, EmpCode and CorpCode go into the bookings.
   */
  employee: BizAccountRecord;
  /** He has opened it to decide. */
  isApprover: boolean;
  navigator: Navigator;
}

/** What the user can do about an application, below it; nothing for those whom it does not concern. */
export const ApplicationActions = observer((props: Props) => {
  const { application, store, employee, isApprover } = props;
  // True while he agrees, false while he refuses, undefined when he does neither. Test it against
  // undefined, as false is a choice too.
  const [isPass, setIsPass] = useState<boolean>();
  // Runs even for those who will not see these buttons: it calls hooks, and hooks have to run in
  // the same order at each render.
  const bookings = useBookings(props);
  const isOwn = application.ApplicantUserCode === employee.Account;
  const buttons = [
    ...(isApprover && isAsked(application, employee.Account)
      ? [
          { title: locale.orderDetail_applicateRefuse, onPress: () => setIsPass(false) },
          {
            title: locale.orderDetail_applicateAgree,
            isMain: true,
            onPress: () => setIsPass(true),
          },
        ]
      : []),
    ...(isOwn && application.StatusID === ApplicationState.approved ? bookings : []),
    ...(isOwn && isPending(application)
      ? [{ title: locale.cancel, onPress: () => askToCancel(store, application.ID) }]
      : []),
  ];
  // Has to stay below the hooks above, or their number would change once the buttons come or go.
  if (!buttons.length) return null;
  return (
    <>
      <BottomButtons buttons={buttons} />
      <RemarkSheet
        isPass={isPass}
        onClose={() => setIsPass(undefined)}
        onDecide={(...decision) => void store.addActuallyApproval(application.ID, ...decision)}
      />
    </>
  );
});

/** What can be booked under an application that was approved. */
function useBookings({ application, store, employee, navigator }: Props): BottomButton[] {
  const open = useOpen(navigator);
  const ask = useAsk({ loading: locale.orderDatail_later });
  // Runs at each press and not at render, so a booking starts from what the store answers then.
  const prepare = () => store.prepareBooking(employee.EmpCode);
  const contents = application.Contents.map(({ Content }) => Content);
  // The order is made within the work that is asked for, so the page opens only once it is
  // complete.
  const prepareReferences = async () => {
    const { detail, employees } = await prepare();
    return referenceOrder(detail, employees, employee.CorpCode);
  };
  const references = {
    title: locale.orderDatail_referProcess,
    onPress: () => void ask(prepareReferences, (order) => open('FlightOrderPage', order)),
  };
  const trains = {
    title: locale.orderDatail_bookTrain,
    onPress: () => open('TrainBookingWebView'),
  };
  const flights = {
    title: locale.orderDatail_bookTicket,
    isMain: true,
    onPress: () =>
      void ask(prepare, ({ detail, employees }) =>
        open('FlightSearchPage', flightSearch(detail, employees, employee.CorpCode)),
      ),
  };
  // Each button needs one fitting content, not all of them: a train trip and a flight with
  // reference flights give all three, with the main one last.
  return [
    ...(contents.some((one) => referencesOf(one).data.length) ? [references] : []),
    ...(contents.some((one) => one.ProductCategoryID === Product.train) ? [trains] : []),
    ...(contents.some((one) => isFlight(one.ProductCategoryID)) ? [flights] : []),
  ];
}

function askToCancel(store: BusinessTripApplicationStore, ID: number) {
  const cancel = () => {
    // Looks at the state when he confirms, not when the question appeared, as the store may have
    // learned of a closing in between. Then he is only told so, and no second change is sent.
    if (store.detail?.StatusID === ApplicationState.closed)
      Toast.info(locale.orderDatail_applicateClose);
    else void store.BTAUpdateStatus(ID, ApplicationState.closed);
  };
  Alert.alert(null, `${locale.orderDatail_isCancel.trim()}？`, [
    { text: locale.cancel, style: 'cancel' },
    { text: locale.ok, onPress: cancel },
  ]);
}
