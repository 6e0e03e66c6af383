/*
 * Runs one download inside the caller's guarded call, which supplies the signal and is given the
 * texts and the time limit, then tells where the file was stored.
 */
import type { GuardedCall } from '@/components/load/GuardedCall';
import { Alert } from '@/platform/Alert';
import { downloadFile } from '@/platform/download';
import { fileName } from '@/platform/fileName';

const LIMIT_SECONDS = 600;

/** Goes on, and tells how it ended, wherever the adviser is by then. */
export async function downloadFilm(
  call: GuardedCall,
  address: string,
  title: string,
  onProgress: (part: number) => void,
) {
  const name = fileName(title, 'mp4');
  const file = await call.run(
    (signal) => downloadFile({ address, name, folder: 'shared', onProgress, signal }),
    {
      change: '下载视频',
      loading: '视频文件下载中...',
      failure: '下载失败，请稍后重试!',
      limitSeconds: LIMIT_SECONDS,
    },
  );
  // Without a file there is no success to tell; the text for a failure was given to the call
  // above.
  if (file)
    Alert.alert('提示', `下载完成，已添加到相册，存储位置：${file.path}`, [{ text: '确定' }]);
}
