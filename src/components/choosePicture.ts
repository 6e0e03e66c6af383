import { Refused } from '@/net/answers';
import { askSource, type SourceTexts } from '@/platform/askSource';
import { log } from '@/platform/log';
import { pickPictures, type Choice, type Picture, type ReadPicture } from '@/platform/pictures';
import { StatusBar } from '@/platform/StatusBar';

interface Wanted extends Pick<Choice, 'square' | 'quality'> {
  /** Else the user is asked. */
  from?: Choice['from'];
  /** Of that question, where the page speaks English, too. */
  texts?: SourceTexts;
  /** Hears why there is none, such as a camera that may not be used. */
  onError?: (reason: string) => void;
}

/**
 * Has the user take a picture or choose one; answers nothing when he does neither. Read it inside of
 * `useSubmit` or a `GuardedCall`: that takes time, and they tell him of a file that is no picture.
 */
export async function choosePicture({
  from: source,
  texts = { camera: '拍照', album: '选择照片' },
  onError,
  ...choice
}: Wanted = {}): Promise<ReadPicture | undefined> {
  const from = source ?? (await askSource(texts));
  if (!from) return undefined;
  StatusBar.setBarStyle('default');
  try {
    const [read] = await pickPictures({ from, ...choice });
    return read && (() => readPicture(read));
  } catch (error) {
    log.debug('No picture', error);
    onError?.((error as Error).message);
    return undefined;
  } finally {
    StatusBar.setBarStyle('light-content');
  }
}

async function readPicture(read: ReadPicture): Promise<Picture> {
  const picture = await read().catch(() => undefined);
  if (!picture?.width) throw new Refused('无法打开这个文件，请选择一张图片');
  return picture;
}
