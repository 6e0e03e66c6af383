/*
 * Makes up orders and one trip application, and lists them as titled examples of the approval
 * cards, the policy and the approval way. Small builders fill in the fields that stay the same,
 * and their arguments carry what differs between the cases. The records are made once, when the
 * module loads, and several examples share them, so none of them should change a record in place.
 */
import { EmptyScreen, Navigator } from '@/navigation';
import type {
  ApplicationContent,
  ApprovalStep,
  BusinessTripApplication,
} from '@/net/services/BusinessTrip';
import type { Trade, TradeOrder } from '@/net/services/Trade';
import { Policy } from '../applications/ApplicationParts';
import { ApprovalWay } from '../applications/ApprovalWay';
import { ApplicationApprovalItem } from '../approvals/ApplicationApprovalItem';
import { OrderApprovalItem } from '../approvals/OrderApprovalItem';
import { demoFlight } from '@/booking/common/dev/demoFlight';

const navigator = new Navigator({ component: EmptyScreen });
const nothing = () => undefined;

/**
 * ContrContent decides three fields together. With a text, IsContrPolicy is true and a reason is
 * given; left out, it is '', so `&&` hands on '' as the reason and IsContrPolicy is false.
 */
const flightOf = (Name: string, ContrContent = ''): TradeOrder =>
  ({
    OrderType: 8,
    StatusID: 2,
    Intro: '广州-北京 CZ3101',
    DepartureDate: '2027-03-04T08:00:00',
    TotalAmount: 1230,
    TravelPurpose: '拜访客户',
    ContrContent,
    ContrReason: ContrContent && '客户临时改了时间',
    Policy: { IsContrPolicy: !!ContrContent },
    Passengers: [{ Name }],
  }) as TradeOrder;

/**
 * The spread keeps the flight's date, status and passenger; only the type, the text and the amount
 * are replaced, so 1230 becomes 30.
 */
const insurance = { ...flightOf('陈立群'), OrderType: 4, Intro: '航空意外险', TotalAmount: 30 };

const trade = (...Orders: TradeOrder[]) =>
  ({ TradeID: 'SO27030401', BookerName: '陈立群', Orders }) as Trade;

/**
 * The keys serve as titles of the examples, and 符合政策 is also looked up by its key for the finished
 * order: rename it in both places.
 */
const orders: Record<string, Trade> = {
  '两位旅客同一航班，违背政策': trade(
    flightOf('陈立群', '提前预订：少于 3 天'),
    flightOf('高明'),
    insurance,
  ),
  符合政策: trade(flightOf('陈立群')),
};

/**
 * Air carries the flights as JSON text, not as an array; without flights it is '[]'.
 */
const trip = (ProductCategoryID: number, flights: object[] = []): ApplicationContent => ({
  ProductCategoryID,
  Segment: {
    DepartureCityCode: 'CAN',
    DepartureCityName: '广州',
    DepartureDate: '2027-03-04',
    ArrivalCityCode: 'BJS',
    ArrivalCityName: '北京',
    ArrivalDate: '2027-03-06',
    TripType: 'RT',
  },
  ReferenceJourney: { Air: JSON.stringify(flights) },
});

const flight = demoFlight(
  { cityCode: 'CAN', cityName: '广州' },
  { cityCode: 'BJS', cityName: '北京' },
  '2027-03-04',
);

/**
 * `more` is spread last, so it wins over the defaults: with { StatusID: 2 } the status changes
 * from 4 to 2, while StatusCName stays as it is.
 */
const approver = (RoleID: number, UserName: string, more: Partial<ApprovalStep>): ApprovalStep => ({
  RoleID,
  UserCode: UserName,
  UserName,
  Phone: '13900000005',
  StatusID: 4,
  StatusCName: '待审批',
  CreateDate: '2027-03-01T09:15:00',
  ...more,
});

/**
 * The three steps differ on purpose: one has passed and has its date, one keeps the defaults, and
 * one has another role and status.
 */
const application = {
  ID: 1,
  ApplicantUserName: '周雨桐',
  StatusID: 2,
  Reason: '参加展会',
  CreateDate: '2027-03-01T09:15:00',
  TravelPolicyContent: '最高舱位：经济舱;提前 3 天预订',
  Persons: [{ PersonCode: '1', PersonName: '高明' }],
  Contents: [trip(8, [{ ...flight, PassengerQty: 2 }]), trip(3)].map((Content) => ({ Content })),
  AApproveUser: [
    approver(32, '何佩珊', { IsPass: true, OperationDate: '2027-03-01T10:20:00' }),
    approver(32, '蔡经理', {}),
    approver(33, '罗启明', { StatusID: 2 }),
  ],
} as BusinessTripApplication;

const refused = { ...application, ApproveResults: [{ IsPass: false }] };

export const approvals = [
  ...Object.entries(orders).map(([title, itemInfo]) => ({
    title,
    Example: () => (
      <OrderApprovalItem
        itemInfo={itemInfo}
        navigator={navigator}
        RefreshEvent={nothing}
        onDecide={nothing}
      />
    ),
  })),
  {
    title: '已完成的订单',
    // The same trade as above, but without onDecide: that alone sets this example apart.
    Example: () => (
      <OrderApprovalItem
        itemInfo={orders['符合政策']!}
        navigator={navigator}
        RefreshEvent={nothing}
      />
    ),
  },
  {
    title: '出差申请',
    Example: () => (
      <ApplicationApprovalItem itemInfo={application} onDecide={nothing} onOpen={nothing} />
    ),
  },
  {
    title: '已拒绝的出差申请',
    Example: () => <ApplicationApprovalItem itemInfo={refused} onOpen={nothing} />,
  },
  { title: '差旅政策', Example: () => <Policy application={application} /> },
  {
    title: '审批流程',
    Example: () => <ApprovalWay application={application} userCode="500004" />,
  },
];
