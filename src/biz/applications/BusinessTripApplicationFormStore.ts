import { autorun, makeAutoObservable, runInAction } from 'mobx';
import { CUSTOM_REASON, reasonOptions } from '@/booking/common/order/BusinessTerms';
import { fetchPolicy, policyLines } from '@/booking/common/policy/travelPolicy';
import { cityListModalApi } from '@/components/city-list-modal';
import { Loading } from '@/components/load/Loading';
import { joined, sure } from '@/components/load/Change';
import type { PickerOption } from '@/components/picker/options';
import { daysBetween, dayText } from '@/i18n/times';
import { answerOf, refusalOf, Refused } from '@/net/answers';
import type { BizAccountRecord } from '@/net/records';
import { BusinessTrip } from '@/net/services/BusinessTrip';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { PolicyKind } from '@/net/services/PolicyInfo';
import { ReasonInfo } from '@/net/services/ReasonInfo';
import { fetchCostCenters } from '../options';
import {
  applicationRequest,
  isMadeBy,
  type BusinessTripApplicationRequest,
} from './applicationRequest';
import { ApplicationTrip } from './ApplicationTrip';
import { loadApproverLevels } from './approverLevels';

/** As travel policies name them. */
const TRAINS: PolicyKind = 3;

/** What the form for a travel application shows and sends. */
export class BusinessTripApplicationFormStore {
  trips: readonly ApplicationTrip[] = [new ApplicationTrip()];
  travelPurposeID: number | null = null;
  /** The words of a reason of one's own. */
  travelPurpose = '';
  costCenterID: number | null = null;
  /** Who comes along. */
  staffData: readonly EmployeeRecord[] = [];
  /** What the form said when it was opened, or filed. */
  private kept = '';
  /** A number of days that the user entered: it holds until the dates are others. */
  private typedDays = { days: '', dates: '' };

  readonly travelReasonList = new Loading((signal) => this.getTravelReasonList(signal));
  readonly costList = new Loading((signal) => fetchCostCenters(this.userInfo.CorpCode, signal));
  /** Empty for those who travel without one. */
  readonly policy = new Loading((signal) =>
    fetchPolicy(this.userInfo.PolicyDetail?.PolicyID, signal),
  );
  /** Who will decide. Nobody and not known yet are two things. */
  readonly userRoles = new Loading(() => loadApproverLevels(this.userInfo.Account));

