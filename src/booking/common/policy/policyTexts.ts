/*
 * Turns a travel policy and an approval rule into lines for reading. Each kind of booking has a
 * function that spreads small lists into one: `rule` gives one line or none, so limits that are
 * not set leave no gap. `policyTexts` puts a title before the lines of each section and drops
 * sections that have nothing to say. Labels are read from `locale` at each call, so texts made
 * earlier keep their language.
 */
import { locale } from '@/i18n/locale';
import type { ApproveRule } from '@/net/services/ApproveInfo';
import { CabinInfo } from '@/net/services/CabinInfo';
import { PolicyInfo, type PolicyContent, type PolicySection } from '@/net/services/PolicyInfo';

/** A title with its lines. */
interface TextBlock {
  title: string;
  lines: string[];
}

/** A line for a rule that is set; 0 is a rule, too. */
const rule = <Value>(value: Value, text: (value: NonNullable<Value>) => string) =>
  value === undefined || value === null || value === '' || value === false ? [] : [text(value)];

/**
 * Without a start there is no line, even if an end is set. A start of 08:00 without an end leaves
 * the range open, as "08:00-".
 */
const window = (title: string, start?: string, end = '') =>
  rule(start, (from) => `${title} ${from}-${end}内最低航班`);

const flightLines = (rules: PolicySection) => [
  ...rule(rules.LatestBooking, (days) => `${locale.latestBookingTime}:${days}${locale.day}`),
  ...rule(rules.TimeLowTicket, (minutes) => `航班价格前后${minutes}分钟内是最低`),
  ...rule(rules.TicketDiscountUpperLimit, (tenths) => `机票价格在${tenths}折以内`),
  ...rule(
    rules.HighestCabin,
    (code) => `${locale.cabinRestriction}:${CabinInfo.getCabinName(code, locale.noRestriction)}`,
  ),
  ...rule(rules.AgreementAirline, () => locale.airlinePriority),
  ...window(locale.departureTime, rules.DepartureTimeStart, rules.DepartureTimeEnd),
  ...window(locale.arrivalTime, rules.ArriveTimeStart, rules.ArriveTimeEnd),
];

/**
 * If the mapping yields nothing for a code, the title still stands, with nothing after the colon.
 */
const seatLine = (title: string, code?: string) =>
  rule(code, (seat) => `${title}:${PolicyInfo.trainMapping(seat) ?? ''}`);

const trainLines = (rules: PolicySection) => [
  ...seatLine(locale.expressSeatRestriction, rules.ExpreeTrainClassLimit),
  ...seatLine(locale.ordinarySeatRestriction, rules.OtherClassLimit),
  ...seatLine(locale.sleepingBerthRestriction, rules.BerthClassLimit),
];

const perNight = (price: number) => `${price}元/间/夜`;

const hotelLines = (rules: PolicySection) => [
  ...rule(rules.ConfigCityPriceLimits?.[0], ({ Cities = [], Price }) => {
    // Each name brings its own trailing space: 北京 and 上海 become "北京 上海 ", with the comma right
    // behind.
    const cities = Cities.map(({ Name }) => `${Name} `).join('');
    return `${locale.appointHotelPriceRestriction}:${cities},${locale.highestPrice}:${perNight(Price)}`;
  }),
  ...rule(
    rules.OtherCityPriceLimit,
    (price) => `${locale.otherHotelPriceRestriction}:${perNight(price)}`,
  ),
  ...rule(
    rules.StarLimit,
    (stars) => `${locale.starRestriction}:${PolicyInfo.hotelMapping(stars) ?? ''}`,
  ),
  ...rule(rules.AgreementAirline, () => locale.hotelPriority),
];

/** A travel policy as an employee reads it about himself. */
export function policyTexts(policy?: PolicyContent | null): TextBlock[] {
  const { PolicyDomestic, PolicyInternational, PolicyDomesticTrain, PolicyHotel } = policy ?? {};
  const blocks = [
    { title: locale.policyDomestic, lines: flightLines(PolicyDomestic ?? {}) },
    { title: locale.policyInternational, lines: flightLines(PolicyInternational ?? {}) },
    { title: locale.policyDomesticTrain, lines: trainLines(PolicyDomesticTrain ?? {}) },
    { title: locale.policyHotel, lines: hotelLines(PolicyHotel ?? {}) },
  ];
  // For trains the title alone says that there is a policy, but no limit.
  const hasTrains = Object.keys(PolicyDomesticTrain ?? {}).length > 0;
  // 2 is the place of trains in `blocks` and has to follow if the order changes. `{
  // BerthClassLimit: '' }` has a key but no line, so its title stays; `{}` goes.
  return blocks.filter((block, index) => block.lines.length || (index === 2 && hasTrains));
}

/** The cases in which an approval rule asks for approval. */
export function approvalLines(cases: ApproveRule['ApproveContent']) {
  const { NoNeed, ViolationApproval, HasPassenger, PersonalPayment, CompanyMonthPayment } = cases;
  // The order of the lines is fixed here. Cases that don't apply leave something falsy, which the
  // filter removes before the cast.
  return [
    NoNeed && locale.noNeed,
    ViolationApproval && locale.violationApproval,
    HasPassenger && locale.hasPassenger,
    PersonalPayment && locale.personalPayment,
    CompanyMonthPayment && locale.companyMonthPayment,
    // Servers know it by either name.
    (cases.CompanyPayment || cases.CompanyCashAccount) && locale.companyPayment,
  ].filter((line) => !!line) as string[];
}
