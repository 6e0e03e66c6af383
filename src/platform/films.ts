import { Alert } from './Alert';
import { takeFilm, type ChosenFilm } from './filmSource';
import { doublePress } from './lastPress';
import { log } from './log';

export { releaseFilm, type ChosenFilm } from './filmSource';

const isSecondPress = doublePress();

/** Has the user shoot a film or choose one from the album; answers nothing when he does neither. */
export async function chooseFilm(): Promise<ChosenFilm | undefined> {
  if (isSecondPress()) return undefined;
  const from = await askWhere();
  try {
    return from && (await takeFilm(from));
  } catch (error) {
    log.debug('No film', error);
    return undefined;
  }
}

const askWhere = () =>
  new Promise<'camera' | 'album' | undefined>((answer) =>
    Alert.alert(
      '选择视频',
      undefined,
      [
        { text: '拍摄', onPress: () => answer('camera') },
        { text: '从本地相册导入', onPress: () => answer('album') },
        { text: '取消', style: 'cancel', onPress: () => answer(undefined) },
      ],
      { cancelable: true, onDismiss: () => answer(undefined) },
    ),
  );
