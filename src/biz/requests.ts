import type { AirSummary } from '@/booking/common/flights';
import { restCall, serviceCall } from '@/net/facade';
import type { BizPerson, Permission } from '@/net/records';
import type { Trade } from '@/net/services/Trade';

/** Accounts of client companies' employees; others are refused. */
export const US4 = 'US4';

export const bizPersonGet = restCall<
  BizPerson,
  { Person: string; OrganizaType: typeof US4; OperateID?: null }
>('Biz3.BizPersonGet');

export const accessPermissionByRoleIDGet = restCall<Permission, { RoleID: number | null }>(
  'Base.AccessPermissionByRoleIDGet',
);

export const userFaceUpload = restCall<
  { Path?: string },
  { Account: string; FaceImageBytes: string; UserIP: string }
>('Base.UserFaceUpload');

/** The advisers who serve a company, by their user codes. */
export const commissionerListGetByCompanyCode = restCall<
  { Commissioners?: { Account: string }[] | null },
  { CompanyCode: string }
>('CRM.CommissionerListGetByCompanyCode');

export const travelAdvisoryInfoStatistics = restCall<
  {
    StaffContact: { UserCode: string; StaffName: string; UserAVGScore: number };
    CustomerServiceCount: number;
  },
  { UserCode: string }
>('CRM.TravelAdvisoryInfoStatistics');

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

/** A flight that the applicant has in mind: kept with its chosen fare alone. */
export type ReferenceFlight = Omit<AirSummary, 'BerthList'>;

export interface ApplicationContent {
  /** 8 a flight at home, 9 one abroad, 3 a train; lists may have others. */
  ProductCategoryID: number;
  Segment: ApplicationSegment;
  /** `Air` is the JSON text of a list of `ReferenceFlight`. */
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

export const BTAByApplicantByCondition = serviceCall<
  { RowCount: number; ApplicantUsers: BusinessTripApplication[] },
  ApplicationsQuery
>('BIZ.BTAByApplicantByCondition');

/** Orders of a company that wait for an approver, or that he has decided. */
export interface ApprovalsQuery {
  BookerCompanyCode: string;
  /** The approver of those that wait. */
  PSOCARPUserCode?: string;
  /** The approver of those that are decided. */
  PSOCAAUserCode?: string;
  /** From 0. */
  PageNo: number;
  PageSize: number;
  /** Of a search. */
  TradeID?: string;
  BookerName?: string;
  OrderType?: number;
  StartDate?: string;
  EndDate?: string;
}

export const bizSimTradeGetList = restCall<
  { TotalResults: number; Trades: (Trade & { DisplayPassengerName?: string })[] },
  ApprovalsQuery
>('ABIS.BizSimTradeGetList');
