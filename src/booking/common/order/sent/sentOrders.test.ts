/*
 * Plays an order through from the press of the button to what the booker reads, while requests to
 * the agency fail or dawdle and he does something else meanwhile. `live` sets the fault, presses,
 * lets time pass and mends the line; `expectSound` then compares the agency's list with what he
 * was told. The tests share one agency, so they count orders from a number taken beforehand, and
 * the latest order is cancelled after each test. `he` is shared with that clean-up, so each test
 * has to set it anew.
 */
import { UtilFunc } from '@/net/UtilFunc';
import { settings } from '@/settings';
import type { Fault } from '../../../../../agency/faults';
import { agencyFor } from '../../../../../agency/testing';
import { ApplicationState } from '../applicationState';
import { approvedApplication } from '../testing';
import {
  APPROVER,
  Booker,
  BOOKER,
  cancelLatest,
  certificates,
  choose,
  couponOf,
  NONE,
  UNKNOWN,
  type KindName,
} from './testing/booker';
import { fakeWorld, pass, takeTime as mockTime } from './testing/device';

// Jest lifts this above the imports and lets the factory use outside variables only if their names
// begin with "mock", hence the renamed import. It is read inside the arrow function, when
// something waits, and not while the mock is set up.
jest.mock('node:timers/promises', () => ({
  setTimeout: (milliseconds: number) => mockTime(milliseconds),
}));

const agency = agencyFor(settings);
beforeAll(async () => {
  // Has to come before any `Booker` orders: his form is filled from the choice, the employee and
  // the coupons that this leaves behind.
  await choose(agency);
  fakeWorld();
});

/**
 * In seconds, as `pass` takes them. Delays of faults and the system clock are in milliseconds,
 * hence the factor 1000 further down.
 */
const MINUTE = 60;
const HOUR = 60 * MINUTE;

/** Of a coupon. */
const USED = 2;

/**
 * With `times: 1` a fault hits one request, and a second try gets through. Without it the fault
 * lasts until `clearFaults`, which `live` calls after about four minutes.
 */
const faults = {
  'is refused': { kind: 'refuse', Msg: '系统繁忙', times: 1 },
  'gets lost': { kind: 'drop', times: 1 },
  'is done, but its answer gets lost': { kind: 'answerLost', times: 1 },
  'takes 72 seconds': { delay: 72_000, times: 1 },
  'gets lost for four minutes': { kind: 'drop' },
  /** From then on the whole line is down, for as long. */
  'is done on the way into a tunnel': { kind: 'answerLost', times: 1 },
} satisfies Record<string, Partial<Fault>>;
type FaultName = keyof typeof faults;

interface Happening {
  /** As soon as the agency is asked. */
  atOnce?: (he: Booker) => void;
  /** A second later. */
  later?: (he: Booker) => Promise<void> | void;
}

const happenings = {
  'nothing else happens': {},
  'he goes back and orders the same': { atOnce: (he) => he.orders() },
  'he leaves the app and comes back': {
    later: async (he) => {
      // The waits add up: he returns 20 and 120 seconds after this begins.
      for (const seconds of [20, 100]) {
        await pass(seconds);
        he.returns();
      }
    },
  },
  'the app ends and starts anew': { atOnce: (he) => he.app.close(), later: (he) => he.opens() },
  'the app ends, and he orders the same anew': {
    atOnce: (he) => he.app.close(),
    later: (he) => {
      he.opens();
      he.orders();
    },
  },
  'he orders the same in another tab': {
    // `opens` makes the new tab the one he looks at, so the second order comes from there while
    // the first tab goes on running.
    atOnce: (he) => {
      he.opens();
      he.orders();
    },
  },
  'he closes the tab, and looks into another one': {
    atOnce: (he) => {
      // Kept before `opens` replaces `he.app`; otherwise the new tab would be closed instead of
      // the old one.
      const { app } = he;
      he.opens();
      setImmediate(() => app.close());
    },
    later: (he) => he.returns(),
  },
  'somebody else signs in for three minutes': {
    // Anything shown to the other user is noted as "somebody else reads it", which `expectTold`
    // doesn't accept as the truth.
    atOnce: (he) => he.signsIn(APPROVER),
    later: async (he) => {
      await pass(3 * MINUTE, 2);
      he.signsIn();
    },
  },
} satisfies Record<string, Happening>;
type HappeningName = keyof typeof happenings;

