import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';
import { shrink } from './shrink';

export interface Picture {
  uri: string;
  width: number;
  height: number;
  /** The file's content. */
  base64: string;
}

interface Choice {
  from: 'album' | 'camera';
  /** Only from the album. */
  several?: boolean;
  /** Of photographs, from 0 to 1. */
  quality?: number;
}

/** Has the user choose pictures or take one; none when he does neither. Fails when he may not. */
export async function pickPictures({
  from,
  several = false,
  quality = 0.7,
}: Choice): Promise<Picture[]> {
  const options: ImagePickerOptions = { mediaTypes: 'images', base64: true, quality };
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted)
    throw new Error('The camera may not be used');
  const { assets } = await (from === 'camera'
    ? launchCameraAsync(options)
    : launchImageLibraryAsync({ ...options, allowsMultipleSelection: several }));
  return Promise.all((assets ?? []).map((asset) => shrink(asset, quality)));
}
