/*
 * Checks how orders are found, paid, cancelled and turned into journeys once they are booked, as
 * an adviser and as a traveller see them. Three helpers wrap one service each, with defaults that
 * a test can override. The tests share one agency and its demo orders, and some of them pay or
 * cancel an order, so they look up a fitting one when they run instead of naming a fixed number.
 * Results are read back through the same services, to see that the views agree.
 */
import dayjs from 'dayjs';
import { day } from '../dates';
import { qrCodeIn } from '../qrCodeIn';
import { testAgency } from '../testing';
import { OrderState } from './states';

const agency = testAgency();

const ADVISER = '200001';
const TRAVELLER = '500001';

/**
 * Holds only fields of interest here. The answers are cast to these types, so nothing checks their
 * shape at run time.
 */
interface Line {
  Intro: string;
  PSOTypeID: number;
  ProductCategoryID: number;
  CustomerDocStatusID: number;
}
interface Order {
  SOShortNr: string;
  BookerID: string;
  BookerName: string;
  TotalAmount: number;
  ReceivedAmount: number;
  BalanceAmount: number;
  IsPayable: boolean;
  ProductSalesOrders: Line[];
}

/**
 * Asks for up to 1000 orders between wide dates, so that one call brings the whole list. What
 * stands in wanted comes last and wins, so a null there replaces a default date.
 */
async function followed(wanted: object = {}) {
  const answer = await agency.service('OrmidaCore.SalesOrderByBookerID', {
    UserCode: ADVISER,
    PageCount: 0,
    PageSize: 1000,
    StartDate: '2011-01-01',
    EndDate: '2030-12-31',
    ...wanted,
  });
  return answer as unknown as { RowCount: number; SalesOrders: Order[] };
}

/**
 * TradeID holds the short number of the order, which is why a test can hand it on to the
 * cancelling service. No page size is sent unless wanted has one.
 */
async function trades(wanted: object = {}) {
  const { Result } = await agency.rest('ABIS.BizSimTradeGetList', {
    UserCode: TRAVELLER,
    ...wanted,
  });
  type Trade = Order & { TradeID: string; IsAllowClose: boolean; StatusID: number };
  return Result as { TotalResults: number; Trades: Trade[] };
}

/**
 * Asks for hotels, trains and flights at home and abroad, as one text with commas. Pages are asked
 * for from 1 here, while followed sends 0.
 */
async function journeys(wanted: object) {
  const { Code, Result } = await agency.rest('ABIS.CustomerJourneyByConditionGet', {
    UserCode: ADVISER,
    ProductCategoryID: '2,3,8,9',
    PageSize: 1000,
    PageCount: 1,
    IsPassengerOutTicket: true,
    ...wanted,
  });
  // Result is cast without a check, so a failed call has to stop the test here.
  expect(Code).toBe(0);
  interface Journey {
    SOShortNr: string;
    DepartureDate: string;
    SeqNr: number;
    Flights: { SeqNr: number }[];
    Hotels: unknown;
    Tickets: object[];
  }
  return Result as { RowCount: number; JourneyInfos: Journey[] };
}

/**
 * This list and the next one meet at the present moment: one runs from now for two years, the
 * other from 2010 until now.
 */
const upcoming = () =>
  journeys({ StartDate: dayjs().format(), EndDate: dayjs().add(2, 'year').format() });
const made = () => journeys({ StartDate: '2010-01-01', EndDate: dayjs().format(), IsDesc: true });

const tabs = [OrderState.awaitingApproval, OrderState.awaitingPayment, OrderState.finished];

it('has more than two pages in every list and tab', async () => {
  // The trades of a tab count in pages of five, everything else in pages of ten. The quotient
  // stays a fraction: 20 orders make exactly 2 pages and fail, 21 make 2.1 and pass.
  const pages = await Promise.all([
    ...[null, ...tabs].map(async (DocStatusID) => (await followed({ DocStatusID })).RowCount / 10),
    trades().then(({ TotalResults }) => TotalResults / 10),
    ...tabs.map(async (StatusID) => (await trades({ StatusID })).TotalResults / 5),
    upcoming().then(({ RowCount }) => RowCount / 10),
    made().then(({ RowCount }) => RowCount / 10),
  ]);
  // Comparing the short lists with an empty one shows their page counts when the test fails.
  expect(pages.filter((count) => count <= 2)).toEqual([]);
});

