import type { Example } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';
import { FlashSales } from '../home/FlashSales';
import { TravelPlan } from '../home/TravelPlan';

const nothing = () => undefined;

const detail = { ProductID: '9001', ID: '200', SKPID: '300' };

const plan = {
  ID: '3f0c2a10-5b1e-4d6f-9a00-000000000001',
  Title: '日本关西赏枫六日，从大阪到东京，一路慢慢走',
  Tags: '温泉,美食',
  UserCode: '200002',
  PersonName: '方志远',
  IMNr: '10002',
  CoverImagePath: 'library/OSA-1.jpg',
  Routes: '大阪 → 京都 → 东京',
  Days: 6,
};

export const homeExamples: Example[] = [
  {
    title: '限时秒杀；第二个没有价格',
    Example: () => (
      <FlashSales
        onOpen={nothing}
        sales={[
          {
            DisplayName: '珠江夜游船票',
            SKDetails: [{ ...detail, SecondKillSalesPrice: 69 }],
          },
          { DisplayName: `${daysLater(timeInChina(), 1)} 开抢`, SKDetails: [] },
        ]}
      />
    ),
  },
  { title: '旅行方案', Example: () => <TravelPlan plan={plan} onOpen={nothing} /> },
  {
    title: '一天，没有封面；顾问不在线上聊天',
    Example: () => (
      <TravelPlan
        plan={{ ...plan, Days: 1, CoverImagePath: undefined, IMNr: undefined }}
        onOpen={nothing}
      />
    ),
  },
];
