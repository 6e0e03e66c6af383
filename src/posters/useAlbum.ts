import { choosePicture } from '@/components/choosePicture';
import { useAsk } from '@/components/load/useSubmit';
import type { Picture } from '@/platform/pictures';

/**
 * Has the adviser choose a picture from the phone's album. Nothing comes of a file that cannot be
 * shown, which he is told, nor once he has left the page.
 */
export function useAlbum() {
  const prepare = useAsk({ loading: '正在读取图片...', endsAtBack: true });
  return async (use: (picture: Picture) => void) => {
    const read = await choosePicture({ from: 'album' });
    if (read) await prepare(read, use);
  };
}
