/*
 * Builds the demo travel applications, with dates relative to today. Each one is described by a
 * `Demo`, filed and decided through the functions of `orders/application`, and then dated back to
 * the day it was filed. The lists are functions, so each call yields new applications that a
 * sandbox can change. One application takes a fixed number, because a booked order refers to it.
 */
import { day, happened } from '../dates';
import { referenceFlight } from '../flights/referenceFlight';
import {
  decide,
  fileApplication,
  setStatus,
  type Application,
  type ApplicationStatus,
  type Journey,
  type Role,
} from '../orders/application';
import { findCity } from './cities';
import { USED_APPLICATION } from './bookedOrders';

/** `flights` are those that the applicant has in mind, by the lines of the demo flights. */
function journey(
  ProductCategoryID: number,
  from: string,
  to: string,
  start: number,
  days: number,
  flights?: ReturnType<typeof referenceFlight>[],
) {
  // Both codes must be known to `findCity`, or reading the names below throws. The first day
  // counts as a day of travel: a start of 12 with 3 days arrives on day 14, and a single day
  // arrives on the day of departure.
  const [departure, arrival] = [findCity(from)!, findCity(to)!];
  return {
    ProductCategoryID,
    ReferenceJourney: flights && { Air: JSON.stringify(flights) },
    Segment: {
      DepartureCityCode: departure.IATACode,
      DepartureCityName: departure.Name,
      DepartureDate: day(start),
      ArrivalCityCode: arrival.IATACode,
      ArrivalCityName: arrival.Name,
      ArrivalDate: day(start + days - 1),
      TripType: ProductCategoryID === 3 ? undefined : 'RT',
    },
  };
}

/** Who approves in each company: a manager, and then the head of finance. */
const roles = {
  '500001': [
    { RoleID: 22, UserCodes: ['500002'] },
    { RoleID: 23, UserCodes: ['500003'] },
  ],
  '500004': [
    { RoleID: 32, UserCodes: ['500005'] },
    { RoleID: 33, UserCodes: ['500006'] },
  ],
};

/** Either of the two decides, and for the other one, too. */
const eitherOf = [{ RoleID: 32, UserCodes: ['500005', '500006'] }];

interface Demo {
  applicant?: keyof typeof roles;
  /** Days ago. */
  filed: number;
  reason?: string;
  journeys: Journey[];
  way?: Role[];
  /** Who comes along. */
  companions?: string[];
  /** What the approvers decided, one after the other. */
  decisions?: boolean[];
  /**
   * Set after the decisions, so it replaces the status that they led to.
   */
  status?: ApplicationStatus;
}

/** As if it had been filed in the morning of this day, and each role had taken two hours. */
function setTimes(application: Application, filed: number) {
  // Step 0 is 09:15, step 1 is 11:15 and step 2 is 13:15.
  const time = (step: number) => happened(-filed, `${String(9 + 2 * step).padStart(2, '0')}:15`);
  application.CreateDate = time(0);
  // Each role once, in the order of approval, so that two people with the same role share a step.
  const roles = [...new Set(application.AApproveUser.map(({ RoleID }) => RoleID))];
  for (const one of application.AApproveUser) {
    const isAskedYet = one.StatusID > 1;
    // The second of two roles that were both asked gets 11:15 as its start and, if it decided,
    // 13:15 as its end. Whoever is not asked yet keeps the time of filing.
    const step = isAskedYet ? roles.indexOf(one.RoleID) : 0;
    one.CreateDate = time(step);
    if (one.OperationDate) one.OperationDate = time(step + 1);
  }
}

function demoApplication(demo: Demo): Application {
  const { applicant = '500004', reason = '拜访客户', decisions = [], companions = [] } = demo;
  const { way = roles[applicant] } = demo;
  const application = fileApplication(
    {
      ApplicantUserCode: applicant,
      Reason: reason,
      CostCenterID: applicant === '500004' ? 201 : 101,
      CostCenterInfo: applicant === '500004' ? '进口业务' : '市场推广',
      TravelPolicyContent: '最高舱位：经济舱;提前 3 天预订',
      Persons: companions.map((PersonCode) => ({ PersonCode })),
    },
    demo.journeys,
    way,
  );
  // The first user of each role decides, so there may be no more decisions than roles in `way`.
  // With the default applicant, `[true]` lets 500005 agree and leaves 500006 to decide.
  decisions.forEach((isPass, step) => decide(application, way[step]!.UserCodes[0]!, isPass));
  if (demo.status) setStatus(application, demo.status);
  // Has to come last, since it reads the statuses and decision dates that the steps above leave
  // behind.
  setTimes(application, demo.filed);
  return application;
}

