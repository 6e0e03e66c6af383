/*
 * Turns a search request into the event for analytics. ticketType decides both the page name and
 * Type, so the two agree: 0 gives the domestic list and A, 1 the international list and B.
 */
import type { LegSearchRequest } from '@/booking/common/search/request';
import type { PageEvent } from '@/net/Analytics';

/**
 * Keeps the order of the places, repeated ones too.
 */
const codesOf = (places: LegSearchRequest['departures']) => places.map(({ cityCode }) => cityCode);

/** What the agency hears of a search on the home page. */
export const searchEvent = (request: LegSearchRequest): PageEvent => ({
  AccessURL: request.ticketType ? '国际机票列表' : '国内机票列表',
  PageTypeCode: 'I',
  PageFunctionCode: 'CX',
  AccessModeID: 2,
  AirTicket: {
    MQuery: {
      Departures: codesOf(request.departures),
      Arrivals: codesOf(request.arrivals),
      DepartureDates: request.departureDates,
      OfficeIds: request.officeIds,
      Type: request.ticketType ? 'B' : 'A',
      AdultQty: request.adultQty,
      ChildQty: request.childQty,
      BrowseCode: '74020088',
      IsBrand: false,
    },
  },
});
