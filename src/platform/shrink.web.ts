import type { ImagePickerAsset } from 'expo-image-picker';
import type { Picture } from './pictures';

/** Of the longer side, in pixels. */
const MOST_PIXELS = 2048;
/** Small drawings stay as sharp as they are, and moving pictures go on moving. */
const KEPT_BYTES = 300_000;

/** A browser hands over the camera's files as they are: many megabytes, and the place in them. */
export async function shrink(asset: ImagePickerAsset, quality: number): Promise<Picture> {
  const { uri, width, height, base64, file, mimeType } = asset;
  if (!base64 || !file) throw new Error('The picture cannot be read');
  const isDrawing = mimeType === 'image/png' && file.size < KEPT_BYTES;
  // Some browsers cannot draw every kind that a camera writes.
  if (isDrawing || mimeType === 'image/gif' || !width) return { uri, width, height, base64 };

  const scale = Math.min(1, MOST_PIXELS / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const pen = canvas.getContext('2d')!;
  // A JPEG picture has no clear parts: they would turn black.
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  const bitmap = await createImageBitmap(file);
  pen.drawImage(bitmap, 0, 0, canvas.width, canvas.height);
  bitmap.close();
  URL.revokeObjectURL(uri);
  const address = canvas.toDataURL('image/jpeg', quality);
  const { width: newWidth, height: newHeight } = canvas;
  return {
    uri: address,
    width: newWidth,
    height: newHeight,
    base64: address.slice(address.indexOf(',') + 1),
  };
}
