import { answerOf } from '@/net/answers';
import { askForFilms, type FilmQuestion } from '../filmList';
import { fetchHotLabels } from '../hotLabels';
import type { VideoListItem } from '../records';
import { folderByLoginUserCode } from '../requests';
import { GroupKind } from './GroupKind';

export interface FilmGroup {
  id: number;
  LabelName: string;
  RowCount: number;
  /** The first of them. */
  VideoList: readonly VideoListItem[];
}

/** So many films show of a group. */
export const SHOWN = 4;
const FOLDERS = 200;
/** One group that doesn't answer must not use up the time that there is for all. */
const LIMIT_SECONDS = 8;

const fields = {
  [GroupKind.label]: 'LabelID',
  [GroupKind.class]: 'ClassID',
  [GroupKind.folder]: 'FolderID',
} as const;

/** What the published films of a group have in common. */
export const groupQuestion = (Type: GroupKind, id: number, LoginUserCode?: string) => ({
  IsPublish: true,
  LoginUserCode,
  [fields[Type]]: id,
});

type Names = readonly { name: string; id?: number }[];

async function namesOfFolders(LoginUserCode?: string): Promise<Names> {
  const { FolderList = [] } = await answerOf((signal) =>
    folderByLoginUserCode({ LoginUserCode, PageSize: FOLDERS, PageCount: 1 }, signal),
  );
  return FolderList.map(({ ID, Name }) => ({ name: Name, id: ID }));
}

const firstFilms = (question: FilmQuestion) =>
  askForFilms({ ...question, PageSize: SHOWN, PageCount: 1 }, undefined, LIMIT_SECONDS);

/** The groups of one kind that have films. One that doesn't come is left out. */
export async function loadGroups(
  Type: GroupKind,
  given: Names | null,
  LoginUserCode?: string,
  /** Ends the questions once nobody waits for the groups. */
  signal?: AbortSignal,
  /** Told of each as it comes. */
  onGroup?: (group: FilmGroup) => void,
) {
  const findNames = Type === GroupKind.label ? fetchHotLabels : namesOfFolders;
  const names = given ?? (await findNames(LoginUserCode));
  const groups: FilmGroup[] = [];
  let failure: unknown = new Error('No films');
  for (const [place, { name, id = place + 1 }] of names.entries()) {
    if (signal?.aborted) break;
    try {
      const question = groupQuestion(Type, id, LoginUserCode);
      const { VideoList, RowCount = 0 } = await firstFilms(question);
      if (!VideoList) continue;
      const group = { id, LabelName: name, RowCount, VideoList };
      groups.push(group);
      if (RowCount && !signal?.aborted) onGroup?.(group);
    } catch (error) {
      failure = error;
    }
  }
  if (names.length && !groups.length) throw failure;
  return groups.filter(({ RowCount }) => RowCount > 0);
}
