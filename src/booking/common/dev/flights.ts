/*
 * Sample flight legs, a fare and a rules text for the cards that show journeys. One basic flight
 * supplies the common fields, and the other legs spread it and override what differs, so a change
 * to it reaches each leg that doesn't override the field. A leg's title is written beside its
 * flights and isn't derived from them, apart from the dates taken from the basic flight.
 */
import type { CabinPriceInfo } from '../show/CabinPriceRow';
import type { LegCardData } from '../show/FlightLegCard';

/**
 * The one code serves as both airport and city code.
 */
const airport = (airportCode: string, airportNameCn: string, cityNameCn: string) => ({
  airportCode,
  airportNameCn,
  cityNameCn,
  cityIataCode: airportCode,
});

const guangzhou = airport('CAN', '广州白云国际机场', '广州');
const hongqiao = airport('SHA', '上海虹桥国际机场', '上海');
const kunming = airport('KMG', '昆明长水国际机场', '昆明');
const bangkok = airport('BKK', '曼谷素万那普国际机场', '曼谷');
const saintLucia = airport('SLU', '圣卢西亚乔治·查尔斯机场', '卡斯特里');

/**
 * Goes from Guangzhou to Shanghai on one day. Legs that spread it must set both airports and both
 * dates again if they go elsewhere or on another day.
 */
const flight = {
  DepartureInfo: guangzhou,
  ArrivalInfo: hongqiao,
  DepartureDate: '2027-01-18T08:30:00',
  ArrivalDate: '2027-01-18T10:50:00',
  DepartureTerminal: 'T2',
  ArrivalTerminal: 'T2',
  MarketingAirline: 'CZ',
  MarketingAirlineName: '南航',
  FlightNumber: '3523',
  Equipment: '738',
  ElapsedTime: '2h20m',
};

export const outward: LegCardData = {
  title: { leg: '去', date: flight.DepartureDate, city: '广州 - 上海' },
  list: [flight],
};

/**
 * Crosses midnight: it leaves at 21:50 on the 21st and lands at 00:20 on the 22nd.
 */
export const homeward: LegCardData = {
  title: { leg: '回', date: '2027-01-21T21:50:00', city: '上海 - 广州' },
  list: [
    {
      ...flight,
      DepartureInfo: hongqiao,
      ArrivalInfo: guangzhou,
      DepartureDate: '2027-01-21T21:50:00',
      ArrivalDate: '2027-01-22T00:20:00',
      MarketingAirline: 'MU',
      MarketingAirlineName: '东航',
      FlightNumber: '5319',
    },
  ],
};

/**
 * Two flights in one leg, in the order they are flown: the first arrives where the second departs,
 * in Kunming. The second leaves at exactly 00:00 on the next day, 2 hours 5 minutes after the
 * first lands at 21:55.
 */
export const connection: LegCardData = {
  title: { leg: '去', date: '2027-02-03T18:20:00', city: '上海 - 曼谷' },
  list: [
    {
      ...flight,
      DepartureInfo: hongqiao,
      ArrivalInfo: kunming,
      DepartureDate: '2027-02-03T18:20:00',
      ArrivalDate: '2027-02-03T21:55:00',
      ArrivalTerminal: '',
    },
    {
      ...flight,
      DepartureInfo: kunming,
      ArrivalInfo: bangkok,
      DepartureDate: '2027-02-04T00:00:00',
      ArrivalDate: '2027-02-04T01:10:00',
      DepartureTerminal: '',
      ArrivalTerminal: '',
      Equipment: '',
    },
  ],
};

/** All of it is as long as it gets. */
export const longLeg: LegCardData = {
  title: { leg: '第3段(改签单)', date: flight.DepartureDate, city: '圣佩德罗苏拉—特古西加尔巴' },
  StatusName: '改签申请中',
  list: [
    {
      ...flight,
      DepartureInfo: saintLucia,
      ArrivalInfo: saintLucia,
      ArrivalDate: '2027-01-20T10:50:00',
      MarketingAirlineName: '圣文森特和格林纳丁斯航空',
    },
  ],
};

/**
 * ExtraPrice is finished text with its own currency sign, not a number that could be added to
 * Price.
 */
export const fare: CabinPriceInfo = {
  CabinName: '经济舱',
  DiscountRate: 8.5,
  Price: 800,
  ExtraPrice: '机建+燃油费:¥70',
};

/**
 * Holds HTML with paragraphs, bold text and a line break, so what displays it has to deal with the
 * tags.
 */
export const rules =
  '<p>起飞前7天以上退票，收取票面价<b>10%</b>。</p><p>起飞后不得退票。<br/>改签需补差价。</p>';
