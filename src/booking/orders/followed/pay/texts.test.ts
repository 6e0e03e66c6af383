/*
 * Pins the exact address of the payment page, and that a link survives inside a mail address.
 */
import { mailAddress, payPage } from './texts';

jest.mock('@/settings', () => ({
  settings: { payUrl: 'https://pay.example', bizUrl: 'https://biz.example' },
}));

test('the payment page gets its parameters as they stand, with the hour of the whole day', () => {
  // Months count from zero: this is 5 January 2027, 14:05:09, hence `txnTime=20270105140509`.
  jest.useFakeTimers({ now: new Date(2027, 0, 5, 14, 5, 9) });
  const order = { SOShortNr: 'T1', BookerID: '710101', TotalAmount: 3280, BalanceAmount: 2280 };
  expect(payPage(order)).toBe(
    'https://pay.example/GetPay.aspx?OrderId=T1&PayLoginAccount=710101&PayMoney=3280&txnTime=20270105140509&ClientID=710101&PayRemark= &PayProvadeID=8&PayType=0&PayCurrency=CNY&PayBankCode=&PayReturnVersion=2&IsChangePayInfo=false&PaySource=velunor&returnurl=https://biz.example/orderDetail',
  );
});

test('a mail keeps a link with all its parameters', () => {
  // Unescaped, the link's own `&` would split the body and its `#` would end it.
  const address = new URL(mailAddress('li@example.com', '付款 https://a.example/?a=1&b=2#c'));
  expect(decodeURIComponent(address.pathname)).toBe('li@example.com');
  expect(address.searchParams.get('body')).toBe('付款 https://a.example/?a=1&b=2#c');
});
