/*
 * Supplies sample properties for four poster pages, and a gallery example of the share row whose
 * press only shows an alert.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { Alert } from '@/platform/Alert';
import { PosterShareRow } from '../PosterShareRow';
import { PosterCategory, type UserPoster } from '../records';

const UserInfo = { UserCode: '200001', PersonCode: '300001' };

/**
 * A morning poster with an ID not above 8197, so `layoutOf` gives it the standard form of 569 by
 * 1000.
 */
const poster: UserPoster = {
  ID: 8101,
  Title: '早安，旅行的人',
  ImagePath: 'daily/morning-1.jpg',
  PosterCategoryID: PosterCategory.morning,
  IsShare: false,
};

const share = () => Alert.alert('暂时保存图片存到本地，再分享到朋友圈');

export const lists: AreaExamples = {
  gallery: {
    分享: [{ title: '分享到', Example: () => <PosterShareRow clickItem={share} /> }],
  },
  properties: {
    PosterEntrance: { UserInfo },
    DailyPosterListPage: { UserInfo },
    PosterDetailPage: { UserPosterList: poster, IsShow: true, UserInfo },
    PosterRecordPage: { UserCode: UserInfo.UserCode, UserInfo },
  },
};
