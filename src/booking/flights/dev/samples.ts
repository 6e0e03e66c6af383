/*
 * Holds fixed flights to fill lists and fare rows with: from Guangzhou to Beijing, alternatives
 * for the travel policy, and from Guangzhou to London. They are built once, when the module loads,
 * and share objects: openFlight stands in two lists, and one breach record serves the fares that
 * break the policy. In allowedFlights the first fare is spread over its flight, so that price and
 * conditions can be read from the flight itself.
 */
import { CAN, fare, IST, LHR, option, PEK, PKX, segment, WUH } from './records';

export const DAY = '2027-01-21';
/**
 * Written out by hand, so it has to move together with DAY: TK73 leaves on one and lands on the
 * other.
 */
const NEXT_DAY = '2027-01-22';

const power = { ServiceName: 'AC Power', ServiceCName: '电源' };
const internet = { ServiceName: 'Internet', ServiceCName: '上网' };
const video = { ServiceName: 'Video', ServiceCName: '视频' };

const breach = { Id: '1', SysKey: 'TimeLowTicket', Value: '60', Text: '起飞前后60分钟内最低价' };

/**
 * The cheapest stands first because option takes the flight's price from the first fare, here 860.
 * The third names the rule it breaks; the others keep IsConformPolicy true from fare.
 */
const morningFares = [
  fare(860, { FlightCOS: 'E', DiscountRate: 3.8, Seats: '3', AgencyCode: 'CZA' }),
  fare(980, { FlightCOS: 'U', DiscountRate: 4.3, BigCustomerCode: 'CZ01', Food: '早餐' }),
  fare(2260, { DiscountRate: 10, Food: '早餐', IsConformPolicy: false, BreachPolicy: [breach] }),
  fare(5650, { Cabin: 'C', CabinName: '商务舱', FlightCOS: 'J', Seats: '6', Food: '早餐' }),
];

/** Its fares are open in the list. */
export const openFlight = option(
  [segment('CZ3101', [CAN, 'T2', `${DAY} 08:00:00`], [PKX, '', `${DAY} 11:10:00`])],
  '3h10m',
  morningFares,
  { Equipment: '359', OnTimeRate: '92%', Services: [power, internet, video] },
);

/** From Guangzhou to Beijing, the cheapest first; the last one is sold out. */
export const domesticFlights = [
  option(
    [
      segment('MU2488', [CAN, 'T1', `${DAY} 19:20:00`], [WUH, 'T3', `${DAY} 21:15:00`]),
      segment('MU2451', [WUH, 'T3', `${DAY} 22:40:00`], [PEK, 'T2', `${NEXT_DAY} 00:45:00`]),
    ],
    '5h25m',
    [fare(640)],
  ),
  option(
    [segment('ZH9111', [CAN, 'T2', `${DAY} 13:40:00`], [PEK, 'T3', `${DAY} 18:05:00`])],
    '4h25m',
    [fare(770)],
    { Equipment: '320', StopQuantity: 1 },
  ),
  openFlight,
  option(
    [segment('CA1352', [CAN, 'T1', `${DAY} 09:30:00`], [PEK, 'T3', `${DAY} 12:45:00`])],
    '3h15m',
    [fare(920)],
    { Equipment: '789', OnTimeRate: '88%' },
  ),
  option(
    [segment('HU7804', [CAN, 'T1', `${DAY} 12:05:00`], [PEK, 'T2', `${DAY} 15:20:00`])],
    '3h15m',
    [],
    { OnTimeRate: '85%' },
  ),
];

/** What the company would rather pay for than the full fare at eight. */
export const allowedFlights = [
  openFlight,
  option(
    [segment('ZH9101', [CAN, 'T2', `${DAY} 08:50:00`], [PEK, 'T3', `${DAY} 12:05:00`])],
    '3h15m',
    [fare(860, { DiscountRate: 3.8 })],
    { Equipment: '320', OnTimeRate: '90%' },
  ),
].map((flight) => ({ ...flight, ...flight.BerthList[0]! }));

export const breaches = [breach];

/**
 * Used twice below, the second time copied under BA and 4601 with the same times. 14:35 to 20:05
 * is 5h30m by local clocks; London is eight hours behind in January, which makes 13h30m.
 */
const outbound = segment('CZ303', [CAN, 'T2', `${DAY} 14:35:00`], [LHR, 'T4', `${DAY} 20:05:00`]);

/**
 * By local clocks 23:10 to 09:05 is 9h55m; eight hours more make the 17h55m given below.
 */
const overIstanbul = [
  segment('TK73', [CAN, 'T2', `${DAY} 23:10:00`], [IST, '', `${NEXT_DAY} 05:45:00`]),
  segment('TK1979', [IST, '', `${NEXT_DAY} 07:50:00`], [LHR, 'T2', `${NEXT_DAY} 09:05:00`]),
];

/** From Guangzhou to London: under contract, shared, against the policy. */
export const flightsAbroad = [
  option([outbound], '13h30m', [fare(4860, { Tax: 1936, BigCustomerCode: 'CZ01' })]),
  option(
    [{ ...outbound, OperatingAirline: 'CZ', MarketingAirline: 'BA', FlightNumber: '4601' }],
    '13h30m',
    [fare(5340, { Tax: 1936 })],
  ),
  option(overIstanbul, '17h55m', [
    fare(4120, { Tax: 2388, IsConformPolicy: false, BreachPolicy: [breach] }),
  ]),
];
