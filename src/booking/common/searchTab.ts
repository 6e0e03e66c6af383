import type { GuardedCall } from '../../components/load/GuardedCall';
import { PagedList, type RowPage } from '../../components/load/PagedList';
import type { PagedTabs } from '../../components/load/PagedTabs';
import { Toast } from '../../components/Toast';
import { locale } from '../../i18n/locale';
import { Refused } from '../../net/answers';

/** Shows the orders that are found in place of a tab's own; when there are none, these stay. */
export async function searchTab<Row>(
  search: GuardedCall,
  tabs: PagedTabs<Row>,
  tab: number,
  fetchPage: (page: number) => Promise<RowPage<Row>>,
) {
  const find = async () => {
    const matches = new PagedList(fetchPage);
    await matches.reload();
    if (matches.status === 'failed') throw new Refused(matches.message);
    return matches;
  };
  const found = await search.run(find, { loading: locale.loading, failure: locale.loadingFail });
  if (found?.empty) Toast.info(locale.noFind);
  else if (found) tabs.show(tab, found);
}
