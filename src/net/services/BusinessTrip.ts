import { serviceCall } from '../facade';
import {
  amount,
  anyOf,
  code,
  flag,
  listOf,
  listOrNone,
  number,
  oneOf,
  record,
  text,
  textOrNumber,
  word,
  type Shaped,
} from '../shapes';

/** One approver at one step of an application's way; those of one role stand in for each other. */
const approvalStep = record(
  {
    RoleID: amount,
    UserCode: code,
    UserName: word,
    /** 1 or 2 while he has not decided. */
    StatusID: amount,
    StatusCName: word,
  },
  {
    Phone: textOrNumber,
    /** Missing for those whom somebody was faster than. */
    IsPass: anyOf(flag, number),
    CreateDate: text,
    OperationDate: text,
  },
);
export type ApprovalStep = Shaped<typeof approvalStep>;

/** Where a trip of an application leads, and when. */
const segment = record(
  {
    DepartureCityCode: code,
    DepartureCityName: word,
    DepartureDate: word,
    ArrivalCityCode: code,
    ArrivalCityName: word,
    ArrivalDate: word,
  },
  /** One way, or there and back; missing for trains. */
  { TripType: oneOf('OW', 'RT') },
);
/** New ones are written with null where there is nothing. */
export type ApplicationSegment = Omit<Shaped<typeof segment>, 'TripType'> & {
  TripType?: 'OW' | 'RT' | null;
};

const content = record(
  {
    /** 8 a flight at home, 9 one abroad, 3 a train; lists may have others. */
    ProductCategoryID: amount,
    Segment: (value: unknown) => segment(value) ?? segment({})!,
  },
  {
    /** `Air` is the JSON text of a list of flights. */
    ReferenceJourney: record({}, { Air: text }),
    // Only hotels, insurances and visas have these.
    Intro: text,
    DepartureDate: text,
    TotalAmount: number,
    Policy: record({}, { IsContrPolicy: flag }),
    ContrContent: text,
  },
);
export type ApplicationContent = Omit<Shaped<typeof content>, 'Segment' | 'ReferenceJourney'> & {
  Segment: ApplicationSegment;
  ReferenceJourney?: { Air?: string } | null;
};

/** An employee's request to travel, as the server keeps it. */
const application = record(
  {
    ID: number,
    BTANr: code,
    ApplicantUserCode: code,
    ApplicantUserName: word,
    /** 1 and 2 wait for approval, 4 approved, 5 used for a booking, 6 closed by the applicant. */
    StatusID: amount,
    StatusCName: word,
    Reason: word,
    CreateDate: word,
    Contents: listOrNone(record({ Content: content })),
  },
  {
    CostCenterID: number,
    CostCenterInfo: text,
    /** Lines, joined by ";". */
    TravelPolicyContent: text,
    /** Who comes along. */
    Persons: listOf(record({ PersonCode: code, PersonName: word })),
    AApproveUser: listOf(approvalStep),
    /** In lists of decided applications. */
    ApproveResults: listOf(record({}, { IsPass: flag })),
  },
);
export type BusinessTripApplication = Shaped<typeof application>;
const applications = listOrNone(application);

/** Whose applications: one of the three codes. */
interface ApplicationsQuery {
  ApplicantUserCode?: string;
  ApprovingUserCode?: string;
  ApprovedUserCode?: string;
  StatusID?: number | null;
  PageSize: number;
  /** From 1. */
  PageCount: number;
}

const applicationByID = serviceCall<{ Detail?: unknown }, { ID: number }>(
  'BIZ.BusinessTripApplicationByID',
);
const applicationsByCondition = serviceCall<
  { RowCount?: number; ApplicantUsers?: unknown },
  ApplicationsQuery
>('BIZ.BTAByApplicantByCondition');

/** Applications of employees to travel, and the way they take to their approval. */
export class BusinessTrip {
  static BusinessTripApplicationCU = serviceCall<{ ID?: number }>('BIZ.BusinessTripApplicationCU');
  static async BusinessTripApplicationByID(request: { ID: number }, signal?: AbortSignal) {
    const reply = await applicationByID(request, signal);
    return reply && { ...reply, Detail: application(reply.Detail) };
  }
  /** The latest first. */
  static async BTAByApplicantByCondition(request: ApplicationsQuery, signal?: AbortSignal) {
    const reply = await applicationsByCondition(request, signal);
    if (!reply) return null;
    const { RowCount = 0, ApplicantUsers } = reply;
    return { ...reply, RowCount, ApplicantUsers: applications(ApplicantUsers) };
  }
  static ActuallyApprovalAdd = serviceCall<
    unknown,
    { BTAID: number; UserCode: string; IsPass: boolean; Remark: string }
  >('BIZ.ActuallyApprovalAdd');
  static BTAUpdateStatus = serviceCall<unknown, { ID: number; StatusID: number }>(
    'BIZ.BTAUpdateStatus',
  );
}
