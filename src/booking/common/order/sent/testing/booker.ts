import type { BookingUser } from '@/net/bookingUser';
import { EmployeeInfo, type EmployeeRecord } from '@/net/services/EmployeeInfo';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import type { BookingStore } from '../../BookingStore';
import { fetchCoupons } from '../../coupons';
import { salesOrderCancel } from '../../requests';
import type { BookingNote } from '../../salesOrder';
import { booker, BOOKER } from '../../testing';
import { AppRun, currentRun, Device } from './device';

/** For tests: 陈立群 books for 郑伟民, whose journeys 林婉清 approves. */

export { BOOKER };
export const APPROVER = '500002';
const TRAVELLER = '600003';

const user = {
  ...booker,
  DeptCode: 'D5101',
  Permission: { DataAccessPermissions: [{ SysKey: 'Payment_Balance' }] },
} as BookingUser;

// Each run of the app has modules of its own, so only their types can be imported.
type Trains = typeof import('@/booking/trains/order/testing');
type Flights = typeof import('@/booking/flights/order/testing');
type Hotels = typeof import('@/booking/hotels/order/testing');
type Agency = Parameters<Hotels['checkedRate']>[0];
type Store = new (props: object, user: BookingUser) => BookingStore;

interface Kind {
  /** What is chosen before the form opens. */
  choose: (agency: Agency) => Promise<{ param: object }>;
  /** That of the form. */
  store: () => Store;
  /** Pays for a part of it. */
  coupon?: string;
}

const onBusiness = { isPrivate: false, childQty: 0 };
const trainStore = () =>
  require('@/booking/trains/order/TrainBookingStore').TrainBookingStore as Store;
const flightStore = () =>
  require('@/booking/flights/order/FlightOrderStore').FlightOrderStore as Store;

async function oneFlight(leg: 0 | 1) {
  const { flight, search } = require('@/booking/flights/order/testing') as Flights;
  const selectedFlights = [await flight(leg, (_, flights) => flights === 1)];
  return { param: { ...search(leg), ...onBusiness, tripType: 0 }, selectedFlights };
}

const kinds = {
  trains: {
    choose: () => {
      const { search, seats } = require('@/booking/trains/order/testing') as Trains;
      return seats('二等座', undefined, search(onBusiness));
    },
    store: trainStore,
  },
  'trains home': {
    choose: () => {
      const { search, seats } = require('@/booking/trains/order/testing') as Trains;
      const { departures: arrivals, arrivals: departures } = search();
      return seats('二等座', undefined, search({ ...onBusiness, departures, arrivals }));
    },
    store: trainStore,
  },
  flights: {
    choose: () => oneFlight(0),
    store: flightStore,
    coupon: '5520000001',
  },
  'flights home': { choose: () => oneFlight(1), store: flightStore },
  'flights abroad': {
    choose: async () => {
      const { abroad, days, place, search } = require('@/booking/flights/order/testing') as Flights;
      const [departures, arrivals] = [['CAN', 'TYO'].map(place), ['TYO', 'CAN'].map(place)];
      const way = { ticketType: 1 as const, departures, arrivals, departureDates: days };
      const param = { ...search(0), ...onBusiness, ...way };
      return { param, ...(await abroad(param)) };
    },
    store: flightStore,
    coupon: '5520000002',
  },
  hotels: {
    choose: async (agency) => {
      const { checkedRate, stayIn } = require('@/booking/hotels/order/testing') as Hotels;
      const param = stayIn();
      const detail = { HotelID: '10092', HotelName: '悦行商务酒店' };
      return { param, detail, data: await checkedRate(agency, param), isPrivate: false };
    },
    store: () => require('@/booking/hotels/order/HotelOrderStore').HotelOrderStore as Store,
  },
} satisfies Record<string, Kind>;
export type KindName = keyof typeof kinds;

const chosen = {} as Record<KindName, { param: object }>;
let employee: EmployeeRecord[];
let coupons: CashCoupon[];

/** Searches once for what all tests order. */
export async function choose(agency: Agency) {
  const query = { PersonCode: TRAVELLER, PageSize: 1, PageCount: 1 };
  employee = (await EmployeeInfo.getList(query))!.Result.EmployeeInfos;
  coupons = await fetchCoupons(BOOKER);
  for (const [name, kind] of Object.entries(kinds))
    chosen[name as KindName] = await kind.choose(agency);
}

