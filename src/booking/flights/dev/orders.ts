import { demoFlight } from '@/booking/common/dev/demoFlight';
import type { AreaExamples } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';

const [start, end] = [10, 16].map((days) => daysLater(timeInChina(), days)) as [string, string];
const guangzhou = { cityCode: 'CAN', cityName: '广州' };
const shanghai = { cityCode: 'SHA', cityName: '上海' };

export const orderProperties: AreaExamples['properties'] = {
  FlightOrderPage: {
    param: {
      isPrivate: true,
      ticketType: 0,
      tripType: 1,
      adultQty: 1,
      childQty: 0,
      departureDates: [start, end],
    },
    employee: [],
    selectedFlights: [demoFlight(guangzhou, shanghai, start), demoFlight(shanghai, guangzhou, end)],
  },
};