it('finds orders by everything that the filters offer', async () => {
  const { SalesOrders } = await followed();
  const [order] = SalesOrders.filter(({ BookerName }) => BookerName === '李静怡');
  const numbers = async (wanted: object) =>
    (await followed(wanted)).SalesOrders.map(({ SOShortNr }) => SOShortNr);
  // The dates are cleared, so the number has to find the order by itself.
  expect(await numbers({ SOShortNr: order!.SOShortNr, StartDate: null, EndDate: null })).toEqual([
    order!.SOShortNr,
  ]);
  expect(await numbers({ BookerName: '静怡' })).toContain(order!.SOShortNr);
  // Two filters narrow the list together instead of adding up what each of them finds.
  expect(await numbers({ PassengerName: '李静怡', BookerName: '王思远' })).toEqual([]);
  const cars = (await followed({ ProductCategoryID: 809 })).SalesOrders;
  // Without this an empty answer would pass the loop with nothing tested.
  expect(cars.length).toBeGreaterThan(0);
  for (const { ProductSalesOrders } of cars)
    expect(ProductSalesOrders).toContainEqual(expect.objectContaining({ ProductCategoryID: 809 }));

  const today = day(0);
  const search = { TradeID: '', PassengerName: '', OrderType: 8, EndDate: '' };
  const all = await trades({ ...search, StartDate: '2010-01-01' });
  // No page size was given, so all trades have to come at once.
  expect(all.Trades).toHaveLength(all.TotalResults);
  expect(all.TotalResults).toBeGreaterThan(10);
  expect(await trades({ ...search, StartDate: today })).toEqual({ TotalResults: 0, Trades: [] });
});

