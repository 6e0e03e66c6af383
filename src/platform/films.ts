import { askSource } from './askSource';
import { takeFilm, type ChosenFilm } from './filmSource';
import { log } from './log';

export { releaseFilm, type ChosenFilm } from './filmSource';

/** Has the user shoot a film or choose one from the album; answers nothing when he does neither. */
export async function chooseFilm(): Promise<ChosenFilm | undefined> {
  const from = await askSource({ title: '选择视频', camera: '拍摄', album: '从本地相册导入' });
  try {
    return from && (await takeFilm(from));
  } catch (error) {
    log.debug('No film', error);
    return undefined;
  }
}
