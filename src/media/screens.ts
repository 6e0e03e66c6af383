/*
 * Declares the media area's screens by name behind one dynamic import, so their code can load on
 * demand; `FullScreenVideoPlayer` alone gets an option, a black background.
 */
import { areaScreens } from '@/navigation';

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
    'CourseDetailPage',
    'CourseCommentPage',
    'CourseOutlinePage',
    'CourseListPage',
    'LearningCentrePage',
    'MusicListPage',
    'MusicDownloadListPage',
    'BackgroundMusicPage',
  ],
  { FullScreenVideoPlayer: { background: '#000' } },
);