const DEPOSIT = 'Payment.LedgerAccountCashGet';
const RULES = 'Biz3.CustomerCompanyApproveByCompCode';
const LIST = 'ABIS.BizSimTradeGetList';
const ORDER = 'Ormida.Order.SalesOrderAddAutoFlow';
const READ = 'ABIS.SimTradeGet';
const ROUTE = 'Biz3.PSOCusApproveRoutingBySOID';
const NAMING = 'Biz3.PSOCustomerApproveRoutingAdd';
const COUPON = 'CouponSys.CcpInfoStatusUpdate';
const APPLICATION = 'BIZ.BusinessTripApplicationByID';
const UNDER = 'ABIS.OrderNrByNrGet';
const MARK = 'BIZ.BTAUpdateStatus';

type Case = readonly [KindName, string, FaultName, HappeningName];
/**
 * `Object.keys` gives plain strings; the cast brings back the names of the table, so that a
 * misspelt case doesn't compile.
 */
const names = <Name extends string>(table: Record<Name, unknown>) => Object.keys(table) as Name[];

/** All that can be made of these. */
const each = (
  kinds: KindName[],
  requests: string[],
  faultNames: FaultName[] = names(faults),
  happeningNames: HappeningName[] = names(happenings),
): Case[] =>
  kinds.flatMap((kind) =>
    requests.flatMap((request) =>
      faultNames.flatMap((fault) =>
        happeningNames.map((happening) => [kind, request, fault, happening] as const),
      ),
    ),
  );

const others: KindName[] = ['flights', 'flights abroad', 'hotels'];

/**
 * Only trains meet all 6 faults with all 8 happenings at the order itself, which makes 48 cases.
 * The other kinds take 3 faults with 4 happenings, 36 cases for the three of them, and the
 * remaining requests only the pairs listed.
 */
const toApprove = [
  ...each(['trains'], [ORDER]),
  ...each(
    others,
    [ORDER],
    ['is refused', 'is done, but its answer gets lost', 'is done on the way into a tunnel'],
    [
      'nothing else happens',
      'he goes back and orders the same',
      'the app ends, and he orders the same anew',
      'he orders the same in another tab',
    ],
  ),
  ...each(
    ['trains'],
    [DEPOSIT, RULES, LIST],
    ['is refused', 'takes 72 seconds'],
    ['nothing else happens', 'the app ends and starts anew', 'he orders the same in another tab'],
  ),
  ...each(
    ['trains'],
    [NAMING],
    ['is refused', 'is done, but its answer gets lost', 'gets lost for four minutes'],
    [
      'nothing else happens',
      'he leaves the app and comes back',
      'the app ends and starts anew',
      'he closes the tab, and looks into another one',
      'somebody else signs in for three minutes',
    ],
  ),
  ...each(
    [...others, 'trains'],
    [READ, ROUTE],
    ['gets lost for four minutes'],
    ['the app ends and starts anew'],
  ),
  ...each(
    ['flights', 'flights abroad'],
    [COUPON],
    ['gets lost for four minutes'],
    ['nothing else happens', 'the app ends and starts anew'],
  ),
];

/**
 * With an approved application there are further requests that can fail: reading it, looking up
 * the orders under it, and marking it as used.
 */
const approved = [
  ...each(
    ['trains'],
    [APPLICATION, UNDER, ORDER],
    ['is refused', 'is done, but its answer gets lost', 'takes 72 seconds'],
    ['nothing else happens', 'the app ends, and he orders the same anew'],
  ),
  ...each(
    ['trains'],
    [MARK],
    ['is refused', 'is done, but its answer gets lost', 'gets lost for four minutes'],
    ['nothing else happens', 'the app ends and starts anew'],
  ),
  ...each(
    others,
    [ORDER, MARK],
    ['is done on the way into a tunnel'],
    ['he leaves the app and comes back'],
  ),
];

/** What the agency has. */
const ask = async <Result>(method: string, args: object) =>
  (await agency.rest(method, args)).Result as Result;

interface Listed {
  TotalResults: number;
  Trades: { TradeID: string; Orders: { InnerID: { ID: number } }[] }[];
}
/**
 * One row is enough: the number of orders comes from `TotalResults`, and the latest one is the
 * first of `Trades`.
 */
const orders = () => ask<Listed>(LIST, { UserCode: BOOKER, PageNo: 0, PageSize: 1 });

async function approversOf({ Trades: [order] }: Listed) {
  const PSOID = order!.Orders[0]!.InnerID.ID;
  const { CusApproveRoutings } = await ask<{ CusApproveRoutings: { ApproveUserCode: string }[] }>(
    ROUTE,
    { PSOID },
  );
  return CusApproveRoutings.map(({ ApproveUserCode }) => ApproveUserCode);
}

