/*
 * Supplies made-up orders, tickets, stops and seats with which the order pages and their parts can
 * be shown without a real booking. Days are counted from today, so the samples don't grow old. The
 * plain objects `train` and `order` serve the order form, while `tickets` takes its sample through
 * `readTrade` and `mergeTrade` to fill a real store for the refund page.
 */
import { OnBusiness } from '@/booking/common/dev/OnBusiness';
import { changePassengers } from '@/booking/common/trade/changePassengers';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { TicketAction, TrainRefundChangeStore } from '@/booking/common/trade/refundChange';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';
import { screen } from '@/navigation';
import { readTrade } from '@/net/services/Trade';
import type { TrainOrderProps } from '../pages';
import { getSeats } from '../order/seats';
import { SeatMap } from '../order/SeatMap';
import { Timetable } from '../show/Timetable';
import type { TrainRecord } from '../trains';

/**
 * Counted from the time in China; evaluated when the module loads for `order` and the refund
 * sample.
 */
const day = (later: number) => daysLater(timeInChina(), later);

/** A fast train with few seats left in its best class. */
const train = {
  train_code: 'G6018',
  from_station: '深圳北',
  arrive_station: '长沙南',
  from_time: '09:10',
  arrive_time: '12:25',
  cost_time: 195,
  rz2: '388',
  rz2_num: '120',
  rz1: '620.5',
  rz1_num: '3',
} as TrainRecord;

/**
 * `satisfies` checks the fields against the page's props but keeps their exact type, so the
 * example below can spread `param`. The class in `data` repeats the price and count of `rz2` in
 * `train` and has to change with them.
 */
const order = {
  param: {
    tripType: 0,
    ticketType: 0,
    isPrivate: true,
    berthType: 'ALL',
    adultQty: 1,
    childQty: 0,
    departures: [{ cityCode: 'SZX', cityName: '深圳' }],
    arrivals: [{ cityCode: 'CSX', cityName: '长沙' }],
    departureDates: [day(10)],
    officeIds: [],
    clientCode: null,
  },
  employee: [],
  detail: train,
  data: { type: '二等座', num: '120', price: '388', code: 'rz2' },
} satisfies Partial<TrainOrderProps>;

/** Tickets on a train that leaves so many days from now. */
function tickets(changeOrReturn: TicketAction, later: number) {
  // `place` goes into the certificate and ticket numbers, so that no two passengers share one.
  const people = ['陈嘉文', '林晓彤', '买买提·艾力'].map((Name, place) => ({
    ID: place + 1,
    Name,
    Type: 'ADT',
    CertType: 'ID',
    CertNr: `44030119870312551${place}`,
    TicketNr: `E12345670${place}`,
    StatusID: 22,
  }));
  // Leaves at 23:50 and arrives at 03:05 on the next day, hence `later + 1`: a ride over midnight.
  const ride = {
    TrainNumber: 'G6018',
    DepartureTime: `${day(later)}T23:50:00`,
    ArrivalTime: `${day(later + 1)}T03:05:00`,
    CabinLevel: '二等座',
  };
  // `PassengerQty` matches the three passengers above.
  const booked = {
    OrderID: 'P1',
    OrderType: 3,
    BusinessTypeID: 1,
    StatusID: 11,
    Passengers: people,
    EurailP2P: {
      Segments: [{ Trains: [ride] }],
      Expenses: [{ TicketPrice: 388, PassengerQty: 3 }],
    },
  };
  // Read like an answer of the server, so the sample has the same form as a real trade. The `!`
  // relies on these fields being enough for `readTrade`.
  const Trade = mergeTrade(readTrade({ TradeID: 'T1', BookerID: '1', Orders: [booked] })!);
  const chosen = { orderDetail: { Trade }, changeOrReturn };
  const store = new TrainRefundChangeStore(chosen);
  // The store starts without these entries; each passenger is added with the type and class that
  // the ticket list shows.
  for (const one of changePassengers(Trade.Orders))
    store.addListItem({ ...one, typeName: '成人票', CabinLevel: ride.CabinLevel });
  return store;
}

/**
 * The number of a stop is its place plus one, in two digits: 虎门, at place 1, is `02` with 02:10,
 * 02:13 and an interval of 3. The first stop has no `starttime`, the last no `arrtime`, and
 * neither has an interval, since both 0 and 6 leave no remainder by 6.
 */
const stops = ['深圳北', '虎门', '广州南', '韶关', '郴州西', '长沙南', '武汉'].map(
  (name, place) => ({
    stationno: String(place + 1).padStart(2, '0'),
    name,
    starttime: place ? `0${place + 1}:10` : '----',
    arrtime: place < 6 ? `0${place + 1}:13` : '----',
    interval: place % 6 ? '3' : '----',
  }),
);

export const orderExamples: Example[] = [
  {
    title: '因公订单，需先登录企业账号',
    Example: () => (
      <OnBusiness
        title="填写资料"
        open={(navigator, employee) => {
          // Copied, not changed in place: `order` is also the sample of the private form in
          // `orderProperties`.
          const param = { ...order.param, isPrivate: false };
          const passProps = { ...order, param, employee };
          navigator.push({ component: screen('TrainOrderFillPage'), passProps });
        }}
      />
    ),
  },
  {
    title: '时刻表',
    Example: () => <Timetable code="G6018" stops={stops} from="虎门" to="长沙南" />,
  },
  ...(['rz2', 'rz1', 'swz'] as const).map((code, place) => ({
    title: `选座：${['二等座', '一等座', '商务座'][place]}`,
    // Each map is for two seats. Presses go nowhere, so the picture stays as `getSeats` made it.
    Example: () => <SeatMap rows={getSeats(code, 2)} onToggle={() => undefined} />,
  })),
];

/**
 * The keys are the names of the pages that get these props. The refund store is made once, on
 * load, so what is done to it stays for the next showing.
 */
export const orderProperties: AreaExamples['properties'] = {
  TrainOrderFillPage: order,
  TrainChangeReturnPage: { store: tickets(TicketAction.refund, 5) },
};
