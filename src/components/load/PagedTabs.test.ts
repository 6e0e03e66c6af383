import { PagedTabs } from './PagedTabs';

jest.mock('../Toast', () => ({ Toast: {} }));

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
  tabs.choose(1);
  await settled();
  expect(asked).toEqual(['open1', 'done1']);
});
