/*
 * Gathers sample properties for the media pages, keyed by page name. The course and music samples
 * are spread in first, so a key of the same name further down would replace theirs. People and
 * comments are made from an index, and a comment takes its writer from viewer, so the same index
 * gives the same person in both lists.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { Toast } from '@/components/Toast';
import { joinAddress } from '@/net/address';
import { UtilFunc } from '@/net/UtilFunc';
import { settings } from '@/settings';
import { GroupKind } from '../films/groups/GroupKind';
import type { VideoComment } from '../films/records';
import { courseProperties } from './courses';
import { demoFilm } from './demoFilm';
import { musicProperties } from './music';

/**
 * Index 0 gives code 200001 and the name 顾问0; index 99, the last of the viewers, gives 200100.
 */
const viewer = (index: number) => ({
  UserCode: String(200001 + index),
  PersonName: `顾问${index}`,
  UserFace: UtilFunc.getUserPicture(String(200001 + index), 3),
});
/**
 * Indexes 0, 3, 6 and so on get the question five times over, so that long texts stand among short
 * ones.
 */
const comment = (index: number): VideoComment => ({
  ...viewer(index),
  CreateDate: '2027-09-01T10:30:00',
  Content: index % 3 ? '讲得很清楚，客人一看就明白。' : '请问冬天的行程也一样吗？'.repeat(5),
});

const UserInfo = { UserCode: '200001', PersonCode: '300001' };

export const examples: AreaExamples = {
  properties: {
    ...courseProperties,
    ...musicProperties,
    FullScreenVideoPlayer: { playUrl: joinAddress(settings.imResUrl, 'film.mp4') },
    VideoList: { UserInfo, type: 'VideoCollection' },
    VideoGroupsPage: { Type: GroupKind.folder, Label: null, LoginUserCode: UserInfo.UserCode },
    VideoListByGroupPage: { Type: GroupKind.class, Name: '航空', LabelID: 1 },
    VideoDetailPage: { videoDetail: { ID: 5001, Title: '京都奈良两日精华' } },
    VideoCommentListPage: {
      VideoComments: Array.from({ length: 30 }, (_, index) => comment(index)),
    },
    VideoViewerListPage: {
      VideoPlayLists: Array.from({ length: 100 }, (_, index) => viewer(index)),
    },
    VideoUploadPage: {
      isEdit: true,
      VideoInfo: demoFilm,
      UserInfo: { UserCode: '200001', PersonCode: '300001' },
      Refresh: () => undefined,
    },
    TextEditPage: {
      title: '海报文字',
      defaultValue: '三亚 亲子五日',
      posterPlaceholder: '最多录入 5 个汉字',
      isShowColorBoard: true,
      // void drops what Toast.info returns, so the callback itself gives nothing back.
      getDetail: (text, color) => void Toast.info(`${text}（${color}）`),
    },
  },
};
