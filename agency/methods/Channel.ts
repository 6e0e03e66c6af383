import { moment } from '../dates';
import { whole } from '../fields';
import { service, type Methods } from '../method';
import { refuse } from '../refusal';
import { demoSettings } from '../settings';
import { materialMethods } from './Channel.materials';
import { posterMethods } from './Channel.posters';

/** Videos that advisers have uploaded. */
const videos = [
  {
    ID: 5001,
    Title: '京都奈良两日精华',
    Intro: '跟着顾问一，慢慢走过清水寺和奈良公园。',
    ClassID: 1,
    ClassName: '旅行',
    UserCode: '200001',
    PersonName: '顾问一',
    PlayCount: 326,
    PlacetCount: 48,
    IsAllowDownload: true,
    IsPublic: true,
    CreateDate: moment(-12, '10:30'),
    VideoLabels: [{ LabelID: 1, LabelName: '日本' }],
    VideoRelateds: [],
    OutVideoDetail: {
      ImageUrl: `${demoSettings().faceUrl}/staff/200001.png`,
      ImageVideo: { VideoUrls: [] },
    },
  },
];

export const Channel: Methods = {
  ...posterMethods,
  ...materialMethods,

  VideoByIDGet: service({ ID: whole }, ({ ID }) => ({
    VideoDetail: videos.find((video) => video.ID === ID) ?? refuse('视频不存在'),
  })),
};
