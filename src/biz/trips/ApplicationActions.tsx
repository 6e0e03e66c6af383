/*
 * Draws the bar of buttons below a business trip application and wires each of them to the store
 * or to a booking page. ApplicationActions works out from the signed-in employee and the
 * application's status which groups apply, and hands its own props on to them. Decisions sends a
 * verdict through a remark sheet, Bookings has the store prepare the detail and employees before
 * it opens a flight page, and Cancel asks for confirmation before it closes the application. The
 * store is shared by the three groups; they keep no copy of the application themselves.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Product } from '../../booking/common/codes';
import { Button, type ButtonProps } from '../../components/Button';
import { useSubmit } from '../../components/load/useSubmit';
import { SPACE } from '../../components/theme';
import { Toast } from '../../components/Toast';
import { locale } from '../../i18n/locale';
import { useOpen, type Navigator } from '../../navigation';
import type { BizAccountRecord } from '../../net/records';
import { Alert } from '../../platform/Alert';
import { RemarkSheet } from '../approvals/RemarkSheet';
import type { BusinessTripApplication } from '../requests';
import { ApplicationState, isAsked, isPending } from './application';
import { flightSearch, isFlight, referenceOrder } from './bookings';
import type { BusinessTripApplicationStore } from './BusinessTripApplicationStore';
import { referencesOf } from './journeys';

interface Props {
  application: BusinessTripApplication;
  store: BusinessTripApplicationStore;
  employee: BizAccountRecord;
  /** He has opened it to decide. */
  isApprover: boolean;
  navigator: Navigator;
}

/** What the user can do about an application, below it; nothing for those whom it does not concern. */
export const ApplicationActions = observer((props: Props) => {
  const { application, employee, isApprover } = props;
  // Ownership is matched on the employee's Account; the booking steps below identify the same
  // person by EmpCode, so the two codes must not be swapped.
  const isOwn = application.ApplicantUserCode === employee.Account;
  // Both halves are needed: the page must have been opened for deciding, and isAsked must name
  // this account. An applicant who is also asked can therefore get Decisions next to his own
  // buttons.
  const decides = isApprover && isAsked(application, employee.Account);
  const books = isOwn && application.StatusID === ApplicationState.approved;
  const cancels = isOwn && isPending(application);
  // Without this return a user with nothing to do would still see an empty padded white strip.
  if (!decides && !books && !cancels) return null;
  return (
    <View style={styles.bar}>
      {decides && <Decisions {...props} />}
      {books && <Bookings {...props} />}
      {cancels && <Cancel {...props} />}
    </View>
  );
});

const Decisions = observer(({ application: { ID }, store }: Props) => {
  // Three values: undefined while nothing is being decided, false for refusing, true for agreeing.
  // Closing the sheet puts it back to undefined, so a test for falsiness would confuse a refusal
  // with a closed sheet.
  const [isPass, setIsPass] = useState<boolean>();
  return (
    <View style={styles.row}>
      <Action text={locale.orderDetail_applicateRefuse} onClick={() => setIsPass(false)} />
      <Action
        type="primary"
        text={locale.orderDetail_applicateAgree}
        onClick={() => setIsPass(true)}
      />
      <RemarkSheet
        isPass={isPass}
        onClose={() => setIsPass(undefined)}
        onDecide={(...decision) => void store.addActuallyApproval(ID, ...decision)}
      />
    </View>
  );
});

const Bookings = observer(({ application, store, employee, navigator }: Props) => {
  const open = useOpen(navigator);
  // Both flight buttons go through this one submit, each with its own steps and its own page to
  // open.
  const submit = useSubmit({ loading: locale.orderDatail_later });
  const contents = application.Contents.map(({ Content }) => Content);
  // Counts only the flights that referencesOf lets through: a content without Air parses as an
  // empty list and gives length 0, so it does not bring up the button.
  const hasReferences = contents.some((one) => referencesOf(one).data.length);
  const prepare = () => store.prepareBooking(employee.EmpCode);
  // The order is built inside the submitted steps, so the page opens only with a finished order
  // and never with the raw detail.
  const prepareReferences = async () => {
    const { detail, employees } = await prepare();
    return referenceOrder(detail, employees, employee.CorpCode);
  };
  return (
    <View style={styles.row}>
      {hasReferences && (
        <Action
          text={locale.orderDatail_referProcess}
          onClick={() => void submit(prepareReferences, (order) => open('FlightOrderPage', order))}
        />
      )}
      {contents.some((one) => one.ProductCategoryID === Product.train) && (
        <Action text={locale.orderDatail_bookTrain} onClick={() => open('TrainBookingWebView')} />
      )}
      {contents.some(isFlight) && (
        <Action
          type="primary"
          text={locale.orderDatail_bookTicket}
          onClick={() =>
            void submit(prepare, ({ detail, employees }) =>
              open('FlightSearchPage', flightSearch(detail, employees, employee.CorpCode)),
            )
          }
        />
      )}
    </View>
  );
});

const Cancel = observer(({ application: { ID }, store }: Props) => {
  const cancel = () => {
    // Runs when the dialog is confirmed, not when it opens, so it reads the status from the store
    // at that moment. If the application was closed meanwhile, the user gets a message and no
    // update is sent; with no detail loaded the update does go out.
    if (store.detail?.StatusID === ApplicationState.closed)
      Toast.info(locale.orderDatail_applicateClose);
    else void store.BTAUpdateStatus(ID, ApplicationState.closed);
  };
  return (
    <Button
      style={styles.outlined}
      onClick={() =>
        Alert.alert(null, `${locale.orderDatail_isCancel.trim()}？`, [
          { text: locale.cancel, style: 'cancel' },
          { text: locale.ok, onPress: cancel },
        ])
      }
    >
      {locale.cancel}
    </Button>
  );
});

/**
 * A button without a type gets the outline; a primary one goes without. The equal flex lets the
 * buttons of a row share its width.
 */
const Action = ({ text, ...button }: { text: string } & Pick<ButtonProps, 'type' | 'onClick'>) => (
  <Button
    {...button}
    style={[styles.action, !button.type && styles.outlined]}
    textStyle={styles.actionText}
  >
    {text}
  </Button>
);

const styles = StyleSheet.create({
  bar: { padding: SPACE.s, gap: SPACE.s, backgroundColor: '#fff' },
  row: { flexDirection: 'row', gap: SPACE.s },
  action: { flex: 1, paddingHorizontal: SPACE.xs },
  outlined: { borderWidth: 1 },
  actionText: { fontSize: 15, lineHeight: 19 },
});
