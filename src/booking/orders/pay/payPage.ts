import dayjs from 'dayjs';
import { settings } from '@/settings';

interface Payment {
  /** The number that people see. */
  OrderId: string;
  /** The payer's telephone or mail, and his code. */
  PayLoginAccount: string;
  ClientID: string;
  /** In yuan. */
  PayMoney: number | '';
  PayRemark: string;
}

const payPage = () => `${settings.payUrl}/GetPay.aspx?`;

/** The page of the payment site where an order is paid. Its parameters come in this order. */
export function payAddress(payment: Payment, encode: (value: string) => string) {
  const parameters = {
    OrderId: payment.OrderId,
    PayLoginAccount: payment.PayLoginAccount,
    PayMoney: payment.PayMoney,
    txnTime: dayjs().format('YYYYMMDDHHmmss'),
    ClientID: payment.ClientID,
    PayRemark: payment.PayRemark,
    // The name is spelt so.
    PayProvadeID: 8,
    PayType: 0,
    PayCurrency: 'CNY',
    PayBankCode: '',
    PayReturnVersion: 2,
    IsChangePayInfo: 'false',
    PaySource: 'velunor',
  };
  const query = Object.entries(parameters).map(([name, value]) => `${name}=${encode(`${value}`)}`);
  return payPage() + query.join('&');
}

/** Where the payment site lets go of the payer, and where he goes then. */
export function endOf(address: string): 'back' | 'home' | undefined {
  if (address === `${payPage()}Home`) return 'back';
  const homes = [`${settings.payUrl}/MPay/default.aspx`, `${settings.domain}Home/Index`];
  return homes.includes(address) ? 'home' : undefined;
}
