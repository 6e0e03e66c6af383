import { findEmployee, type Employee } from '../data/employees';
import { findPerson, type Person } from '../data/people';
import { isoTime } from '../dates';
import { newId } from '../ids';
import { refuse } from '../refusal';

/** One approver at one step of the way; those with the same role stand in for each other. */
interface ApprovalStep {
  RoleID: number;
  UserCode: string;
  /** Whose decision it was; empty for those whom somebody was faster than. */
  IsPass?: boolean;
  /** 1 not asked yet, 2 asked, 4 decided. */
  StatusID: 1 | 2 | 4;
  StatusCName: string;
  CreateDate: string;
  OperationDate: string | null;
}

export interface Journey {
  ProductCategoryID: number;
  Segment: {
    DepartureCityCode: string;
    DepartureCityName: string;
    DepartureDate: string;
    ArrivalCityCode: string;
    ArrivalCityName: string;
    ArrivalDate: string;
    /** "OW" or "RT" for flights. */
    TripType?: string;
  };
  /** Flights that were looked up for it, as JSON text. */
  ReferenceJourney?: { Air?: string };
}

const statusNames = {
  1: '待审批',
  2: '审批中',
  3: '审批拒绝',
  4: '审批通过',
  5: '已使用',
  6: '关闭',
};
export type ApplicationStatus = keyof typeof statusNames;

/** An employee's request to travel. */
export interface Application {
  ID: number;
  BTANr: string;
  ApplicantUserCode: string;
  StatusID: ApplicationStatus;
  StatusCName: string;
  Reason: string;
  CostCenterID: number | null;
  CostCenterInfo: string;
  CreateDate: string;
  TravelPolicyContent: string;
  /** Who comes along. */
  Persons: { PersonCode: string }[];
  Contents: { Content: Journey }[];
  AApproveUser: ApprovalStep[];
  ApproveResults: { UserCode: string; IsPass: boolean; Remark: string; CreateDate: string }[];
}

export function setStatus(application: Application, status: ApplicationStatus) {
  application.StatusID = status;
  application.StatusCName = statusNames[status];
}

const isPending = ({ StatusID }: Application) => StatusID === 1 || StatusID === 2;

/** Whether the application waits for this approver now. */
export const isAsked = (application: Application, UserCode: string) =>
  isPending(application) &&
  application.AApproveUser.some((step) => step.UserCode === UserCode && step.StatusID === 2);

/** Asks the next role, or ends the way. */
function askNext(application: Application) {
  const next = application.AApproveUser.find(({ StatusID }) => StatusID === 1);
  if (!next) return setStatus(application, 4);
  for (const step of application.AApproveUser) {
    if (step.RoleID === next.RoleID) {
      Object.assign(step, { StatusID: 2, StatusCName: '待审批', CreateDate: isoTime() });
    }
  }
}

export interface Role {
  RoleID: number;
  UserCodes: string[];
}

interface Staff {
  people: Person[];
  employees: Employee[];
}

type Sent = Pick<
  Application,
  | 'ApplicantUserCode'
  | 'Reason'
  | 'CostCenterID'
  | 'CostCenterInfo'
  | 'TravelPolicyContent'
  | 'Persons'
>;

/**
 * Files an application and asks the first role; without any role it is approved at once. Nobody decides on
 * his own journey.
 */
export function fileApplication(sent: Sent, journeys: Journey[], roles: Role[]): Application {
  const ID = newId();
  const CreateDate = isoTime();
  const application: Application = {
    ...sent,
    ID,
    BTANr: `BTA${ID}`,
    StatusID: 1,
    StatusCName: statusNames[1],
    CreateDate,
    Contents: journeys.map((Content) => ({ Content })),
    AApproveUser: roles.flatMap(({ RoleID, UserCodes }) =>
      UserCodes.filter((one) => one !== sent.ApplicantUserCode).map((UserCode) => ({
        RoleID,
        UserCode,
        StatusID: 1 as const,
        StatusCName: '等待上一级审批',
        CreateDate,
        OperationDate: null,
      })),
    ),
    ApproveResults: [],
  };
  askNext(application);
  return application;
}

/** With the names and telephone numbers that people have now. */
export const toldApplication = (application: Application, { people, employees }: Staff) => ({
  ...application,
  ApplicantUserName: findPerson(people, application.ApplicantUserCode).PersonName,
  Persons: application.Persons.map(({ PersonCode }) => ({
    PersonCode,
    PersonName: findEmployee(employees, PersonCode).PersonName,
  })),
  AApproveUser: application.AApproveUser.map((step) => {
    const { PersonName, Phone } = findPerson(people, step.UserCode);
    return { ...step, UserName: PersonName, Phone };
  }),
});

/** One approver decides for his role. A refusal ends the way: nobody further is asked. */
export function decide(application: Application, UserCode: string, IsPass: boolean, Remark = '') {
  if (!isPending(application)) refuse(`该申请${application.StatusCName}，不能再审批`);
  const asked = application.AApproveUser.filter(({ StatusID }) => StatusID === 2);
  const own = asked.find((step) => step.UserCode === UserCode);
  if (!own) return refuse('该申请现在不由您审批');
  own.IsPass = IsPass;
  own.OperationDate = isoTime();
  for (const step of asked) Object.assign(step, { StatusID: 4, StatusCName: '已审批' });
  application.ApproveResults.push({ UserCode, IsPass, Remark, CreateDate: own.OperationDate });
  if (IsPass) {
    setStatus(application, 2);
    askNext(application);
  } else endWay(application, 3);
}

/** Refused or closed: nobody else is asked any more. */
export function endWay(application: Application, status: 3 | 6) {
  setStatus(application, status);
  application.AApproveUser = application.AApproveUser.filter(({ StatusID }) => StatusID === 4);
}
