/*
 * Gives the page a function that sends an approver's yes or no and then enters the outcome in the
 * store.
 */
import { OrderState } from '@/booking/common/codes';
import { decideOrder, type Decision } from '@/booking/common/order/decideOrder';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { changeOrFail } from '@/net/answers';
import type { OrderDetailStore } from '../OrderDetailStore';

/** Approves the order, or refuses it. Whatever came of it, the page shows how the order stands then. */
export function useDecision({ user, props, order, decided }: OrderDetailStore) {
  const submit = useSubmit(locale.myApproval, {
    loading: locale.approving,
    expired: locale.loadingFail,
  });
  return (isPass: boolean) => {
    // Read when the button is pressed, so the decision goes with the order as loaded by then.
    // Without a user or an order nothing is sent.
    const { result: trade } = order;
    if (!user || !trade) return;
    const approver = { account: user.Account, company: user.CorpCode };
    const name = isPass ? locale.agreeApproval : locale.refuseApproval;
    // `finally` loads the order again after a failure too, and still passes the failure on.
    const work = () =>
      changeOrFail(() => decideOrder(approver, trade, isPass)).finally(
        () => void order.reloadBelow(),
      );
    const enter = ({ Result }: Decision) => {
      // With another approver to come, the order is not approved yet: it is shown as waiting,
      // while `RefreshEvent` still gets the decision itself.
      const isFurther = Result?.CustomerDocStatusID === OrderState.awaitingApproval;
      decided(isFurther ? locale.waitApproval : name);
      props.RefreshEvent?.(name);
    };
    const tell = (decision: Decision) => {
      enter(decision);
      Toast.info(isPass ? locale.order_agreed : locale.order_declined);
    };
    void submit(work, tell, enter);
  };
}
