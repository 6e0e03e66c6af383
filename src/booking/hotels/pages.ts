import type { HostProps } from '@/components/HostScreen';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { HotelSummary } from './hotels';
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
