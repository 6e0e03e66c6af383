import { showYuan } from '@/booking/common/money';
import { settings } from '@/settings';
import { payAddress } from '../../pay/payPage';
import type { PayableOrder } from './records';

const asItIs = (value: string) => value;

/** The page where the booker pays. Reached by a link, it reads the values without any escapes. */
export const payPage = ({ SOShortNr, BookerID = '', TotalAmount }: PayableOrder) =>
  payAddress(
    {
      OrderId: SOShortNr,
      PayLoginAccount: BookerID,
      PayMoney: TotalAmount ?? '',
      ClientID: BookerID,
      PayRemark: ' ',
    },
    asItIs,
  ) + `&returnurl=${settings.bizUrl}/orderDetail`;

/** On these pages the sign stands apart: ¥ 1200 */
export const amountText = (amount?: number) => showYuan(amount).replace('¥', '¥ ');

/** What the booker gets to read. */
export const paymentText = ({ BalanceAmount }: PayableOrder, link: string) =>
  `短信内容：您正在Velunor国际机票网进行一笔金额为:${BalanceAmount ?? ''}元的交易，请点击链接：${link} 在60分钟内完成支付，非本人交易请忽略【Velunor支付】`;

export const mailAddress = (to: string, text: string) =>
  `mailto:${encodeURIComponent(to)}?body=${encodeURIComponent(text)}`;
