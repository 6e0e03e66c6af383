import { serviceCall } from '../facade';

/** One approver at one step of an application's way; those of one role stand in for each other. */
export interface ApprovalStep {
  RoleID: number;
  UserCode: string;
  UserName: string;
  Phone?: string | null;
  /** Empty for those whom somebody was faster than. */
  IsPass?: boolean | 0 | null;
  /** 1 or 2 while he has not decided. */
  StatusID: number;
  StatusCName: string;
  CreateDate?: string | null;
  OperationDate?: string | null;
}

/** Where a trip of an application leads, and when. */
export interface ApplicationSegment {
  DepartureCityCode: string;
  DepartureCityName: string;
  DepartureDate: string;
  ArrivalCityCode: string;
  ArrivalCityName: string;
  ArrivalDate: string;
  /** One way, or there and back; empty for trains. */
  TripType?: 'OW' | 'RT' | null;
}

export interface ApplicationContent {
  /** 8 a flight at home, 9 one abroad, 3 a train; lists may have others. */
  ProductCategoryID: number;
  Segment: ApplicationSegment;
  /** `Air` is the JSON text of a list of flights. */
  ReferenceJourney?: { Air?: string | null } | null;
  /** Only hotels, insurances and visas have these. */
  Intro?: string;
  DepartureDate?: string;
  TotalAmount?: number;
  Policy?: { IsContrPolicy?: boolean };
  ContrContent?: string;
}

/** An employee's request to travel, as the server keeps it. */
export interface BusinessTripApplication {
  ID: number;
  BTANr: string;
  ApplicantUserCode: string;
  ApplicantUserName: string;
  /** 1 and 2 wait for approval, 4 approved, 5 used for a booking, 6 closed by the applicant. */
  StatusID: number;
  StatusCName: string;
  Reason: string;
  CostCenterID: number | null;
  CostCenterInfo: string | null;
  CreateDate: string;
  /** Lines, joined by ";". */
  TravelPolicyContent: string | null;
  /** Who comes along. */
  Persons?: { PersonCode: string; PersonName: string }[] | null;
  Contents: { Content: ApplicationContent }[];
  AApproveUser?: ApprovalStep[] | null;
  /** In lists of decided applications. */
  ApproveResults?: { IsPass: boolean }[] | null;
}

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

/** Applications of employees to travel, and the way they take to their approval. */
export class BusinessTrip {
  static BusinessTripApplicationCU = serviceCall<{ ID?: number }>('BIZ.BusinessTripApplicationCU');
  static BusinessTripApplicationByID = serviceCall<
    { Detail?: BusinessTripApplication },
    { ID: number }
  >('BIZ.BusinessTripApplicationByID');
  /** The latest first. */
  static BTAByApplicantByCondition = serviceCall<
    { RowCount: number; ApplicantUsers: BusinessTripApplication[] },
    ApplicationsQuery
  >('BIZ.BTAByApplicantByCondition');
  static ActuallyApprovalAdd = serviceCall<
    unknown,
    { BTAID: number; UserCode: string; IsPass: boolean; Remark: string }
  >('BIZ.ActuallyApprovalAdd');
  static BTAUpdateStatus = serviceCall<unknown, { ID: number; StatusID: number }>(
    'BIZ.BTAUpdateStatus',
  );
}
