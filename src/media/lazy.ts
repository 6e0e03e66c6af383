/** The screens that load with the first of them. */
export { FullScreenVideoPlayer } from './FullScreenVideoPlayer';
export { TextEditPage } from './TextEditPage';
export { VideoList } from './films/library/VideoList';
export { VideoGroupsPage } from './films/groups/VideoGroupsPage';
export { VideoListByGroupPage } from './films/groups/VideoListByGroupPage';
export { VideoDetailPage } from './films/detail/VideoDetailPage';
export { VideoCommentListPage } from './films/detail/VideoCommentListPage';
export { VideoViewerListPage } from './films/detail/VideoViewerListPage';
export { VideoUploadPage } from './films/upload/VideoUploadPage';
export { CourseDetailPage } from './courses/CourseDetailPage';
export { CourseCommentPage } from './courses/CourseCommentPage';
export { CourseOutlinePage } from './courses/CourseOutlinePage';
export { CourseListPage } from './courses/CourseListPage';
export { LearningCentrePage } from './courses/LearningCentrePage';
export { MusicListPage } from './music/MusicListPage';
export { MusicDownloadListPage } from './music/MusicDownloadListPage';
export { BackgroundMusicPage } from './music/BackgroundMusicPage';
