import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import type { Change } from './changes';
import { updatePerson } from './update';

/** Has changes of the employee's record saved and tells of it. */
export function useUpdate() {
  const submit = useSubmit(locale.editInfo, {
    loading: locale.loading,
    failure: locale.loadingFail,
  });
  return (change: Change, next?: () => void, success = locale.modifySuccess) =>
    void submit(
      () => updatePerson(change),
      () => {
        Toast.info(success);
        next?.();
      },
    );
}

/** The same for a page that is there for one change and closes with it. */
export function useFinalUpdate() {
  const page = usePage();
  const update = useUpdate();
  return (change: Change, success?: string) => update(change, () => page?.pop(), success);
}
