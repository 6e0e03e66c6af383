import type { AreaExamples } from '@/components/dev/Examples';
import { Toast } from '@/components/Toast';

const LoginUserCode = '200001';

export const musicProperties: AreaExamples['properties'] = {
  MusicListPage: { LoginUserCode },
  // He has more than a page of them.
  MusicDownloadListPage: { LoginUserCode: '200003' },
  BackgroundMusicPage: { getBgMusic: ({ name, url }) => void Toast.info(`${name}（${url}）`) },
};
