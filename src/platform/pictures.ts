import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker';
import { log } from './log';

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
  /** As faces are shown: what lies beside is cut off, on the phone by the user himself. */
  square?: boolean;
  /** Of photographs, from 0 to 1. */
  quality?: number;
}

/** Reads a chosen picture, which can take seconds. */
export type ReadPicture = () => Promise<Picture>;

/** Of the longer side, in pixels. */
const MOST_PIXELS = 2048;
/** Small drawings stay as sharp as they are, and moving pictures go on moving. */
const KEPT_BYTES = 300_000;

/** Has the user choose pictures or take one; none when he does neither. Fails when he may not. */
export async function pickPictures({
  from,
  several = false,
  square = false,
  quality = 0.7,
}: Choice): Promise<ReadPicture[]> {
  const options: ImagePickerOptions = {
    mediaTypes: 'images',
    allowsEditing: square,
    aspect: [1, 1],
  };
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted)
    throw new Error('没有使用相机的权限');
  const { assets } = await (from === 'camera'
    ? launchCameraAsync(options)
    : launchImageLibraryAsync({ ...options, allowsMultipleSelection: several }));
  return (assets ?? []).map((asset) => () => read(asset, quality));
}

/** Photographs become smaller: an upload enciphers every byte. */
async function read(asset: ImagePickerAsset, quality: number): Promise<Picture> {
  const { uri, width, height, mimeType, fileSize = Infinity } = asset;
  const isDrawing = mimeType === 'image/png' && fileSize < KEPT_BYTES;
  if (isDrawing || mimeType === 'image/gif')
    return { uri, width, height, base64: await new File(uri).base64() };
  try {
    const photograph = ImageManipulator.manipulate(uri);
    if (Math.max(width, height) > MOST_PIXELS)
      photograph.resize(width > height ? { width: MOST_PIXELS } : { height: MOST_PIXELS });
    const image = await photograph.renderAsync();
    const saved = await image.saveAsync({
      base64: true,
      compress: quality,
      format: SaveFormat.JPEG,
    });
    return { ...saved, base64: saved.base64! };
  } finally {
    // The picker's copy, of no use to anybody else; the album has its own.
    removeFile(uri);
  }
}

/** For a picture that is not shown any more: nobody shall find it on the phone. */
export const releasePicture = ({ uri }: Picture) => removeFile(uri);

/** What can't be removed is no reason to do without the picture. */
function removeFile(uri: string) {
  try {
    new File(uri).delete();
  } catch (error) {
    log.debug('A picture stays', error);
  }
}
