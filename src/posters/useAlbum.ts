import { useSubmit } from '../components/load/useSubmit';
import { log } from '../platform/log';
import { pickPictures, type Picture, type ReadPicture } from '../platform/pictures';
import { StatusBar } from '../platform/StatusBar';

async function pickOne(): Promise<ReadPicture | undefined> {
  StatusBar.setBarStyle('default');
  try {
    return (await pickPictures({ from: 'album' }))[0];
  } catch (error) {
    log.debug('No picture', error);
    return undefined;
  } finally {
    StatusBar.setBarStyle('light-content');
  }
}

async function readPicture(read: ReadPicture): Promise<Picture> {
  const picture = await read();
  if (!picture.width) throw new Error('The file is no picture');
  return picture;
}

/**
 * Has the adviser choose a picture from the phone's album. Nothing comes of a file that cannot be
 * shown, which he is told, nor once he has left the page.
 */
export function useAlbum() {
  const submit = useSubmit({
    loading: '正在读取图片...',
    failure: '无法打开这个文件，请选择一张图片',
  });
  return async (use: (picture: Picture) => void) => {
    const read = await pickOne();
    if (read) await submit(() => readPicture(read), use);
  };
}
