import { Alert } from './Alert';
import { doublePress } from './lastPress';

export interface SourceTexts {
  title?: string;
  camera: string;
  album: string;
  cancel?: string;
}

const isSecondPress = doublePress();

/** Asks whether the camera or the album is to bring something; neither is an answer, too. */
export const askSource = ({ title, camera, album, cancel = '取消' }: SourceTexts) =>
  new Promise<'camera' | 'album' | undefined>((answer) => {
    if (isSecondPress()) return answer(undefined);
    Alert.alert(
      title,
      undefined,
      [
        { text: camera, onPress: () => answer('camera') },
        { text: album, onPress: () => answer('album') },
        { text: cancel, style: 'cancel', onPress: () => answer(undefined) },
      ],
      { cancelable: true, onDismiss: () => answer(undefined) },
    );
  });