/** From the press of the button until the line has been good for a while. */
async function live(he: Booker, [, request, fault, happening]: Case) {
  // The wider type lets both parts be read from any happening, also from those that have only one
  // or none.
  const { atOnce, later }: Happening = happenings[happening];
  await agency.control.fault(request, faults[fault]);
  // Has to be in place before he orders. It removes itself at the first matching request, so that
  // retries don't set off the happening again. The line goes down before `atOnce`, so whatever he
  // does there already meets the tunnel.
  he.device.onRequest = (asked) => {
    if (!asked.includes(request)) return;
    he.device.onRequest = undefined;
    he.device.isOffline = fault === 'is done on the way into a tunnel';
    atOnce?.(he);
  };
  he.orders();
  await pass(1);
  await later?.(he);
  await pass(4 * MINUTE, 2);
  // Ends the faults without `times`; the tunnel ends with the next line. What is still undone has
  // to be made up for in the minutes after.
  await agency.control.clearFaults();
  he.device.isOffline = false;
  await pass(12 * MINUTE, 5);
}

/** He has been told the truth, once in each tab in which he has asked. */
function expectTold(he: Booker, truth: string) {
  // That nobody can tell is true for the time being, so it may be read on the way. Whatever else
  // he reads is final and has to be right.
  const certain = he.heard.filter(({ text }) => text !== UNKNOWN);
  expect(certain.map(({ text }) => text)).toEqual(certain.map(() => truth));
  // Told twice in one tab, there would be two texts but a single app in the set.
  expect(new Set(certain.map(({ app }) => app)).size).toBe(certain.length);
  // Also fails if he has read nothing at all, or if the last word was that nobody can tell.
  expect(he.heard.at(-1)?.text).toBe(truth);
}

/** There is one order at most, all that goes with it is done, and he knows. Nothing holds up another one. */
async function expectSound(he: Booker, before: number) {
  const end = await orders();
  const count = end.TotalResults - before;
  expect(count).toBeLessThanOrEqual(1);
  expectTold(he, count ? end.Trades[0]!.TradeID : NONE);
  // One complaint for each run of the app at most, however often a request is tried again.
  expect(he.complaints.length).toBeLessThanOrEqual(he.device.runs.length);
  if (count) {
    // Asked only where an order stands. The record of a lost one may stay for a day, in case it
    // still turns up.
    expect(await he.kept).toEqual([]);
    return end;
  }
  // No order came about, so the same wish must go out anew: a record whose fate is settled no
  // longer counts as under way. The new order is returned, and the caller can check it like a
  // first one.
  he.orders();
  await pass(5);
  const next = await orders();
  expect(next.TotalResults).toBe(before + 1);
  expect(he.heard.at(-1)!.text).toBe(next.Trades[0]!.TradeID);
  return next;
}

let he: Booker;
afterEach(async () => {
  // Closed before the order is cancelled, so that no run goes on working for it.
  for (const run of he.device.runs) run.close();
  await cancelLatest();
});

test.each(toApprove)('%s: %s %s, %s', async (...one) => {
  const before = (await orders()).TotalResults;
  he = new Booker(one[0]);
  await live(he, one);
  const order = await expectSound(he, before);
  // Exactly one entry: this fails when nobody was named, and also when a repeated request named
  // him twice.
  expect(await approversOf(order)).toEqual([APPROVER]);
  // Trains and hotels are paid for without a coupon here; `USED` stands in for them, and the check
  // passes.
  expect((await couponOf(one[0]))?.UseStatus ?? USED).toBe(USED);
});

/** An application of a journey that needs nobody's approval any more, and how it stands. */
async function newApplication() {
  const { ID, BTANr } = await approvedApplication(agency);
  // Asks the agency at each call, so a test can see the state before and after a step.
  const state = async () =>
    ((await agency.service(APPLICATION, { ID })).Detail as { StatusID: number }).StatusID;
  return { ID, BTANr, state };
}

