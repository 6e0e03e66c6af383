import { useState } from 'react';
import type { FlightLegProps } from '@/booking/common/screenProps';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { Toast } from '@/components/Toast';
import { daysLater, timeInChina } from '@/i18n/times';
import { usePage } from '@/navigation';
import type { StaffContact } from '@/net/services/EmployeeInfo';
import { OpeningFlight } from '../journeys/OpeningFlight';
import { OpenFlights } from '../journeys/OpenFlights';
import { EmergencyNoticeBar } from '../list/EmergencyNoticeBar';
import { FlightRow } from '../list/FlightRow';
import { openingCard } from '../list/openingCard';
import { TravelAdviserContacts } from '../list/TravelAdviserContacts';
import { allowedFlights, flightsAbroad } from './samples';

const guangzhou = { cityCode: 'CAN', cityName: '广州', isDomestic: true };
const beijing = { cityCode: 'BJS', cityName: '北京', isDomestic: true };

/** There and back, three weeks from now. */
const param: LegSearchRequest = {
  tripType: 1,
  ticketType: 0,
  adultQty: 1,
  childQty: 0,
  isPrivate: true,
  berthType: 'ALL',
  departures: [guangzhou, beijing],
  arrivals: [beijing, guangzhou],
  departureDates: [daysLater(timeInChina(), 20), daysLater(timeInChina(), 25)],
  officeIds: [49],
};

const leg: Omit<FlightLegProps, 'navigator'> = { sequence: 0, param, employee: [] };

const london = { cityCode: 'LON', cityName: '伦敦', isDomestic: false };
const abroad: LegSearchRequest = {
  ...param,
  ticketType: 1,
  berthType: 'Y',
  departures: [guangzhou, london],
  arrivals: [london, guangzhou],
};

export const listProperties: AreaExamples['properties'] = {
  DomesticFlightListPage: leg,
  IntlFlightListPage: { ...leg, param: abroad },
};

const adviser = (UserCode: string, StaffName: string, StaffWorkPhone: string): StaffContact => ({
  UserCode,
  StaffName,
  StaffWorkPhone,
  UserCommentScore: { ObjectAVGScore: 4.9 },
  UserServiceCount: { CustomerServiceCount: 1280, FormulaCount: 46 },
});

/** It tells at once what it has to say: only where somebody wants to see it. */
function Notice() {
  const { navigator } = usePage()!;
  const [situation, setSituation] = useState<{ Info_Content: string }>();
  const show = () =>
    setSituation({ Info_Content: '伦敦地铁1月21日起罢工三天，往返机场请预留时间' });
  return situation ? (
    <EmergencyNoticeBar situation={situation} navigator={navigator} />
  ) : (
    <Button onClick={show}>显示公告</Button>
  );
}

const openFlights = new OpenFlights();

/** A press opens them, another one on their flights chooses them. */
const Abroad = () =>
  flightsAbroad.map((flight, place) => (
    <Card key={place} style={openingCard.card}>
      <OpeningFlight
        flight={{ ...flight, No: 0, Key: String(place) }}
        openFlights={openFlights}
        onChoose={() => void Toast.info('选了这个航班')}
      />
    </Card>
  ));

export const listExamples: Example[] = [
  { title: '国际，可以展开', Example: Abroad },
  {
    title: '已选的航段',
    Example: () =>
      allowedFlights.map((flight, place) => (
        <FlightRow
          key={place}
          data={flight}
          leg={place ? '第2程' : '去程'}
          onBackPress={place ? undefined : () => void Toast.info('重新选择')}
        />
      )),
  },
  {
    title: '在线的差旅顾问；第二位没有可拨的号码',
    Example: () => (
      <TravelAdviserContacts
        height={260}
        staffContacts={[
          adviser('200001', '苏晓雯', '020-88880001'),
          adviser('200002', '方志远', '未登记'),
        ]}
      />
    ),
  },
  { title: '没有人在线', Example: () => <TravelAdviserContacts height={60} /> },
  { title: '目的地的紧急公告，出现时弹出', Example: Notice },
];
