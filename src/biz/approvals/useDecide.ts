import type { PagedTabs } from '@/components/load/PagedTabs';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { changeOrFail } from '@/net/answers';

/**
 * `decide` has a decision entered, once. A row that is decided goes at once; whatever came of it, the
 * lists are fresh afterwards, as somebody else may have been faster. `decided` takes the key of what was
 * decided on its own page: it is gone before the user is back, and returns if it still waits for him.
 */
export function useDecide<Row>(
  tabs: PagedTabs<Row>,
  keyOf: (row: Row) => string,
  onDecided: () => void,
) {
  const page = usePage();
  const submit = useSubmit(locale.myApproval, {
    loading: locale.approving,
    expired: locale.loadingFail,
  });
  const remove = (key: string) =>
    tabs.lists[0]!.edit((rows) => rows.filter((one) => keyOf(one) !== key));
  const decided = (key: string) => {
    remove(key);
    onDecided();
  };
  const decide = (row: Row, isPass: boolean, enter: () => Promise<object | null>) => {
    const work = async () => {
      let isEntered = false;
      try {
        const reply = await changeOrFail(enter);
        isEntered = true;
        remove(keyOf(row));
        return reply;
      } finally {
        onDecided();
        if (!page?.closed) tabs.renew(isEntered);
      }
    };
    void submit(work, () => Toast.success(isPass ? locale.beAgreed : locale.beRefuse));
  };
  return { decide, decided };
}
