/*
 * Turns a filled-in form into the request for a new application, and recognises that request among
 * the applications a server lists. applicationRequest writes each trip through contentOf, which
 * joins its cities and days, its product category and its reference flights as JSON text. isMadeBy
 * then compares state, reason and cost centre, and reduces both sides to an outline of travellers
 * and journeys. A field that is written differently here may therefore have to be followed in
 * outline, or a match is missed.
 */
import { Product } from '@/booking/common/codes';
import { dayOf, dayText } from '@/i18n/times';
import type { BizAccountRecord } from '@/net/records';
import type {
  ApplicationContent,
  ApplicationSegment,
  BusinessTripApplication,
} from '@/net/services/BusinessTrip';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { ApplicationTrip } from './ApplicationTrip';
import type { ApproverLevel } from './approverLevels';
import { referencesOf } from './trips';

interface Written {
  userInfo: BizAccountRecord;
  reason: string;
  /**
   * Null when there is none. isMadeBy turns a cost centre missing in the server's record into null
   * too, so that both compare equal.
   */
  costCenterID: number | null;
  /** The name of the cost centre. */
  costCenterInfo: string;
  trips: readonly ApplicationTrip[];
  staffData: readonly EmployeeRecord[];
}

/**
 * Derived from the function, so that a changed field reaches isMadeBy through the type checker.
 */
export type BusinessTripApplicationRequest = ReturnType<typeof applicationRequest>;

/** A new application as the server takes it. Some of its names are spelt so. */
export const applicationRequest = (
  { userInfo, reason, costCenterID, costCenterInfo, trips, staffData }: Written,
  approvers: readonly ApproverLevel[],
  policyLines: readonly string[],
) => ({
  Action: 1,
  OANr: null,
  DisplayName: null,
  Reason: reason,
  TravelPolicyID: userInfo.PolicyDetail?.PolicyID,
  CostCenterID: costCenterID,
  CostCenterInfo: costCenterInfo,
  ContrPolicyTermID: null,
  ContrPolicyTermReason: null,
  StatusID: 1,
  ApplicantUserCode: userInfo.Account,
  UserCode: userInfo.Account,
  Reamrk: null,
  BTAJourneys: trips.map((trip, place) => ({
    Route: contentOf(trip),
    Action: 1,
    SegmentNr: place + 1,
  })),
  BTAApproveRoutingPlans: approvers.map(({ RoleIDs, Name, SeqNr, userRoles }) => ({
    RoleID: RoleIDs,
    Name,
    Action: 1,
    SeqNr,
    BTAARPApproveRoleUsers: userRoles.map(({ UserCode }) => ({ Action: 1, UserCode })),
  })),
  BTACompantions: staffData.map(({ PersonCode }) => ({ Action: 1, PersonCode })),
  TravelPolicyContent: policyLines.join(';'),
});

const contentOf = (trip: ApplicationTrip): ApplicationContent => ({
  Segment: segmentOf(trip),
  ProductCategoryID: categoryOf(trip),
  ReferenceJourney: trip.referenceTrips.length ? { Air: flightsText(trip) } : null,
});

function segmentOf(trip: ApplicationTrip): ApplicationSegment {
  // Both cities must have been chosen before: the assertions only quiet the type checker, and an
  // empty list would throw as soon as a code is read below.
  const [departure, arrival] = [trip.departures[0]!, trip.arrivals[0]!];
  const [start, end] = trip.departureDates.map(dayText) as [string, string];
  // The trip type serves as an index: 0 gives OW and 1 gives RT. A train has none and sends null.
  return {
    ArrivalCityCode: arrival.cityCode,
    ArrivalCityName: arrival.cityName,
    ArrivalDate: end,
    DepartureCityCode: departure.cityCode,
    DepartureCityName: departure.cityName,
    DepartureDate: start,
    TripType: trip.isByPlane ? (['OW', 'RT'] as const)[trip.tripType] : null,
  };
}

function categoryOf({ isByPlane, ticketType }: ApplicationTrip) {
  // The train comes first, since ticketType tells only flights apart: 0 is domestic, 1
  // international.
  if (!isByPlane) return Product.train;
  return ticketType ? Product.internationalFlight : Product.domesticFlight;
}

/** Only their chosen fares are kept. */
const flightsText = ({ referenceTrips }: ApplicationTrip) =>
  JSON.stringify(
    referenceTrips.map((flight) => ({ ...flight, BerthList: undefined, _berthList: undefined })),
  );

/** Waiting or approved: in all other states people may well file the same journey again. */
const LIVE = [1, 2, 4];

/** Whether an application is what the request has made, or would make a second time. */
export const isMadeBy =
  (request: BusinessTripApplicationRequest) =>
  ({ StatusID, Reason, CostCenterID, Persons, Contents }: BusinessTripApplication) =>
    LIVE.includes(StatusID) &&
    Reason === request.Reason &&
    (CostCenterID ?? null) === request.CostCenterID &&
    outline(
      Persons ?? [],
      Contents.map(({ Content }) => Content),
    ) ===
      outline(
        request.BTACompantions,
        request.BTAJourneys.map(({ Route }) => Route),
      );

/** What makes a journey another one, however a server writes it. */
const outline = (
  persons: readonly { PersonCode: string }[],
  contents: readonly ApplicationContent[],
) =>
  JSON.stringify([
    persons.map(({ PersonCode }) => PersonCode).sort(),
    contents.map((content) => {
      const { Segment: segment, ProductCategoryID } = content;
      // On both sides the flights are read back by referencesOf, so those of the request pass
      // through their JSON text just as the server's do.
      const flights = referencesOf(content).data;
      // Values are evened out before comparing: a TripType of null and a missing one both become
      // an empty text, and dayOf leaves only the day of a date. Travellers were sorted, but
      // journeys and flights keep their order, so the same trips in another order count as a
      // different application.
      return [
        ProductCategoryID,
        segment.TripType || '',
        segment.DepartureCityCode,
        dayOf(segment.DepartureDate),
        segment.ArrivalCityCode,
        dayOf(segment.ArrivalDate),
        flights.map(({ FlightNumber, DepartureDate }) => FlightNumber + DepartureDate),
      ];
    }),
  ]);
