import type { ChangedTrainOrder } from '@/booking/common/screenProps';
import type { LegSearchRequest } from '@/booking/common/search/request';
import type { HostProps } from '@/components/HostScreen';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { SeatClassRow, TrainRecord } from './trains';

/** What each page of trains hands to the next one, up to the order. */

interface TrainTravelProps extends HostProps {
  /** With the day that was shown last. */
  param: LegSearchRequest;
  /** Nobody on private trips, nor where tickets change trains: `orderDetail` says whose they are. */
  employee: EmployeeRecord[];
  /** Tickets of `orderDetail` go to another train. */
  toChange?: boolean;
  orderDetail?: ChangedTrainOrder;
}

export interface TrainListProps extends TrainTravelProps {
  /** Which kinds of trains the filter begins with; else with all. */
  normal?: boolean;
  high_speed?: boolean;
}

export interface TrainDetailProps extends TrainTravelProps {
  data: TrainRecord;
}

export interface TrainOrderProps extends TrainTravelProps {
  /** The chosen train, on the day of `param`. */
  detail: TrainRecord;
  /** The class of seats that was chosen on it. */
  data: SeatClassRow;
}
