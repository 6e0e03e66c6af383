import type { AreaExamples } from '../../components/dev/Examples';
import { Toast } from '../../components/Toast';
import { joinAddress } from '../../net/address';
import { settings } from '../../settings';

export const examples: AreaExamples = {
  properties: {
    FullScreenVideoPlayer: { playUrl: joinAddress(settings.imResUrl, 'film.mp4') },
    TextEditPage: {
      title: '海报文字',
      defaultValue: '三亚 亲子五日',
      posterPlaceholder: '最多录入 5 个汉字',
      isShowColorBoard: true,
      getDetail: (text, color) => void Toast.info(`${text}（${color}）`),
    },
  },
};
