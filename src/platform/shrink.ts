import type { ImagePickerAsset } from 'expo-image-picker';
import type { Picture } from './pictures';

/** The phone's picker has applied the quality already. */
export function shrink({ uri, width, height, base64 }: ImagePickerAsset, _quality: number) {
  if (!base64) throw new Error('The picture cannot be read');
  return Promise.resolve<Picture>({ uri, width, height, base64 });
}
