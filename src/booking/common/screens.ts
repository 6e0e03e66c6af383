import type { HostProps } from '@/components/HostScreen';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { TradeStaff } from '@/net/services/Trade';
import type { AirSummary, FlightSearchRequest } from './flights';
import type { BusinessTripReference, BusinessPreset } from './search/request';

/** What the screens of bookings are given by those that open them. */

/** The dates of a search that another screen prepares. */
type Prepared<Request extends { departureDates: unknown }> = Omit<Request, 'departureDates'> & {
  departureDates: (Date | string)[];
};

export interface FlightSearchProps extends HostProps {
  /** Whose search it is when one is taken up again. */
  isPrivate?: boolean;
  /**
   * A search that is settled already. With `referenceTrips` it only looks for flights to propose, and
   * ends with `addReferenceFlights`.
   */
  store?: Prepared<Omit<FlightSearchRequest, 'officeIds'>> & {
    officeIds?: FlightSearchRequest['officeIds'];
    transportation?: 1 | 2;
    referenceTrips?: AirSummary[];
  };
  title?: string;
  processV2?: boolean;
  BTANr?: BusinessTripReference;
  staffData?: EmployeeRecord[];
  info?: BusinessPreset;
}

export interface FlightOrderProps extends HostProps {
  param: Pick<FlightSearchRequest, 'ticketType' | 'tripType' | 'adultQty' | 'childQty'> & {
    departureDates: string[];
    isPrivate: boolean;
    BTANr: BusinessTripReference;
  };
  info: BusinessPreset;
  employee: EmployeeRecord[];
  /** Each with its chosen fare, which stands first among its fares. */
  selectedFlights: AirSummary[];
}

export interface TrainHomeProps extends HostProps {
  isPrivate?: boolean;
}

export interface OrderDetailProps extends HostProps {
  /** The number that people see. */
  OrderId: string;
  BookerID: string;
  LoginAccount?: string;
  AccountNo?: string;
  /** An approver looks at it, and decides. */
  IsApproval?: boolean;
  ServiceStaffInfo?: Partial<TradeStaff> & { userImg?: string };
  /** Told after each change, with what was decided. */
  RefreshEvent?: (decision?: string) => void;
}
