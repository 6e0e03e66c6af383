import type { HostProps } from '@/components/HostScreen';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { HotelSummary } from './hotels';
import type { HotelRate } from './rates';
import type { HotelSearchRequest } from './request';

/** What each page of hotels hands to the next one, up to the order. */

export interface HotelStayProps extends HostProps {
  /** With the days and guests that were chosen last. */
  param: HotelSearchRequest;
  isPrivate: boolean;
  /** Nobody on private stays. */
  employee: EmployeeRecord[];
}

export interface HotelListProps extends HotelStayProps {
  /** Which hotels show at first: a part of their names. */
  keyWords?: string;
}

export interface HotelDetailProps extends HotelStayProps {
  /** As the list has it; only with its id where somebody looked for one hotel. */
  data: HotelSummary;
}

/** After a rate was checked with its supplier. */
export interface HotelOrderProps extends HotelStayProps {
  /** Its `IsPolicyViolated` is that of the rate which somebody chose. */
  detail: HotelSummary;
  /** The rate at the price of the check. */
  data: HotelRate;
  /** The `AveragePrice` at which it was chosen: the form tells when the check has given another one. */
  shownPrice: number;
  /** What the rate breaks of the travel policy, one rule below the other. */
  policyViolations?: string;
}
