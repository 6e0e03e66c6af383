import type { AreaExamples } from '@/components/dev/Examples';
import { cabinProperties, segmentExamples } from './cabins';
import { cardExamples } from './cards';
import { changes } from './changes';
import { fareExamples } from './fares';
import { homeExamples } from './home';
import { listExamples, listProperties } from './lists';
import { orderExamples, orderProperties } from './orders';
import { productExamples, productProperties } from './products';

export const examples: AreaExamples = {
  gallery: {
    航班卡片: cardExamples,
    航班列表: listExamples,
    国际航段: segmentExamples,
    舱位: fareExamples,
    订单: orderExamples,
    目的地产品: productExamples,
    改签: changes,
    旧版首页: homeExamples,
  },
  properties: { ...listProperties, ...cabinProperties, ...productProperties, ...orderProperties },
};
