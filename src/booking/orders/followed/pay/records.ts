import type { SaleOrder } from '@/booking/common/trade/saleOrder';

/** What the payment page reads of an order, whichever list or page it comes from. */
export type PayableOrder = Pick<SaleOrder, 'SOShortNr'> &
  Partial<
    Pick<
      SaleOrder,
      | 'BookerID'
      | 'BookerName'
      | 'ContactMobile'
      | 'ContactEmail'
      | 'TotalAmount'
      | 'BalanceAmount'
      | 'ReceivedAmount'
      | 'IsPayable'
    >
  >;
