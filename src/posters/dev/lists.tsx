import type { AreaExamples } from '../../components/dev/Examples';
import { PosterCategory, type UserPoster } from '../records';

const UserInfo = { UserCode: '200001', PersonCode: '300001' };

const poster: UserPoster = {
  ID: 8101,
  Title: '早安，旅行的人',
  ImagePath: 'daily/morning-1.jpg',
  PosterCategoryID: PosterCategory.morning,
  IsShare: false,
};

export const lists: AreaExamples = {
  properties: {
    PosterEntrance: { UserInfo },
    DailyPosterListPage: { UserInfo },
    PosterDetailPage: { UserPosterList: poster, IsShow: true, UserInfo },
  },
};
