import type { FlightSearchRequest } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screens';
import type { AreaExamples } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';

const [guangzhou, beijing] = [
  { cityCode: 'CAN', cityName: '广州', isDomestic: true },
  { cityCode: 'BJS', cityName: '北京', isDomestic: true },
];

/** There and back, three weeks from now. */
const param: FlightSearchRequest = {
  tripType: 1,
  ticketType: 0,
  adultQty: 1,
  childQty: 0,
  isPrivate: true,
  berthType: 'ALL',
  departures: [guangzhou!, beijing!],
  arrivals: [beijing!, guangzhou!],
  departureDates: [daysLater(timeInChina(), 20), daysLater(timeInChina(), 25)],
  officeIds: [49],
  clientCode: null,
};

const leg: Omit<FlightLegProps, 'navigator'> = { sequence: 0, param, employee: [] };

export const listProperties: AreaExamples['properties'] = { DomesticFlightListPage: leg };
