/*
 * Files travel applications, finds them again, and takes them through approval to their end. The
 * argument records describe what a caller sends; a new application is built from them, checked by
 * telling it, and put into the shared `data.applications`. Later calls look applications up
 * through `currentApplications` rather than in the stored list itself. Decisions and changes of
 * status then work on the application found.
 */
import type { Data } from '../data';
import { date, flag, list, oneOf, optional, record, text, whole } from '../fields';
import { service, type Methods } from '../method';
import {
  decide,
  endWay,
  fileApplication,
  isAsked,
  setStatus,
  toldApplication,
  type Application,
} from '../orders/application';
import { currentApplications } from '../orders/underApplication';
import { page } from '../paging';
import { refuse } from '../refusal';

const segment = record({
  DepartureCityCode: text,
  DepartureCityName: text,
  DepartureDate: date,
  ArrivalCityCode: text,
  ArrivalCityName: text,
  ArrivalDate: date,
  TripType: optional(oneOf('OW', 'RT')),
});

const journey = record({
  SegmentNr: whole,
  Route: record({
    Segment: segment,
    ProductCategoryID: oneOf(3, 8, 9),
    ReferenceJourney: optional(record({ Air: optional(text) })),
  }),
});

const role = record({
  RoleID: whole,
  SeqNr: whole,
  BTAARPApproveRoleUsers: list(record({ UserCode: text })),
});

/**
 * Refuses an unknown ID, so callers can use the result without testing it.
 */
const find = (data: Data, ID: number) =>
  currentApplications(data).find((one) => one.ID === ID) ?? refuse('没有找到这个申请');

/**
 * Codes that are given must all hold together; an empty one counts as not given.
 */
interface ForWhom {
  ApplicantUserCode?: string;
  ApprovingUserCode?: string;
  ApprovedUserCode?: string;
}

/** Whether it is one of those that the given people filed, should decide on or have decided. */
function isFor(application: Application, wanted: ForWhom) {
  const { ApplicantUserCode: applicant, ApprovingUserCode: asked, ApprovedUserCode } = wanted;
  // With no code at all, each condition below would be true and the search would list everybody's
  // applications.
  if (!applicant && !asked && !ApprovedUserCode) return refuse('请指定申请人或审批人');
  return (
    (!applicant || application.ApplicantUserCode === applicant) &&
    (!asked || isAsked(application, asked)) &&
    (!ApprovedUserCode ||
      application.ApproveResults.some(({ UserCode }) => UserCode === ApprovedUserCode))
  );
}

/** Travel applications. A success has no `Code`: callers tell by that. */
export const BIZ: Methods = {
  BusinessTripApplicationCU: service(
    {
      Action: oneOf(1),
      Reason: text,
      CostCenterID: optional(whole),
      CostCenterInfo: optional(text),
      ApplicantUserCode: text,
      BTAJourneys: list(journey),
      BTAApproveRoutingPlans: list(role),
      BTACompantions: optional(list(record({ PersonCode: text }))),
      TravelPolicyContent: optional(text),
    },
    (args, { data }) => {
      if (!args.Reason.trim()) refuse('请填写出差原因');
      if (!args.BTAJourneys.length) refuse('请填写行程');
      // Both lists are put in order before their numbers are dropped, because afterwards only the
      // position in the array tells what comes first. Segments sent as 2, 1 are filed as 1, 2;
      // approval steps follow `SeqNr` in the same way.
      const application = fileApplication(
        {
          ApplicantUserCode: args.ApplicantUserCode,
          Reason: args.Reason,
          CostCenterID: args.CostCenterID ?? null,
          CostCenterInfo: args.CostCenterInfo ?? '',
          TravelPolicyContent: args.TravelPolicyContent ?? '',
          Persons: args.BTACompantions ?? [],
        },
        args.BTAJourneys.toSorted((a, b) => a.SegmentNr - b.SegmentNr).map(({ Route }) => Route),
        args.BTAApproveRoutingPlans.toSorted((a, b) => a.SeqNr - b.SeqNr).map((one) => ({
          RoleID: one.RoleID,
          UserCodes: one.BTAARPApproveRoleUsers.map(({ UserCode }) => UserCode),
        })),
      );
      // Refuses people whom nobody knows.
      const { ID, BTANr } = toldApplication(application, data);
      // Stored only once `toldApplication` has gone through, so an application that is refused
      // there leaves nothing behind.
      data.applications.unshift(application);
      return { ID, BTANr };
    },
  ),

  BusinessTripApplicationByID: service({ ID: whole }, ({ ID }, { data }) => ({
    Detail: toldApplication(find(data, ID), data),
  })),

  /** Those that somebody filed, that wait for him, or that he has decided. Pages count from 1. */
  BTAByApplicantByCondition: service(
    {
      ApplicantUserCode: optional(text),
      ApprovingUserCode: optional(text),
      ApprovedUserCode: optional(text),
      StatusID: optional(whole),
      PageSize: whole,
      PageCount: whole,
    },
    ({ StatusID, PageSize, PageCount, ...wanted }, { data }) => {
      if (PageCount < 1) refuse('页码从 1 开始');
      // A `StatusID` of 0 filters no more than a missing one. `CreateDate` is compared as text,
      // newest first, which needs dates written so that their alphabetical order is their order in
      // time.
      const found = currentApplications(data)
        .filter((one) => isFor(one, wanted) && (!StatusID || one.StatusID === StatusID))
        .toSorted((a, b) => b.CreateDate.localeCompare(a.CreateDate));
      // Cut after filtering and sorting; `RowCount` keeps the number of all matches, so 25 matches
      // at 10 to a page show 5 on page 3 and still report 25.
      const shown = page(found, PageSize, PageCount);
      return {
        RowCount: found.length,
        ApplicantUsers: shown.map((one) => toldApplication(one, data)),
      };
    },
  ),

  ActuallyApprovalAdd: service(
    { BTAID: whole, UserCode: text, IsPass: flag, Remark: optional(text) },
    ({ BTAID, UserCode, IsPass, Remark }, { data }) =>
      decide(find(data, BTAID), UserCode, IsPass, Remark),
  ),

  /** 5: an order was placed under it. 6: the applicant closes it. */
  BTAUpdateStatus: service({ ID: whole, StatusID: oneOf(5, 6) }, ({ ID, StatusID }, { data }) => {
    const application = find(data, ID);
    // 6 is final: neither another closing nor an order can follow it.
    if (application.StatusID === 6) refuse('该申请已关闭');
    // Status 3 is refused here and 4 passes. Closing has no such condition, so an application
    // still waiting for approval can be closed too.
    if (StatusID === 5 && application.StatusID < 4) refuse('该申请尚未通过审批');
    if (StatusID === 6) endWay(application, StatusID);
    else setStatus(application, StatusID);
  }),
};
