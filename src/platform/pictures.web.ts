import { chooseFiles } from './chooseFiles';
import { dataAddress } from './dataAddress';
import { turns } from './inTurn';
import { doublePress } from './lastPress';
import type { Choice, Picture, ReadPicture, releasePicture as ReleasePicture } from './pictures';

export type * from './pictures';

/** Of the longer side, in pixels. */
const MOST_PIXELS = 2048;
/** Small drawings stay as sharp as they are, and moving pictures go on moving. */
const KEPT_BYTES = 300_000;

const isSecondPress = doublePress();

export async function pickPictures({
  from,
  several = false,
  square = false,
  quality = 0.7,
}: Choice): Promise<ReadPicture[]> {
  // The second half of a double press would open a second dialog under the first.
  const files = isSecondPress() ? [] : await chooseFiles({ accept: 'image/*', from, several });
  return files.map((file) => () => inTurn(() => read(file, quality, square)));
}

/** The pixels of a single photograph take 50 MB. */
const inTurn = turns();

/** A browser hands over the camera's files as they are: many megabytes, and the place in them. */
async function read(file: File, quality: number, square: boolean): Promise<Picture> {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  // Some browsers cannot draw every kind that a camera writes.
  const isDrawn = await image.decode().then(
    () => true,
    () => false,
  );
  URL.revokeObjectURL(image.src);
  const { naturalWidth, naturalHeight } = image;
  const isWhole = !square || naturalWidth === naturalHeight;
  const isDrawing = file.type === 'image/png' && file.size < KEPT_BYTES;
  if (!isDrawn || (isWhole && (isDrawing || file.type === 'image/gif')))
    return pictureOf(await dataAddress(file), naturalWidth, naturalHeight);
  const canvas = draw(image, square);
  // `toBlob` would take twice the time.
  return pictureOf(canvas.toDataURL('image/jpeg', quality), canvas.width, canvas.height);
}

/** The whole picture, or the square in its middle. */
function draw(image: HTMLImageElement, square: boolean) {
  const { naturalWidth, naturalHeight } = image;
  const side = Math.min(naturalWidth, naturalHeight);
  const [width, height] = square ? [side, side] : [naturalWidth, naturalHeight];
  const scale = Math.min(1, MOST_PIXELS / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const pen = canvas.getContext('2d')!;
  // A JPEG picture has no clear parts: they would turn black.
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  const [left, top] = [(naturalWidth - width) / 2, (naturalHeight - height) / 2];
  pen.drawImage(image, left, top, width, height, 0, 0, canvas.width, canvas.height);
  return canvas;
}

/** The page's memory forgets it by itself. */
export const releasePicture: typeof ReleasePicture = () => undefined;

const pictureOf = (uri: string, width: number, height: number): Picture => ({
  uri,
  width,
  height,
  base64: uri.slice(uri.indexOf(',') + 1),
});
