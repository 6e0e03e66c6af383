import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerControllerQualityType,
  type ImagePickerOptions,
} from 'expo-image-picker';

/** A film from the album or the camera. */
export interface ChosenFilm {
  /** For a player. */
  uri: string;
  /** For the upload. */
  path: string;
  fileName: string;
}

const options: ImagePickerOptions = {
  mediaTypes: 'videos',
  videoQuality: UIImagePickerControllerQualityType.Low,
};

/** Answers nothing when the user changes his mind; fails when he may not use the camera. */
export async function takeFilm(from: 'camera' | 'album'): Promise<ChosenFilm | undefined> {
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted)
    throw new Error('The camera may not be used');
  const { assets } = await (from === 'camera' ? launchCameraAsync : launchImageLibraryAsync)(
    options,
  );
  const film = assets?.[0];
  if (!film) return undefined;
  const path = decodeURIComponent(film.uri.replace('file://', ''));
  return { uri: film.uri, path, fileName: film.fileName ?? path.split('/').at(-1)! };
}

/** For a film that is neither shown nor uploaded any more. */
export const releaseFilm = (_film: ChosenFilm) => undefined;
