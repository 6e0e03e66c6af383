import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker';

export interface Picture {
  uri: string;
  width: number;
  height: number;
  /** The file's content. */
  base64: string;
}

export interface Choice {
  from: 'album' | 'camera';
  /** Only from the album. */
  several?: boolean;
  /** Of photographs, from 0 to 1. */
  quality?: number;
}

/** Reads a chosen picture, which can take seconds. */
export type ReadPicture = () => Promise<Picture>;

/** Has the user choose pictures or take one; none when he does neither. Fails when he may not. */
export async function pickPictures({
  from,
  several = false,
  quality = 0.7,
}: Choice): Promise<ReadPicture[]> {
  const options: ImagePickerOptions = { mediaTypes: 'images', base64: true, quality };
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted)
    throw new Error('The camera may not be used');
  const { assets } = await (from === 'camera'
    ? launchCameraAsync(options)
    : launchImageLibraryAsync({ ...options, allowsMultipleSelection: several }));
  return (assets ?? []).map((asset) => async () => pictureFrom(asset));
}

function pictureFrom({ uri, width, height, base64 }: ImagePickerAsset): Picture {
  if (!base64) throw new Error('The picture cannot be read');
  return { uri, width, height, base64 };
}
