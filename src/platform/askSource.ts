import { Alert } from './Alert';
import { doublePress } from './lastPress';

interface Texts {
  title?: string;
  camera: string;
  album: string;
}

const isSecondPress = doublePress();

/** Asks whether the camera or the album is to bring something; neither is an answer, too. */
export const askSource = ({ title, camera, album }: Texts) =>
  new Promise<'camera' | 'album' | undefined>((answer) => {
    if (isSecondPress()) return answer(undefined);
    Alert.alert(
      title,
      undefined,
      [
        { text: camera, onPress: () => answer('camera') },
        { text: album, onPress: () => answer('album') },
        { text: '取消', style: 'cancel', onPress: () => answer(undefined) },
      ],
      { cancelable: true, onDismiss: () => answer(undefined) },
    );
  });