describe('approved before', () => {
  // Such orders go on at once, and can't be cancelled: deposit and coupons would not last for all.
  const reset = () => agency.post('/control/reset', '');
  beforeEach(reset);
  // The tests further down start from a fresh agency again, without the orders placed here.
  afterAll(reset);

  test.each(approved)('%s: %s %s, %s', async (...one) => {
    const before = (await orders()).TotalResults;
    // Only the numbers go on to the form; the function is for the test alone.
    const { state, ...application } = await newApplication();
    he = new Booker(one[0], application);
    await live(he, one);
    await expectSound(he, before);
    // Holds as well where the first order failed, since `expectSound` then orders again under the
    // same application.
    expect(await state()).toBe(ApplicationState.used);
  });

  test('a late mark uses up nothing that a cancelled order has given back', async () => {
    const { state, ...application } = await newApplication();
    he = new Booker('flights', application);
    await agency.control.fault(MARK, { kind: 'drop' });
    await agency.control.fault(COUPON, { kind: 'drop' });
    he.orders();
    await pass(2);
    // He reads the number within two seconds, although mark and coupon can't get through: neither
    // holds up the good news.
    expect(he.read).toEqual([(await orders()).Trades[0]!.TradeID]);
    await cancelLatest();
    await agency.control.clearFaults();
    // Forgets the tries made before the order was cancelled, so the last check counts only marks
    // sent afterwards.
    await agency.control.clearRequests();
    await pass(5 * MINUTE, 2);
    expect([await state(), (await couponOf('flights'))!.UseStatus]).toEqual([
      ApplicationState.approved,
      0,
    ]);
    // Nothing was sent, and nothing is kept that could send it later.
    expect([await he.kept, await agency.control.requests(MARK)]).toEqual([[], []]);
  });

  test('who books reads once why his application is not marked, and it is marked later', async () => {
    const { state, ...application } = await newApplication();
    he = new Booker('trains', application);
    // Without `times` it is refused again and again, which is what makes the single complaint
    // worth checking.
    await agency.control.fault(MARK, { kind: 'refuse', Msg: '系统繁忙' });
    he.orders();
    await pass(MINUTE);
    expect([he.complaints, await state()]).toEqual([['系统繁忙'], ApplicationState.approved]);
    await agency.control.clearFaults();
    await pass(MINUTE);
    expect([he.complaints.length, await state()]).toEqual([1, ApplicationState.used]);
  });
});

test('an order that turns up after it was told as lost is told all the same, and leaves then', async () => {
  he = new Booker('trains');
  // The order arrives after eight minutes, one minute after the check that he has been told there
  // is none.
  await agency.control.fault(ORDER, { delay: 8 * MINUTE * 1000 });
  he.orders();
  await pass(7 * MINUTE, 2);
  expect(he.read).toEqual([UNKNOWN, NONE]);
  // The record stays although he was told: without it nobody would recognise the order when it
  // turns up.
  expect(await he.kept).toMatchObject([{ fate: { status: 'lost' } }]);
  await pass(13 * MINUTE, 5);
  const order = await orders();
  expect(he.heard.at(-1)!.text).toBe(order.Trades[0]!.TradeID);
  expect([await approversOf(order), await he.kept]).toEqual([[APPROVER], []]);
});

test('of one that never turns up nothing is left after a day, and he orders anew meanwhile', async () => {
  he = new Booker('trains');
  await agency.control.fault(ORDER, { kind: 'drop', times: 1 });
  he.orders();
  await pass(7 * MINUTE, 2);
  // Counted after the first order was given up, so the difference of one belongs to the second
  // alone.
  const before = (await orders()).TotalResults;
  he.orders();
  await pass(MINUTE);
  const { TotalResults, Trades } = await orders();
  const number = Trades[0]!.TradeID;
  expect(TotalResults).toBe(before + 1);
  expect(he.read).toEqual([UNKNOWN, NONE, number]);
  await pass(HOUR, MINUTE);
  // The lost record is still there and has the same sign. Were the second order taken for the lost
  // one, he would read a fourth text.
  expect(he.heard).toHaveLength(3);
  await pass(24 * HOUR, 6 * HOUR);
  expect(await he.kept).toEqual([]);
});

test.each([
  ['trains', 'trains home', 'the same device'],
  ['trains', 'trains home', 'another one'],
  ['flights', 'flights home', 'another one'],
] as const)('%s that get lost are not taken for %s, ordered on %s', async (kind, home, where) => {
  he = new Booker(kind);
  // A second `Booker` has a device of its own, so the two share no records and only the agency's
  // list could mix them up.
  const there = where === 'another one' ? new Booker(home) : he;
  // The five seconds leave the first order open while the way home is ordered at the second one.
  await agency.control.fault(ORDER, { kind: 'drop', delay: 5000, times: 1 });
  he.orders();
  await pass(2);
  there.orders({ kind: home });
  await pass(7 * MINUTE, 2);
  const [order] = (await orders()).Trades;
  expect(there.read).toContain(order!.TradeID);
  // On the same device both orders are read by the same person, so the number of the way home is
  // taken out before looking at the lost one.
  const ofTheLost = he.read.filter((text) => he !== there || text !== order!.TradeID);
  expect(ofTheLost).toEqual([UNKNOWN, NONE]);
  // The order never came about, so its coupon must be unused. Trains have none, and count as 0.
  expect((await couponOf(kind))?.UseStatus ?? 0).toBe(0);
  // `afterEach` closes only the runs on the device of `he`, not those on a second one.
  there.app.close();
});

