import { flag, listOf, number, record, text, textOrNumber, word, type Shaped } from '@/net/shapes';

/** A rule of the travel policy that a hotel or a rate breaks. */
export const readBreach = record({ ViolationReason: word });

/**
 * A hotel, as lists and its own page have it. Whoever searches for one hotel knows nothing but its id
 * at first.
 */
export const readHotel = record(
  { HotelID: textOrNumber },
  {
    HotelCode: textOrNumber,
    HotelName: text,
    HotelEName: text,
    /** Its class: so many stars, halves too. */
    Star: number,
    Address: text,
    Tel: textOrNumber,
    Fax: textOrNumber,
    /** Names of pictures on the host of the settings, or whole addresses. */
    LogoFilename: text,
    ImageList: listOf(text),
    /** Of its cheapest room for a night, in yuan. */
    Price: number,
    FacilityList: listOf(record({ FacilityID: number })),
    IsPolicyViolated: flag,
    PolicyViolations: listOf(readBreach),
    DistrictCode: textOrNumber,
    DistrictName: text,
    /** HTML that its supplier has written. Lists have none. */
    Intro: text,
  },
);
export type HotelSummary = Shaped<typeof readHotel>;

/** Which rules of the travel policy a hotel or a rate breaks, one below the other. */
export const getPolicyViolations = (violations: HotelSummary['PolicyViolations']) =>
  violations?.map(({ ViolationReason }) => ViolationReason).join('\n');
