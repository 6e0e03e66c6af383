import { joinAddress } from '@/net/address';
import { settings } from '@/settings';
import type { VideoDetail } from '../films/records';

/** Restricted, and with labels and orders that no list offers. */
export const demoFilm: VideoDetail = {
  ID: 1,
  Title: '关西六日亲子路线讲解',
  Intro: '从大阪进、东京出，适合第一次去日本的家庭',
  ClassID: 10,
  ClassName: 'Wi-Fi',
  IsAllowDownload: false,
  IsPublic: true,
  VideoLabels: [{ LabelID: 9001, LabelName: '旧标签' }],
  VideoRelateds: [
    { ID: 0, RelateOwnerTypeID: 1, RecordID: 'TK-1', DisplayName: '(全日空) 广州往返大阪春季特价' },
  ],
  OutVideoDetail: {
    ImageVideo: {
      VideoUrls: [{ Definition: 30, Url: joinAddress(settings.imResUrl, 'film.mp4') }],
    },
  },
  FileID: 'film',
  FileName: 'film.mp4',
  PlayStartDate: '2027-01-01 08:00:00',
  PlayEndDate: '2027-12-31 20:00:00',
  VideoAccessAuthoritys: [
    { AccessOwnerTypeID: 6, AccessOwnerCode: '1002' },
    { AccessOwnerTypeID: 6, AccessOwnerCode: '1003' },
  ],
};
