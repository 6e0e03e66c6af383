/*
 * Tests what a customer keeps with the agency: delivery addresses, invoice titles, coupons and
 * notices. The tests share one agency and build on its state: a coupon activated in one case is
 * already used in the next, so cases must run in the order written. Most calls go through the
 * signed gateway, the campaign coupons through the service one.
 */
import { testAgency } from '../testing';

const agency = testAgency();

const owner = '500001';

describe('delivery addresses', () => {
  const address = {
    AccountCode: owner,
    Consignee: '陈立群',
    Phone: '13900000001',
    Address: '稠州北路 1 号',
    IsDefault: true,
    CityCode: 'CNYIW',
    CountyCode: 'CNHGHXHQ',
  };
  const read = async () => {
    const { Result } = await agency.rest('CRM.DeliveryAddressGet', { AccountCode: owner });
    type Address = { DeliveryAddressCode: string; IsDefault: boolean; Area: object };
    return (Result as { DeliveryAddressDetails: Address[] }).DeliveryAddressDetails;
  };

  it('are stored with the names of their area, and one of them is the default', async () => {
    await agency.rest('CRM.DeliveryAddressAdd', address);
    const saved = (await read()).filter(({ IsDefault }) => IsDefault);
    // Only codes were sent; the names come from the agency. The list must have exactly one entry,
    // so no earlier default may remain.
    expect(saved).toMatchObject([
      { Area: { ProvinceName: '浙江', CityName: '义乌', DistrictCode: '', DistrictName: '' } },
    ]);
  });

  it('are changed only by their owner', async () => {
    // Takes the first address in the list, which the last check reads again after the change.
    const [{ DeliveryAddressCode } = { DeliveryAddressCode: '' }] = await read();
    const change = (AccountCode: string) =>
      agency.rest('CRM.DeliveryAddressUpdate', { ...address, AccountCode, DeliveryAddressCode });
    // The stranger sends the right address code and is still told that there is no such address.
    expect(await change('500002')).toMatchObject({ Code: 1, Msg: '这个地址已不存在' });
    expect(await change(owner)).toMatchObject({ Code: 0 });
    expect((await read())[0]).toMatchObject({ IsDefault: true, Area: { CityName: '义乌' } });
  });
});

it('an invoice title of a company needs its tax number', async () => {
  const save = (more: object) =>
    agency.rest('CRM.UserInvoiceCU', { UserCode: owner, InvoiceTitle: '新公司', ...more });
  expect(await save({ InvoiceTypeID: '2' })).toMatchObject({ Msg: '请输入公司税号' });
  expect(await save({ InvoiceTypeID: '2', TaxpayerIDNr: '9144' })).toMatchObject({ Code: 0 });
  // Two titles were there before. The refused one has left no trace, and the type sent as text
  // comes back as a number.
  expect(await agency.rest('CRM.UserInvoiceByCondition', { UserCode: owner })).toMatchObject({
    Result: { InvoiceLists: [{}, {}, { InvoiceTitle: '新公司', InvoiceTypeID: 2 }] },
  });
});

// The second case repeats the code of the first on purpose: it is refused because the first has
// activated it.
it.each([
  ['8800000002', 1, '激活成功'],
  ['8800000002', 0, '该现金券已被激活'],
  ['8800000009', 0, '该现金券已过期'],
  ['1234567890', 0, '券号不正确，请核对后重试'],
])('a coupon code %s: %i %s', async (CashCouponNr, ReturnCode, ReturnMsg) => {
  const answer = await agency.rest('Payment.RechargeCoupon', {
    OwnerTypeID: 2,
    OwnerCode: owner,
    CashCouponNr,
    CashCouponPassword: CashCouponNr,
    CustomerCode: owner,
  });
  // A refused coupon is told by ReturnCode 0 inside the Result.
  expect(answer).toMatchObject({ Result: { ReturnCode, ReturnMsg } });
});

it('issues one coupon of a campaign to each user', async () => {
  const user = { ChcpnCode: '10147461', UserCode: owner };
  const check = () => agency.service('CouponSys.CheckUserCashCoupon', user);
  const get = () => agency.service('CouponSys.CashCouponGet', { ...user, UserTypeCode: 'US4' });
  // Asking does not issue anything: the flag turns to 1 only after the coupon has been fetched.
  expect(await check()).toEqual({ Flag: 0 });
  expect(await get()).toMatchObject({ CashCoupons: [{ CcpAmounts: 50, IsExpiration: false }] });
  expect(await check()).toEqual({ Flag: 1 });
  expect(await get()).toMatchObject({ Code: -1 });
});

it('counts a notice as unread until it is read', async () => {
  const approvals = { RecipientUserCode: '500002', BusinessTypeID: 109, MsgTypeID: 13 };
  const count = async () => {
    const { Result } = await agency.rest('Knowledge.MsgCountGet', approvals);
    return (Result as { MsgTotalCount: number }).MsgTotalCount;
  };
  const before = await count();
  // With one notice to a page, page 2 is the second notice, which must still be unread for the
  // count to fall.
  const { Result } = await agency.rest('Knowledge.MsgListGet', {
    ...approvals,
    PageIndex: 2,
    PageSize: 1,
  });
  const [notice] = (Result as { MessageList: { Id: number }[] }).MessageList;
  await agency.rest('Knowledge.MsgListSetRead', { IDs: [notice!.Id] });
  // Exactly one less: reading a notice leaves the others unread.
  expect(await count()).toBe(before - 1);
});