describe('an order that waits for its payment', () => {
  // Gives the list of unpaid orders, not a yes or no, and asks afresh at each call.
  const isUnpaid = async () => {
    const { SalesOrders } = await followed({ DocStatusID: OrderState.awaitingPayment });
    return SalesOrders;
  };

  it('is paid in every list, detail and trade once its link was used', async () => {
    // A part of this order is paid already, so balance and total differ, and a page that asked for
    // the whole total would be caught.
    const [order] = (await isUnpaid()).filter(({ ReceivedAmount }) => ReceivedAmount > 0);
    const { SOShortNr, BookerID, TotalAmount, ReceivedAmount } = order!;
    expect(order).toMatchObject({ BalanceAmount: TotalAmount - ReceivedAmount, IsPayable: true });
    const { Route, QRCode } = await agency.service('VelunorCom.CreateRoute', {
      // As the app writes it, blank and all; nobody believes the amount.
      Url: `${agency.siteUrl}/GetPay.aspx?OrderId=${SOShortNr}&PayLoginAccount=${BookerID}&PayMoney=1&PayRemark= &PayType=0`,
      CreateQRCode: true,
    });
    const { headers } = agency.control;
    // Only the path of the picture's address is kept and put behind agency.url, because the host
    // named in it need not be one that the test can reach.
    const picture = await fetch(agency.url + new URL(QRCode as string).pathname);
    expect(qrCodeIn(Buffer.from(await picture.arrayBuffer()))).toBe(Route);
    const page = await fetch(Route as string, { headers });
    expect(await page.text()).toContain(`¥${TotalAmount - ReceivedAmount}</p>`);
    // Looking at the page pays nothing.
    expect((await isUnpaid()).map((one) => one.SOShortNr)).toContain(SOShortNr);

    // After redirects page.url is the address where fetch ended up, so the POST goes to the
    // payment page itself and not to the short link.
    const paid = await fetch(page.url, { method: 'POST', headers });
    expect(await paid.text()).toContain('¥0');
    const expected = { ReceivedAmount: TotalAmount, BalanceAmount: 0, IsPayable: false };
    // An array in toMatchObject has to match in length too, so exactly one order may come back.
    expect((await followed({ SOShortNr })).SalesOrders).toMatchObject([expected]);
    expect((await agency.service('OrmidaCore.SalesOrderGet', { SOShortNr })).Data).toMatchObject(
      expected,
    );
    const { Result } = await agency.rest('ABIS.SimTradeGet', { TradeID: SOShortNr, BookerID });
    expect(Result).toMatchObject({ Trade: expected });
    // A second press learns that it is paid, too.
    const twice = await fetch(page.url, { method: 'POST', headers });
    expect(await twice.text()).toContain('<h2>出票中</h2>');
  });

  it('is closed by its booker alone, and only while nothing is paid', async () => {
    const [open] = (await trades({ StatusID: OrderState.awaitingPayment })).Trades;
    const [issued] = (await trades({ StatusID: OrderState.finished })).Trades;
    expect([open!.IsAllowClose, issued!.IsAllowClose]).toEqual([true, false]);
    const cancel = (SOShortNr: string, OperatorUserCode = TRAVELLER) =>
      agency.rest('ABIS.SalesOrderCancel', { SOShortNr, OperatorUserCode });
    // The refusals come before the success: once the order is cancelled, it could no longer show
    // that somebody else is turned away while it is open.
    expect(await cancel(open!.TradeID, '500002')).toMatchObject({ Code: 1 });
    expect(await cancel(issued!.TradeID)).toMatchObject({ Code: 1, Msg: '这个订单已不能取消' });
    expect(await cancel(open!.TradeID)).toMatchObject({ Code: 0 });
    expect((await trades({ TradeID: open!.TradeID })).Trades).toMatchObject([
      { StatusID: OrderState.cancelled, IsAllowClose: false, IsPayable: false, BalanceAmount: 0 },
    ]);
  });

  it('has a link that opens in any browser, drawn as a code only where that is asked for', async () => {
    const Url = `${agency.siteUrl}/GetPay.aspx?q={"a":1}`;
    const answer = await agency.service('VelunorCom.CreateRoute', { Url, CreateQRCode: false });
    expect(answer).not.toHaveProperty('QRCode');
    // With a manual redirect fetch does not follow the link, so the target can be read from the
    // header.
    const { headers } = await fetch(answer.Route as string, { redirect: 'manual' });
    // The address comes back as the URL class writes it, with its quotes escaped: ?q={%22a%22:1}.
    expect(headers.get('location')).toBe(new URL(Url).href);
  });

  // One runs a script and the other has no host; neither gets a link, although a code was asked
  // for.
  it.each(['javascript:alert(1)', '/GetPay.aspx'])('gets no link to %s', async (Url) => {
    const answer = await agency.service('VelunorCom.CreateRoute', { Url, CreateQRCode: true });
    expect(answer).not.toHaveProperty('Route');
  });
});

it('tells journeys from what was exchanged, refunded or not issued', async () => {
  const future = (await upcoming()).JourneyInfos;
  const tomorrow = day(1);
  expect(future.some(({ DepartureDate }) => DepartureDate.startsWith(tomorrow))).toBe(true);
  // ISO times sort as text in the order of time, and toSorted leaves the list that it is compared
  // with untouched.
  const times = future.map(({ DepartureDate }) => DepartureDate);
  expect(times).toEqual(times.toSorted());

  const { SalesOrders } = await followed({ BookerName: '陈嘉树' });
  // The change is a state of a product, so the order is found through its lines.
  const changed = SalesOrders.find((one) =>
    one.ProductSalesOrders.some(
      ({ CustomerDocStatusID }) => CustomerDocStatusID === OrderState.changed,
    ),
  )!;
  // Each match below allows exactly one ticket, so the traveller who changed must be missing from
  // the old flight and stand on the new one.
  const trips = future.filter(({ SOShortNr }) => SOShortNr === changed.SOShortNr);
  // Two travel; one of them has exchanged his ticket.
  expect(trips).toMatchObject([
    { SeqNr: 1, Flights: [{ SeqNr: 1 }], Hotels: '[]', Tickets: [{}] },
    { SeqNr: 1, Flights: [{ SeqNr: 1 }], Hotels: '[]', Tickets: [{}] },
  ]);
  const unpaid = (await followed({ DocStatusID: OrderState.awaitingPayment })).SalesOrders.map(
    (one) => one.SOShortNr,
  );
  expect(future.filter(({ SOShortNr }) => unpaid.includes(SOShortNr))).toEqual([]);
});
