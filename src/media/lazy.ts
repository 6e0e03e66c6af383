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
