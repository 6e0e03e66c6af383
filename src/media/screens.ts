import { areaScreens } from '../navigation';

export const mediaScreens = areaScreens(
  () => import('./lazy'),
  [
    'FullScreenVideoPlayer',
    'TextEditPage',
    'VideoList',
    'VideoGroupsPage',
    'VideoListByGroupPage',
    'VideoDetailPage',
    'VideoCommentListPage',
    'VideoViewerListPage',
    'VideoUploadPage',
  ],
  { FullScreenVideoPlayer: { background: '#000' } },
);