/** That with which he pays for orders of this kind, as it is by now. */
export async function couponOf(name: KindName) {
  const { coupon }: Kind = kinds[name];
  return coupon
    ? (await fetchCoupons(BOOKER)).find(({ CcpCode }) => CcpCode === coupon)
    : undefined;
}

function load(Form: () => Store, read: (title: string, text?: string) => void) {
  const { session } = require('@/net/session') as typeof import('@/net/session');
  const { Alert } = require('@/platform/Alert') as { Alert: { alert: jest.Mock } };
  const { onReturn } = require('@/platform/onReturn') as { onReturn: jest.Mock };
  const { watchOrders } =
    require('@/booking/watchOrders') as typeof import('@/booking/watchOrders');
  const { forgetPeople } = require('@/net/forgetPeople') as typeof import('@/net/forgetPeople');
  const { orderRecords } = require('../orderRecords') as typeof import('../orderRecords');
  const { resumeOrders } = require('../sentOrders') as typeof import('../sentOrders');
  // Of the module with all bookings nothing else is needed.
  jest.doMock('@/booking/lazy', () => ({
    resumeOrders: () => (currentRun() as Booker['app']).modules.resumeOrders(),
  }));
  Alert.alert.mockImplementation(read);
  session.start(BOOKER);
  watchOrders();
  const tellReturn = () => onReturn.mock.calls.forEach(([listener]) => (listener as () => void)());
  return { Form: Form(), session, tellReturn, orderRecords, resumeOrders, forgetPeople };
}

/** Gives up the latest order, if that is possible: the next one finds deposit and coupon as they were. */
export async function cancelLatest() {
  const query = { UserCode: BOOKER, PageNo: 0, PageSize: 1 };
  const [latest] = (await OrderInfo.getBizSimTrades(query))!.Result.Trades;
  if (latest?.IsAllowClose)
    await salesOrderCancel({ SOShortNr: latest.TradeID, OperatorUserCode: BOOKER });
}

/** Whatever tells the traveller from others who have his name. */
export const certificates = () =>
  employee.flatMap(({ Proofs }) => Proofs.map(({ Value }) => Value));

/** In the place of an order's number. */
export const NONE = 'there is no order';
export const UNKNOWN = 'nobody can tell';

export class Booker {
  readonly device = new Device();
  /** Where he looks. */
  app!: AppRun<ReturnType<typeof load>>;
  /** What he has read of his order, and in which run of the app. */
  readonly heard: { app: unknown; text: string }[] = [];
  readonly complaints: string[] = [];

  constructor(
    private readonly kind: KindName,
    private readonly BTANr?: object,
  ) {
    this.opens();
  }

  /** Anew, or in a further tab. */
  opens() {
    const app: Booker['app'] = new AppRun(this.device, () =>
      load(kinds[this.kind].store, (title, text = '') => {
        if (app.modules.session.userCode !== BOOKER) this.hears(app, 'somebody else reads it');
        else if (!title || title.includes('审批人')) this.complaints.push(title + text);
        else this.hears(app, /T\d+/.exec(text)?.[0] ?? NONE);
      }),
    );
    this.app = app;
  }

  get read() {
    return this.heard.map(({ text }) => text);
  }

  private hears(app: unknown, text: string) {
    this.heard.push({ app, text });
  }

  /** Fills in a new form, and presses its button. */
  orders({ kind = this.kind, ...change }: Partial<BookingNote> & { kind?: KindName } = {}) {
    const { app, BTANr } = this;
    const { param, ...more } = chosen[kind];
    const { coupon }: Kind = kinds[kind];
    void app.do(async () => {
      const props = { ...more, param: { ...param, BTANr }, employee };
      const form = new app.modules.Form(props, user);
      form.edit({ couponInfo: coupons.find(({ CcpCode }) => CcpCode === coupon) });
      form.editBooking(change);
      const end = await form.submit();
      if (end.status === 'placed') this.hears(app, end.order.SOShortNr + (end.note ?? ''));
      else if (end.status !== 'asked again')
        this.hears(app, end.status === 'unknown' ? UNKNOWN : NONE);
    });
  }

  /** To the app, or the line to him. */
  returns() {
    this.app.do(this.app.modules.tellReturn);
  }

  /** What the device still keeps of his orders. */
  get kept() {
    return this.app.do(this.app.modules.orderRecords);
  }

  signsIn(userCode = BOOKER) {
    this.app.do(() => this.app.modules.session.start(userCode));
  }

  /** Withdraws his consent. */
  isForgotten() {
    return this.app.do(this.app.modules.forgetPeople);
  }
}