  constructor(readonly userInfo: BizAccountRecord) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
    autorun(() => this.trips.forEach((trip) => trip.countTravellers(this.staffData.length + 1)));
    this.kept = this.written;
  }

  edit(
    values: Partial<Pick<this, 'travelPurposeID' | 'travelPurpose' | 'costCenterID' | 'staffData'>>,
  ) {
    Object.assign(this, values);
  }

  /**
   * All that the form asks servers for; what is there already stays until then. Whoever enters a new
   * colleague on the way may add an approver and a cost centre.
   */
  load() {
    const { travelReasonList, costList, policy, userRoles } = this;
    for (const list of [travelReasonList, costList, policy, userRoles]) void list.reload();
  }

  private async getTravelReasonList(signal: AbortSignal) {
    const company = { CompanyCode: this.userInfo.CorpCode };
    return reasonOptions(
      (await answerOf(() => ReasonInfo.getTravelReasonList(company, signal))).Result.Reasons,
    );
  }

  addTrip() {
    this.trips = [...this.trips, new ApplicationTrip(this.trips.at(-1))];
  }

  removeTrip(trip: ApplicationTrip) {
    this.trips = this.trips.filter((one) => one !== trip);
  }

  private get written() {
    const { trips, travelPurposeID, travelPurpose, costCenterID, staffData } = this;
    const people = staffData.map(({ PersonCode }) => PersonCode);
    return JSON.stringify([trips, travelPurposeID, travelPurpose, costCenterID, people]);
  }

  /** Something stands here that would be lost with the page. */
  get isUnsent() {
    return this.written !== this.kept;
  }

  /** The first day of the journey and its last one. */
  private get dates() {
    const [start, end] = [this.trips[0]!.departureDates[0], this.trips.at(-1)!.departureDates[1]];
    return [dayText(start), dayText(end)] as const;
  }

  get totalDays() {
    const { days, dates } = this.typedDays;
    return dates === this.dates.join() ? days : String(daysBetween(...this.dates));
  }

  typeDays(days: string) {
    this.typedDays = { days, dates: this.dates.join() };
  }

  /** Lets the user pick where a trip begins (0) or ends. */
  setDepartures(trip: ApplicationTrip, end: 0 | 1) {
    cityListModalApi.showCityList(trip.isByPlane ? 'flight' : 'train', (place) =>
      trip.setPlace(end ? 'arrivals' : 'departures', place),
    );
  }

  /** 1 as soon as flights are part of a journey that leads abroad. */
  get ticketType(): 0 | 1 {
    const isAbroad = this.trips.some((trip) => trip.isAbroad);
    return isAbroad && this.trips.some(({ isByPlane }) => isByPlane) ? 1 : 0;
  }

  /** What the travel policy says about this journey, line by line: trains first. */
  get getPolicies() {
    const { trips, ticketType, policy } = this;
    const kinds = [
      ...(trips.some(({ isByPlane }) => !isByPlane) ? [TRAINS] : []),
      ...(trips.some(({ isByPlane }) => isByPlane) ? [ticketType] : []),
    ];
    return kinds.flatMap((kind) => policyLines(policy.result ?? {}, kind));
  }

  get costCenterInfo() {
    return labelOf(this.costList, this.costCenterID);
  }

  get reason() {
    return this.travelPurposeID === CUSTOM_REASON
      ? this.travelPurpose
      : labelOf(this.travelReasonList, this.travelPurposeID);
  }

  /**
   * Files the application and answers its number, and whether it was there already. Nobody files the same
   * one twice, not even after an answer that got lost, and none goes out without its approvers and the
   * policy that holds.
   */
  async createBusinessTripApplication() {
    const approvers = await needed(this.userRoles);
    await needed(this.policy);
    const request = applicationRequest(this, approvers, this.getPolicies);
    const find = () => findApplication(request);
    const file = async () => {
      const earlier = await find();
      const ID = earlier ?? (await sure(() => send(request), find));
      return ID === null ? null : { ID, isRepeated: earlier !== undefined };
    };
    const { written } = this;
    const filed = await joined(`file ${JSON.stringify(request)}`, file);
    if (filed) runInAction(() => (this.kept = written));
    return filed;
  }
}

const labelOf = ({ result }: Loading<PickerOption[]>, chosen: number | null) =>
  result?.find(({ value }) => value === chosen)?.label ?? '';

/** What was loaded, or comes now. */
async function needed<Result>(loading: Loading<Result>) {
  if (loading.result === undefined) await loading.reload();
  if (loading.result === undefined) throw new Refused(loading.failure ?? '');
  return loading.result;
}

/** An answer that neither files nor refuses is as good as none. */
async function send(request: BusinessTripApplicationRequest) {
  const reply = await BusinessTrip.BusinessTripApplicationCU(request);
  const refusal = refusalOf(reply ?? {});
  if (refusal !== undefined) throw new Refused(refusal);
  return reply?.ID ?? null;
}

/** The latest ones will do: whoever presses twice does so at once. */
async function findApplication(request: BusinessTripApplicationRequest) {
  const query = { ApplicantUserCode: request.ApplicantUserCode, PageSize: 10, PageCount: 1 };
  const { ApplicantUsers } = await answerOf(() => BusinessTrip.BTAByApplicantByCondition(query));
  return ApplicantUsers.find(isMadeBy(request))?.ID;
}
