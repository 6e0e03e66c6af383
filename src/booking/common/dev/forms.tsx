/*
 * Shows the cards of an order form, mostly as an editable version next to a read-only one. Cards
 * that need input are wrapped in small components that keep the value in state and pass it back
 * down, while fixed samples live at module level. The business terms are real store objects,
 * filled with made-up reasons and balances once when the module loads, and the entries that use
 * them share them.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import type { Example } from '@/components/dev/Examples';
import type { BookingUser } from '@/net/bookingUser';
import type { DataAccessPermission } from '@/net/records';
import type { DeliveryAddress } from '@/net/services/DeliveryInfo';
import { BusinessTerms, reasonOptions } from '../order/BusinessTerms';
import { AddOnCard, AddOnPicker, ProductsCard } from '../show/AddOnCards';
import { Agreements } from '../show/Agreements';
import { BusinessTripCard } from '../show/BusinessTripCard';
import { CONTACT, ContactCard, type Contact } from '../show/ContactCard';
import { DeliveryCard, type Delivery } from '../show/DeliveryCard';
import { PaymentCard } from '../show/PaymentCard';
import { RemarkCard } from '../show/RemarkCard';
import { TravellerRows, type ShownTraveller } from '../show/TravellerRows';

const nothing = () => undefined;

/**
 * The cast hides that nothing but the permissions is set: any other field of this user reads as
 * undefined. Code that starts to need one must have it added here.
 */
const booker = {
  Permission: {
    DataAccessPermissions: ['Payment_Month', 'Payment_Balance'].map(
      (SysKey) => ({ SysKey }) as DataAccessPermission,
    ),
  },
} as BookingUser;

/**
 * Each call makes a separate store, so the terms with a breach and those without don't influence
 * each other.
 */
function termsOf(breach?: string) {
  const terms = new BusinessTerms(booker, false, breach);
  // The fields are set from outside the store, so the writes are wrapped in a MobX action;
  // observers then react once, after all four are in place.
  runInAction(() => {
    terms.policyReasonList = reasonOptions([
      { ID: 21, ReasonContent: '行程紧急，无更低价航班' },
      { ID: 22, ReasonContent: '会议时间限制' },
    ]);
    terms.travelReasonList = reasonOptions([{ ID: 1, ReasonContent: '拜访客户' }]);
    terms.availableBalance = 86000;
    terms.depositAmount = 12400.5;
  });
  return terms;
}

/**
 * This store goes to the payment card and to three of the trip cards, so a change made to it
 * through one card belongs to the others too. The line break in the breach separates the leg from
 * the rule.
 */
const terms = termsOf('去程\n须选择前后 2 小时内的最低票价');
// Has to come after the reasons are filled in: the "!" relies on the list having a first entry,
// here the one made from ID 21.
terms.chooseContrReason(terms.policyReasonList[0]!);
const ordinary = termsOf();

const travellers: ShownTraveller[] = [
  {
    code: '1',
    name: '陈立群',
    latinName: 'CHEN/LIQUN',
    certificate: '身份证：440106199004120018',
  },
  {
    code: '2',
    name: 'Alexandra Constantinopoulou Montgomery',
    latinName: 'MONTGOMERY/ALEXANDRA CONSTANTINOPOULOU',
    certificate: '护照：E82310475',
  },
  {
    code: '3',
    name: '周以宁',
    latinName: 'ZHOU',
    certificate: '英文姓或名不能为空，请补充',
    isWrong: true,
  },
];

const Travellers = () => {
  // Removing filters by code, so codes must be unique. Adding opens no form but puts the whole
  // sample list back: after removing 2 from 1, 2, 3, it gives 1, 2, 3 again.
  const [list, setList] = useState(travellers);
  return (
    <TravellerRows
      title="非员工旅客"
      travellers={list}
      addText="新增旅客"
      onAdd={() => setList(travellers)}
      onRemove={({ code }) => setList(list.filter((one) => one.code !== code))}
    />
  );
};

const addOns = [
  { title: '保险', note: '从起飞到落地，一路为您守护！', chosen: '已选3份' },
  { title: '签证', note: '电子签，最快三个工作日出签，需提供护照首页与近期白底照片' },
];
const coupon = [{ title: '现金券', tag: '国内机票满减券', chosen: '节省30元' }];

const AddOns = () => {
  // Starts undefined, which means that no seat has been picked yet.
  const [seat, setSeat] = useState<number>();
  // Values count from 1, so 靠窗 is 1, 靠走道 2 and 其他 3, and no option has the falsy value 0.
  const seats = ['靠窗', '靠走道', '其他'].map((label, index) => ({ value: index + 1, label }));
  return (
    <>
      <AddOnCard addOns={addOns}>
        <AddOnPicker title="选座偏好" options={seats} value={seat} onChange={setSeat} />
      </AddOnCard>
      <AddOnCard addOns={coupon} />
      <AddOnCard readOnly addOns={[...addOns, ...coupon]} />
    </>
  );
};

