import type { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import { saveToAlbum } from '@/platform/album';
import { Alert } from '@/platform/Alert';
import { downloadFile, type DownloadedFile } from '@/platform/download';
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
  if (file) void addToAlbum(file);
}

async function addToAlbum({ path, uri }: DownloadedFile) {
  const hide = Toast.loading('视频文件下载完成，添加至相册中...', 60, () =>
    Toast.info(`添加至相册失败，请到存储目录查看：${path}`),
  );
  const isInAlbum = await saveToAlbum(uri).then(
    () => true,
    () => false,
  );
  hide();
  const message = isInAlbum
    ? `下载完成，已添加到相册，存储位置：${path}`
    : `下载完成，存储位置：${path} ,但是添加至相册失败，需直接到存储目录查看！`;
  Alert.alert('提示', message, [{ text: '确定' }]);
}
