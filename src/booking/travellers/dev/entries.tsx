/*
 * Buttons for the address list, the invoice title list and the share call, each opened with sample
 * input. The first two hand the choice back through Caller, and the address list also receives the
 * previous answer as its data.
 */
import { Button } from '@/components/Button';
import { Caller } from '@/components/dev/Caller';
import type { Example } from '@/components/dev/Examples';
import { domain } from '@/globals';
import type { DeliveryAddress } from '@/net/services/DeliveryInfo';
import type { UserInvoice } from '@/net/services/InvoiceInfo';
import { share } from '../share/share';

const hotel = `${domain}hotel/detail?q={"name":"白天鹅宾馆"}&userCode=500001`;

/** As orders ask for them. */
export const entries: Example[] = [
  {
    title: '收件地址',
    Example: () => (
      <Caller<DeliveryAddress>
        title="选择收件地址"
        ask={(open, confirm, data) => open('DeliveryAddressListPage', { data, confirm })}
      />
    ),
  },
  {
    title: '发票抬头',
    // The page may confirm without a title; that undefined becomes null before it is handed on.
    Example: () => (
      <Caller<UserInvoice>
        title="选择发票抬头"
        ask={(open, take) =>
          open('InvoiceTitleListPage', { confirm: (title) => take(title ?? null) })
        }
      />
    ),
  },
  {
    title: '分享有奖',
    Example: () => (
      <Button onClick={() => share('送你10元现金券', '我在看白天鹅宾馆', hotel, '')}>
        分享一家酒店
      </Button>
    ),
  },
];
