import { ApplicationState, changeState } from '@/booking/common/order/applicationState';
import type { PagedList } from '@/components/load/PagedList';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { changeOrFail } from '@/net/answers';
import type { BusinessTripApplication } from '@/net/services/BusinessTrip';
import { Alert } from '@/platform/Alert';

/** Has the applicant confirm that he gives up a journey, and closes the application. */
export function useWithdraw(list: PagedList<BusinessTripApplication>) {
  const submit = useSubmit(locale.traApplicate_cancel, {
    loading: locale.traApplicate_cancelled,
    failure: locale.traApplicate_cancelFailed,
  });
  const close = async (ID: number) => {
    const closed = { StatusID: ApplicationState.closed, StatusCName: locale.shutDown };
    try {
      const reply = await changeOrFail(() => changeState(ID, ApplicationState.closed));
      list.edit((rows) => rows.map((one) => (one.ID === ID ? { ...one, ...closed } : one)));
      return reply;
    } finally {
      // Where it was refused, somebody else may have changed it.
      void list.renew();
    }
  };
  const withdraw = (ID: number) =>
    submit(
      () => close(ID),
      () => Toast.success(locale.traApplicate_cancelSuccess),
    );
  return ({ ID, StatusID }: BusinessTripApplication) => {
    const question = [
      locale.traApplicate_cancelApplicate.trim(),
      ...(StatusID === ApplicationState.used ? [locale.traApplicate_ordersStay] : []),
    ];
    Alert.alert(locale.remind, question.join('\n'), [
      { text: locale.cancel, style: 'cancel' },
      { text: locale.ok, onPress: () => void withdraw(ID) },
    ]);
  };
}
