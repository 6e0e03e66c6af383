/*
 * Checks when PagedTabs asks for pages again after `renew`: at once for the chosen tab, for
 * another one when it is chosen, and once more after a renewal that failed.
 */
import { Toast } from '../Toast';
import { PagedTabs } from './PagedTabs';

test('after a change elsewhere each list asks again, but only once somebody looks at it', async () => {
  const asked: string[] = [];
  const pagesOf = (name: string) => async (page: number) => {
    asked.push(`${name}${page}`);
    return { rows: [name], complete: false };
  };
  const tabs = new PagedTabs([pagesOf('open'), pagesOf('done')]);
  const settled = () => new Promise(setImmediate);
  tabs.choose(1);
  tabs.choose(0);
  await settled();
  asked.length = 0;

  tabs.renew();
  await settled();
  expect(asked).toEqual(['open1']);
  tabs.choose(1);
  tabs.choose(0);
  // The first choice of this tab took its list out of the stale ones, so this one finds it loaded
  // and asks for nothing.
  tabs.choose(1);
  await settled();
  expect(asked).toEqual(['open1', 'done1']);
});

test('a renewal that failed is told, but not right after a success, and is made up for', async () => {
  const fetchPage = jest.fn().mockResolvedValue({ rows: ['old'], complete: true });
  const tabs = new PagedTabs<string>([fetchPage]);
  const settled = () => new Promise(setImmediate);
  tabs.choose(0);
  await settled();
  fetchPage.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  tabs.renew(true);
  await settled();
  expect(Toast.info).not.toHaveBeenCalled();
  tabs.renew();
  await settled();
  expect(Toast.info).toHaveBeenCalledTimes(1);

  fetchPage.mockResolvedValue({ rows: ['new'], complete: true });
  // The failed renewal made the list stale again, so choosing its tab asks anew.
  tabs.choose(0);
  await settled();
  expect(tabs.lists[0]!.rows).toEqual(['new']);
});