/**
 * Fits the two roles of either company, but not `eitherOf`, which has one role and would fail at
 * the second decision.
 */
const approved = [true, true];

/** There and back. */
const toTokyo = { HashCode: 'CAN-NRT-CAN', lines: [6, 7] };

/**
 * The entry with `USED_APPLICATION` overrides its generated ids, so that the order booked under
 * this number finds it. It was filed nine days ago, a day before that order.
 */
const current = () => [
  demoApplication({ filed: 0, journeys: [journey(8, 'CAN', 'SHA', 12, 3)] }),
  demoApplication({
    filed: 0,
    reason: '供应商年会',
    journeys: [
      journey(8, 'CAN', 'BJS', 15, 3, [referenceFlight(0, 15, 3), referenceFlight(1, 17, 3)]),
    ],
    way: eitherOf,
    companions: ['620001', '620002'],
  }),
  demoApplication({
    filed: 1,
    reason: '参加展会',
    journeys: [
      journey(9, 'CAN', 'TYO', 25, 5, [
        referenceFlight(6, 25, 2, toTokyo),
        referenceFlight(7, 29, 2, toTokyo),
      ]),
    ],
    companions: ['620003'],
    decisions: [true],
  }),
  demoApplication({
    filed: 4,
    journeys: [
      journey(8, 'CAN', 'BJS', 10, 3, [referenceFlight(0, 10), referenceFlight(1, 12)]),
      journey(3, 'BJS', 'TSN', 11, 1),
    ],
    decisions: approved,
  }),
  {
    ...demoApplication({
      filed: 9,
      journeys: [journey(8, 'SHA', 'CAN', 4, 1)],
      decisions: approved,
      status: 5,
    }),
    ID: 600003,
    BTANr: USED_APPLICATION,
  },
  demoApplication({ filed: 11, journeys: [journey(3, 'CAN', 'CSX', 3, 2)], decisions: [false] }),
  demoApplication({ filed: 13, journeys: [journey(8, 'CAN', 'CTU', 8, 4)], status: 6 }),
  demoApplication({ applicant: '500001', filed: 2, journeys: [journey(8, 'SZX', 'HGH', 7, 2)] }),
  demoApplication({
    applicant: '500001',
    filed: 5,
    journeys: [journey(3, 'SZX', 'CAN', 6, 1)],
    decisions: approved,
  }),
];

/** For measuring: 周雨桐 has so many flights in mind, and asks today. */
export const applicationWithFlights = (count: number) =>
  demoApplication({
    filed: 0,
    journeys: [
      journey(
        8,
        'CAN',
        'BJS',
        20,
        3,
        Array.from({ length: count }, (_, index) => referenceFlight(index % 2, 20 + index)),
      ),
    ],
  });

/**
 * Taken in turn by `past`. Its index 4, for example, goes to XMN by category 3, filed 56 days ago
 * for a single day 48 days ago; filing is 8 days ahead of each start.
 */
const destinations = ['BJS', 'SHA', 'HGH', 'CTU', 'XMN'];

/** Journeys that are over, more than one page of a list has room for. */
const past = () =>
  Array.from({ length: 18 }, (_, index) =>
    demoApplication({
      filed: 20 + index * 9,
      reason: index % 3 ? '拜访客户' : '项目实施',
      journeys: [
        journey(
          index % 4 ? 8 : 3,
          'CAN',
          destinations[index % 5]!,
          -12 - index * 9,
          1 + (index % 4),
        ),
      ],
      decisions: approved,
    }),
  );

/** Newest first. */
export const applications = () => [...current(), ...past()];
