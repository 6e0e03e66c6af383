import { day, isoTime, moment } from '../dates';

/** A campaign under which cash coupons are issued. */
interface Plan {
  ChcpnCode: string;
  PlanName: string;
  PlanDescription: string;
  CcpAmounts: number;
  GoodTypes: { GoodTypeCode: string; SubGoodCode: string; BuyStartPrice: number }[];
}

const flights = (SubGoodCode: string, BuyStartPrice = 0) => ({
  GoodTypeCode: 'A',
  SubGoodCode,
  BuyStartPrice,
});

/** The app knows the first one by its code. */
const plans: Record<'hubei' | 'domestic' | 'abroad' | 'hotel', Plan> = {
  hubei: {
    ChcpnCode: '10147461',
    PlanName: '暖心回馈现金券',
    PlanDescription: '限湖北籍旅客预订国内机票使用，每个账号限领一张，不找零。',
    CcpAmounts: 50,
    GoodTypes: [flights('8')],
  },
  domestic: {
    ChcpnCode: '10150008',
    PlanName: '国内机票满减券',
    PlanDescription: '国内机票订单满 300 元可用，不可与其他优惠同时使用。',
    CcpAmounts: 30,
    GoodTypes: [flights('8', 300)],
  },
  abroad: {
    ChcpnCode: '10150009',
    PlanName: '国际机票新会员券',
    PlanDescription: '因公、因私的国际机票订单均可使用，一单限用一张。',
    CcpAmounts: 100,
    GoodTypes: [flights('9')],
  },
  hotel: {
    ChcpnCode: '10150002',
    PlanName: '酒店住宿券',
    PlanDescription: '酒店订单满 400 元可用，连住多晚限用一张。',
    CcpAmounts: 60,
    GoodTypes: [{ GoodTypeCode: 'H', SubGoodCode: '0', BuyStartPrice: 400 }],
  },
};

export interface Coupon extends Plan {
  /** Ten digits: its number, and the code that activates it. */
  CcpCode: string;
  /** Nobody's yet: empty. */
  UserCode: string;
  CcpGetDate: string;
  ExpirationDate: string;
  /** 0 not used, 2 used. */
  UseStatus: number;
  /** Whose invitation earned it. */
  UseShareCode: string;
}

const coupon = (
  plan: Plan,
  CcpCode: string,
  UserCode: string,
  { from = -20, until = 70, UseStatus = 0, UseShareCode = '' } = {},
): Coupon => ({
  ...plan,
  CcpCode,
  UserCode,
  CcpGetDate: day(from),
  ExpirationDate: day(until),
  UseStatus,
  UseShareCode,
});

/** Those without an owner wait to be activated by their number. */
export const coupons = (): Coupon[] => [
  coupon(plans.domestic, '5520000001', '500001'),
  coupon(plans.abroad, '5520000002', '500001', { UseShareCode: 'CS0001' }),
  coupon(plans.hotel, '5520000003', '500001'),
  coupon(plans.domestic, '5520000004', '500001', { from: -60, until: 30, UseStatus: 2 }),
  coupon(plans.hotel, '5520000005', '500001', { from: -120, until: -30 }),
  coupon(plans.abroad, '5520000006', '500001', { from: -200, until: -110, UseStatus: 2 }),
  coupon(plans.abroad, '5520000007', '500004'),
  coupon(plans.domestic, '5520000008', '200001'),
  coupon(plans.hubei, '5520000009', '200001'),
  coupon(plans.hotel, '5520000010', '200001', { from: -60, until: -5, UseStatus: 2 }),
  coupon(plans.domestic, '8800000001', ''),
  coupon(plans.abroad, '8800000002', ''),
  coupon(plans.hotel, '8800000003', ''),
  coupon(plans.domestic, '8800000009', '', { from: -90, until: -1 }),
];

/** Gives a user his coupon of a campaign; there is one for each. */
export function issueCoupon(list: Coupon[], ChcpnCode: string, UserCode: string) {
  const plan = Object.values(plans).find((one) => one.ChcpnCode === ChcpnCode);
  if (!plan || list.some((one) => one.ChcpnCode === ChcpnCode && one.UserCode === UserCode)) {
    return undefined;
  }
  const last = Math.max(...list.map(({ CcpCode }) => Number(CcpCode)));
  const issued = coupon(plan, String(last + 1), UserCode, { from: 0 });
  list.push(issued);
  return issued;
}

/** Whether a coupon can pay for an order of such goods: "A8" flights at home, "A9" abroad, "H0" hotels. */
export const canPayFor = ({ GoodTypes }: Coupon, goods: string, price: number) =>
  GoodTypes.some(
    (one) => one.GoodTypeCode + one.SubGoodCode === goods && price >= one.BuyStartPrice,
  );

export const isForHubei = ({ ChcpnCode }: Coupon) => ChcpnCode === plans.hubei.ChcpnCode;

export const isExpired = ({ ExpirationDate }: Coupon) => ExpirationDate < day(0);

/** What somebody received who came by an invitation: the share code is the inviter's. */
interface InvitationCoupon {
  ShareCode: string;
  phone: string;
  CcpGetDate: string;
  /** 0 not used, 1 used in part, 2 used. */
  UseStatus: number;
  CcpAmounts: number;
  /** It earned the inviter nothing: he had his reward for this person already. */
  IsRewardShares: boolean;
}

export const invitationCoupon = (ShareCode: string, phone: string): InvitationCoupon => ({
  ShareCode,
  phone,
  CcpGetDate: isoTime(),
  UseStatus: 0,
  CcpAmounts: 100,
  IsRewardShares: false,
});

const invited = [
  ['13700002201', -6, 0, false],
  ['13600000815', -21, 2, false],
  ['15900003370', -35, 1, false],
  ['13800009042', -48, 2, true],
  ['18600005118', -70, 2, false],
] as const;

export const invitationCoupons = (): InvitationCoupon[] =>
  invited.map(([phone, days, UseStatus, IsRewardShares]) => ({
    ...invitationCoupon('CS0001', phone),
    CcpGetDate: moment(days, '10:30'),
    UseStatus,
    IsRewardShares,
  }));
