import type { PagedTabs } from '../../components/load/PagedTabs';
import { useSubmit } from '../../components/load/useSubmit';
import { Toast } from '../../components/Toast';
import { locale } from '../../i18n/locale';
import { done } from '../../net/answers';

/**
 * Has a decision entered, once. A row that is decided goes at once; whatever came of it, the lists are
 * fresh afterwards, as somebody else may have been faster.
 */
export function useDecide<Row>(
  tabs: PagedTabs<Row>,
  keyOf: (row: Row) => string,
  onDecided: () => void,
) {
  const submit = useSubmit({ loading: locale.approving, expired: locale.loadingFail });
  return (row: Row, isPass: boolean, enter: () => Promise<object | null>) => {
    const decide = async () => {
      try {
        const reply = await done(enter);
        tabs.lists[0]!.edit((rows) => rows.filter((one) => keyOf(one) !== keyOf(row)));
        return reply;
      } finally {
        onDecided();
        tabs.renew();
      }
    };
    void submit(decide, () => Toast.success(isPass ? locale.beAgreed : locale.beRefuse));
  };
}
