import type { filmProblem as FilmProblem } from './filmProblem';
import { fileOf } from './filmSource.web';

/** Browsers differ in the films that they can read: one from a phone may be none of them. */
export const filmProblem: typeof FilmProblem = async (path) =>
  (await isFilm(fileOf(path)).catch(() => false))
    ? '此浏览器无法读取这段视频'
    : '无法打开这个文件，请选择一段视频';

async function isFilm(file: File | undefined) {
  if (!file) return false;
  const { ALL_FORMATS, BlobSource, Input } = await import('mediabunny');
  const input = new Input({ source: new BlobSource(file), formats: ALL_FORMATS });
  return (await input.getVideoTracks().finally(() => input.dispose())).length > 0;
}
