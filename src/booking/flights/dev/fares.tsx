import { View } from 'react-native';
import type { Berth } from '@/booking/common/flights';
import { SHADES } from '@/booking/common/show/surfaces';
import { Button } from '@/components/Button';
import type { Example } from '@/components/dev/Examples';
import { Card } from '@/components/Card';
import { Toast } from '@/components/Toast';
import { COLORS, SPACE } from '@/components/theme';
import { usePage } from '@/navigation';
import type { Brand } from '@/booking/common/flights';
import { CabinRow } from '../fares/CabinRow';
import { askForPolicy } from '../fares/PolicyFlightsPopup';
import { fare } from './records';
import { allowedFlights, breaches, flightsAbroad, openFlight } from './samples';

const press = { onItemClick: () => void Toast.info('订') };

interface RowsProps {
  fares: readonly { data: Berth; brand?: Brand }[];
  ground?: string;
}

const Rows = ({ fares, ground }: RowsProps) => (
  <Card style={{ paddingVertical: 0, backgroundColor: ground }}>
    {fares.map((one, place) => (
      <View
        key={place}
        style={place > 0 && { borderTopWidth: 0.5, borderTopColor: COLORS.listBorder }}
      >
        <CabinRow {...one} rowData={openFlight} {...press} />
      </View>
    ))}
  </Card>
);

const brand = (BrandName: string, BrandIcons: string, BrandTexts: string) => ({
  BrandName,
  BrandIcons,
  BrandTexts,
});

/** What a journey abroad costs, as the airline calls its fares. */
const branded = [
  {
    data: fare(6796, { FlightCOS: 'V', Seats: '4', CondBaggage: undefined }),
    brand: brand('经济舱 特惠', 'CARRYON;MEALS', '手提行李8公斤;机上餐食'),
  },
  {
    data: fare(23860, { Cabin: 'C', CabinName: '商务舱', FlightCOS: 'D' }),
    brand: brand(
      '商务舱 灵活',
      'CARRYON;BAGGAGE;MEALS;SEATRES;PRIORITY;LOUNGE;MILEAGE',
      '手提行李16公斤;托运行李两件;机上餐食;免费选座;优先登机;贵宾室;里程累积',
    ),
  },
];

/** All that a fare can say at once, and one that is sold out. */
const longest = [
  {
    data: fare(12860, {
      CabinName: '高端经济舱',
      DiscountRate: 8.5,
      AgencyCode: 'CZA',
      BigCustomerCode: 'CZ01',
      IsConformPolicy: false,
      BreachPolicy: breaches,
      Food: '早餐',
    }),
  },
  { data: fare(1, { Seats: 'C' }) },
];

type Offered = Parameters<typeof askForPolicy>[1];

function PolicyButtons() {
  const page = usePage();
  const ask = async (offered: Offered) => {
    const answer = page && (await askForPolicy(page, offered));
    Toast.info(answer === 'stay' ? '继续预订' : (answer?.FlightNumber ?? '取消'));
  };
  const offered: Record<string, Offered> = {
    国内: { data: allowedFlights, breachPolicy: breaches },
    国际: { data: flightsAbroad, breachPolicy: [], flightType: 'intl' },
  };
  return (
    <View style={{ gap: SPACE.s, paddingHorizontal: SPACE.m }}>
      {Object.entries(offered).map(([title, one]) => (
        <Button key={title} onClick={() => void ask(one)}>
          {title}
        </Button>
      ))}
    </View>
  );
}

export const fareExamples: Example[] = [
  {
    title: '在航班列表里',
    Example: () => (
      <Rows ground={SHADES.opened} fares={openFlight.BerthList.map((data) => ({ data }))} />
    ),
  },
  { title: '有品牌', Example: () => <Rows fares={branded} /> },
  { title: '最长的；售完的不显示', Example: () => <Rows fares={longest} /> },
  { title: '符合差旅政策的航班', Example: PolicyButtons },
];
