import { chooseFiles } from './chooseFiles';
import type { ChosenFilm, releaseFilm as ReleaseFilm, takeFilm as TakeFilm } from './filmSource';

export type { ChosenFilm };

/** The files themselves, by their addresses: a film is uploaded from the disk, never read before. */
const files = new Map<string, File>();

export const takeFilm: typeof TakeFilm = async (from) => {
  const [file] = await chooseFiles({ accept: 'video/*', from });
  if (!file) return undefined;
  const uri = URL.createObjectURL(file);
  files.set(uri, file);
  return { uri, path: uri, fileName: file.name };
};

export const fileOf = (path: string) => files.get(path);

export const releaseFilm: typeof ReleaseFilm = ({ path }) => {
  URL.revokeObjectURL(path);
  files.delete(path);
  return undefined;
};
