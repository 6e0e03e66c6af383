import type { PagedList } from '../../components/load/PagedList';
import { useOpen, type Navigator } from '../../navigation';
import type { BusinessTripApplication } from '../requests';

/** Opens an application from a list, which is fresh again once something has changed there. */
export function useOpenApplication(
  navigator: Navigator,
  list: Pick<PagedList<BusinessTripApplication>, 'rows'> & { renew: () => unknown },
  /** 1 for those who approve it. */
  type?: 1,
) {
  const open = useOpen(navigator);
  return (ID: number) =>
    open('BusinessTripApplicationDetailPage', {
      ID,
      type,
      RefreshEvent: (_, StatusID) => {
        const row = list.rows.find((one) => one.ID === ID);
        if (row && row.StatusID !== StatusID) void list.renew();
      },
    });
}