test('another tab hears at once what has become of an order', async () => {
  he = new Booker('trains');
  // Keeps the order open for twelve seconds, long enough for the second tab to join; two seconds
  // later both must have read the number.
  await agency.control.fault(ORDER, { delay: 12_000, times: 1 });
  he.orders();
  he.opens();
  he.orders();
  await pass(14);
  const [order] = (await orders()).Trades;
  expect(he.read).toEqual([order!.TradeID, order!.TradeID]);
});

test('who joins with another remark reads that it is not part of the order', async () => {
  he = new Booker('hotels');
  await agency.control.fault(ORDER, { delay: 12_000, times: 1 });
  he.orders();
  await pass(3);
  // A remark isn't part of the sign, so this joins the order under way instead of placing another.
  // The first form ends as "asked again", which is why he reads a single text.
  he.orders({ Remark: '要高层' });
  await pass(20);
  const [order] = (await orders()).Trades;
  const note = '您之前提交的订单已经下单成功，之后的修改没有包含在内';
  expect(he.read).toEqual([order!.TradeID + note]);
});

test.each(['flights', 'hotels'] as const)(
  'what the device keeps of %s names no certificate, and nothing that was forgotten comes back',
  async (kind) => {
    he = new Booker(kind);
    await agency.control.fault(ORDER, { delay: 12_000, times: 1 });
    he.orders();
    await pass(3);
    const kept = JSON.stringify(await he.kept);
    // Shows that the record is there and readable; otherwise the search for certificates below
    // would prove nothing.
    expect(kept).toContain('WEIMIN');
    for (const number of certificates()) expect(kept).not.toContain(number);
    // Comes while the order is still on its way. It must go through with its approver named, but
    // finishing it must not write a record back.
    await he.isForgotten();
    await pass(20);
    expect(await approversOf(await orders())).toEqual([APPROVER]);
    expect([...he.device.texts.keys()].filter((key) => key.includes('SENT'))).toEqual([]);
  },
);

test.each([
  ['no record', 'zz'],
  ['one of another version', UtilFunc.Encrypt(JSON.stringify([{ ID: '1', BookerID: BOOKER }]))],
])('where the device has %s, an order goes out all the same', async (_, text) => {
  he = new Booker('trains');
  // Put into the storage directly, after the app has opened and before he orders, so the order
  // meets it on its way out.
  he.device.texts.set('storage:SENTORDERS', JSON.stringify([null, JSON.stringify(text)]));
  he.orders();
  await pass(MINUTE);
  expect(he.read).toEqual([(await orders()).Trades[0]!.TradeID]);
});

test('a full device orders once, too', async () => {
  he = new Booker('trains');
  const before = (await orders()).TotalResults;
  // Every write fails from here on, so the second press must find the first order without help
  // from the storage.
  he.device.texts.set = () => {
    throw new Error('The disk is full');
  };
  await agency.control.fault(ORDER, { kind: 'answerLost', times: 1 });
  he.orders();
  he.orders();
  await pass(MINUTE);
  await expectSound(he, before);
  expect((await orders()).TotalResults).toBe(before + 1);
});

test('a clock that is put back only makes the search longer', async () => {
  he = new Booker('trains');
  await agency.control.fault(ORDER, { kind: 'drop' });
  he.orders();
  await pass(2 * MINUTE);
  const now = Date.now();
  // An hour back after two minutes of waiting. He must not be told too early that there is no
  // order, nor be left waiting for the whole hour: the answer is due within seven more minutes.
  jest.setSystemTime(now - HOUR * 1000);
  await pass(4 * MINUTE, 2);
  expect(he.read).toEqual([UNKNOWN]);
  await pass(3 * MINUTE, 2);
  expect(he.read).toEqual([UNKNOWN, NONE]);
  // Later than any time this test has seen, so the clock doesn't stay behind for whatever runs
  // next.
  jest.setSystemTime(now + HOUR * 1000);
});
