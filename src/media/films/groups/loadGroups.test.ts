/*
 * Tests how groups are gathered, with the requests replaced by a queue of prepared answers and a
 * record of what was asked.
 */
import type { FilmQuery } from '../requests';
import { GroupKind } from './GroupKind';
import { loadGroups } from './loadGroups';

const asked: FilmQuery[] = [];
/**
 * Taken from the front, one per question about films. It is not emptied between tests, so each
 * must queue just what it uses up; an empty queue answers undefined.
 */
const answers: (object | null)[] = [];

jest.mock('../requests', () => ({
  videoByCondition: async (query: FilmQuery) => {
    asked.push(query);
    return answers.shift();
  },
  folderByLoginUserCode: async () => ({ FolderList: [{ ID: 70, Name: '新人' }] }),
}));

beforeEach(() => {
  // Emptied in place, because the mock goes on adding to this same array.
  asked.length = 0;
});

const films = { RowCount: 5, VideoList: [{ ID: 1 }] };
const classes = ['航空', '酒店', '保险', '签证'].map((name) => ({ name }));

test('groups without an answer or without films are left out', async () => {
  answers.push(null, films, { Msg: '无权查看' }, { RowCount: 0, VideoList: [] });
  const groups = await loadGroups(GroupKind.class, classes, 'A');
  // The classes have no numbers, so their places count from 1, and the second one gets 2 although
  // the first was left out.
  expect(groups).toEqual([{ id: 2, LabelName: '酒店', ...films }]);
  expect(asked.map(({ ClassID }) => ClassID)).toEqual([1, 2, 3, 4]);
});

test('when no group came, the reason is told', async () => {
  answers.push({ Msg: '请重新登录' });
  await expect(loadGroups(GroupKind.folder, null, 'A')).rejects.toThrow('请重新登录');
  expect(asked[0]).toMatchObject({ FolderID: 70, IsPublish: true, LoginUserCode: 'A' });
});

test('nobody is asked for more groups once the page has closed', async () => {
  const page = new AbortController();
  // The first class passes the check for the signal before abort is called; the loop then stops
  // ahead of the second, hence one question.
  const loading = loadGroups(GroupKind.class, classes, 'A', page.signal);
  page.abort();
  await expect(loading).rejects.toThrow();
  expect(asked).toHaveLength(1);
});

test('without labels there is nothing to ask for', async () => {
  // An empty list is not null: no labels are fetched in its place, and having no groups is no
  // failure here.
  expect(await loadGroups(GroupKind.label, [], 'A')).toEqual([]);
  expect(asked).toEqual([]);
});