/**
 * Common fields of the samples. The second product sets its ID after the spread, since a spread
 * placed later would turn the 2 back into 1.
 */
const product = { ID: 1, RecommendRuleName: '目的地玩乐', LowestPrice: 120 };
const products = [
  {
    ...product,
    Name: '上海黄浦江游船套票',
    chosen: '已选：标准套餐 | 成人 | 01月19日使用 | 份数2',
  },
  { ...product, ID: 2, Name: '广州白云机场至市区专车接机，五座，含60分钟免费等候' },
];

const Contacts = () => {
  const [contact, setContact] = useState<Contact>({
    ContactPerson: '陈立群',
    ContactMobile: '',
    ContactEmail: '',
  });
  // A card reports just the fields that changed, and they are merged over the rest. All three
  // cards read this one contact, so typing in one shows in the others.
  const change = (part: Partial<Contact>) => setContact({ ...contact, ...part });
  return (
    <>
      <ContactCard needsEmail contact={contact} onChange={change} />
      <ContactCard title="联系人信息" labels={CONTACT} contact={contact} onChange={change} />
      <ContactCard readOnly contact={contact} />
    </>
  );
};

const ways = [
  { value: 1, label: '快递(顺丰20元)' },
  { value: 2, label: '自取' },
  { value: 3, label: '无需配送' },
];

/**
 * Wrapped in the field name that a delivery uses, so the same object can be spread both into the
 * starting state and into the state when an address is asked for.
 */
const address = {
  defaultDeliveryAddress: {
    Consignee: '陈立群',
    Phone: '13900000001',
    Address: '体育西路 103 号 12 楼',
    Area: { ProvinceName: '广东省', CityName: '广州市', DistrictName: '天河区' },
  } as DeliveryAddress,
};

const Deliveries = ({ given }: { given: Partial<Delivery> }) => {
  // The given part is spread last and wins over the defaults. It counts on the first render only,
  // as with any initial state.
  const [delivery, setDelivery] = useState<Delivery>({
    needItinerary: true,
    deliveryType: 1,
    ...given,
  });
  // Built anew on each render, so the read-only card follows what is changed in the editable one
  // above it.
  const shown = { delivery, ways, pickUpAddress: '广州市天河区体育西路 103 号' };
  return (
    <>
      <DeliveryCard
        {...shown}
        onChange={(change) => setDelivery({ ...delivery, ...change })}
        onAddress={() => setDelivery({ ...delivery, ...address })}
      />
      <DeliveryCard readOnly {...shown} />
    </>
  );
};

const Remarks = () => {
  // Belongs to the editable card alone; the read-only one has a fixed text.
  const [remark, setRemark] = useState('');
  return (
    <>
      <RemarkCard remark={remark} onChange={setRemark} />
      <RemarkCard readOnly remark="两位同事请安排相邻座位。" />
    </>
  );
};

export const forms: Example[] = [
  { title: '谁付款', Example: () => <PaymentCard terms={terms} /> },
  {
    title: '差旅：违背政策；只读；酒店；符合政策',
    // The third card is the hotel variant of the same terms, and the last uses the store that was
    // made without a breach.
    Example: () => (
      <>
        <BusinessTripCard terms={terms} onCostCenter={nothing} />
        <BusinessTripCard readOnly terms={terms} />
        <BusinessTripCard isHotel readOnly terms={terms} />
        <BusinessTripCard terms={ordinary} onCostCenter={nothing} />
      </>
    ),
  },
  {
    title: '旅客；只读',
    // The read-only rows take the first two samples, leaving out the one marked as wrong. They
    // read the module's list, so removing a traveller above doesn't affect them.
    Example: () => (
      <>
        <Travellers />
        <TravellerRows readOnly title="已选出差员工 " travellers={travellers.slice(0, 2)} />
      </>
    ),
  },
  { title: '附加服务；只读', Example: AddOns },
  {
    title: '旅游产品；只读',
    Example: () => (
      <>
        <ProductsCard products={products} />
        <ProductsCard readOnly products={products} />
      </>
    ),
  },
  { title: '联系人；只读', Example: Contacts },
  { title: '行程单，没有地址；只读', Example: () => <Deliveries given={{}} /> },
  { title: '行程单，有地址；只读', Example: () => <Deliveries given={address} /> },
  { title: '备注；只读', Example: Remarks },
  {
    title: '协议',
    Example: () => (
      <Agreements
        links={['禁止带上航空锂电池运输规定信息提示', '南航国内运输条件', '机票预订协议']}
      />
    ),
  },
];
