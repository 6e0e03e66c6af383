import dayjs from 'dayjs';
import { showYuan } from '@/booking/common/money';
import { settings } from '@/settings';
import type { PayableOrder } from './records';

/** The page where the booker pays. It reads the values as they stand, without any escapes. */
export function payPage({ SOShortNr, BookerID = '', TotalAmount }: PayableOrder) {
  const parameters = {
    OrderId: SOShortNr,
    PayLoginAccount: BookerID,
    PayMoney: TotalAmount ?? '',
    txnTime: dayjs().format('YYYYMMDDHHmmss'),
    ClientID: BookerID,
    PayRemark: ' ',
    // The name is spelt so.
    PayProvadeID: 8,
    PayType: 0,
    PayCurrency: 'CNY',
    PayBankCode: '',
    PayReturnVersion: 2,
    IsChangePayInfo: 'false',
    PaySource: 'velunor',
    returnurl: `${settings.bizUrl}/orderDetail`,
  };
  const query = Object.entries(parameters).map(([name, value]) => `${name}=${value}`);
  return `${settings.payUrl}/GetPay.aspx?${query.join('&')}`;
}

/** On these pages the sign stands apart: ¥ 1200 */
export const amountText = (amount?: number) => showYuan(amount).replace('¥', '¥ ');

/** What the booker gets to read. */
export const paymentText = ({ BalanceAmount }: PayableOrder, link: string) =>
  `短信内容：您正在Velunor国际机票网进行一笔金额为:${BalanceAmount ?? ''}元的交易，请点击链接：${link} 在60分钟内完成支付，非本人交易请忽略【Velunor支付】`;

export const mailAddress = (to: string, text: string) =>
  `mailto:${encodeURIComponent(to)}?body=${encodeURIComponent(text)}`;
