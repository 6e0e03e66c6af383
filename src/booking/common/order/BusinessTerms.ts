import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { Loading } from '@/components/load/Loading';
import type { PickerOption } from '@/components/picker/options';
import { locale } from '@/i18n/locale';
import { answerOf } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import type { RestReply } from '@/net/facade';
import { CostInfo } from '@/net/services/CostInfo';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { PaymentInfo } from '@/net/services/PaymentInfo';
import { PermissionInfo } from '@/net/services/PermissionInfo';
import { ReasonInfo, type Reason } from '@/net/services/ReasonInfo';
import { PaymentMethod } from '../codes';
import type { BusinessPreset } from '../search/request';

/** The choice that stands for a reason of one's own. */
export const CUSTOM_REASON = -2;

/** What a form asks about a trip on business, and who pays. */
export interface BusinessInfo {
  TravelPurposeID: number | null;
  TravelPurpose: string | null;
  /** What goes against the travel policy, and why it is booked all the same. */
  IsContrPolicy: boolean | null;
  ContrContent: string | null;
  ContrReasonID: number | null;
  ContrReason: string | null;
  CostCenterID: number | null;
  CostCenterInfo: string | null;
  PaymentMethodID: PaymentMethod;
}

/** The ways to pay that a user may choose from; companies pay for nobody's private trips. */
function paymentMethodsOf({ Permission }: BookingUser, isPrivate: boolean): PaymentMethod[] {
  const mayUse = (right: string) =>
    !isPrivate && !!PermissionInfo.hasPermission(Permission?.DataAccessPermissions, right);
  return [
    PaymentMethod.personal,
    ...(mayUse('Payment_Month') ? [PaymentMethod.monthly] : []),
    ...(mayUse('Payment_Balance') ? [PaymentMethod.cashAccount] : []),
  ];
}

export const reasonOptions = (reasons: readonly Reason[]): PickerOption[] => [
  ...reasons.map(({ ID, ReasonContent }) => ({ value: ID, label: ReasonContent })),
  { value: CUSTOM_REASON, label: locale.booking_custom },
];

/** The business side of a booking: why people travel, and at whose expense. */
export class BusinessTerms {
  info: BusinessInfo;
  readonly paymentMethods: readonly PaymentMethod[];
  travelReasonList = reasonOptions([]);
  policyReasonList = reasonOptions([]);
  /** What the company has on account, and may still spend this month. */
  depositAmount?: number = undefined;
  availableBalance?: number = undefined;
  /** What a company has to offer. Nobody needs to wait for it: a reason of one's own is always there. */
  readonly travelReasons = new Loading((signal) => this.getTravelReasonList(signal));
  readonly policyReasons = new Loading((signal) => this.getPolicyReasonList(signal));
  private readonly lists = [
    this.travelReasons,
    this.policyReasons,
    new Loading((signal) => this.costGetList(signal)),
    new Loading((signal) => this.getLedgerAccountCash(signal)),
  ];

  constructor(
    private readonly user: BookingUser,
    private readonly isPrivate: boolean,
    /** What goes against the travel policy, if anything does. */
    breach?: string,
    private readonly preset: BusinessPreset = {},
  ) {
    this.paymentMethods = paymentMethodsOf(user, isPrivate);
    this.info = {
      TravelPurposeID: null,
      TravelPurpose: null,
      IsContrPolicy: !!breach,
      ContrContent: breach ?? null,
      ContrReasonID: null,
      ContrReason: null,
      CostCenterID: preset.costCenterID ?? null,
      CostCenterInfo: null,
      // Where the company pays, it does so unless somebody chooses otherwise.
      PaymentMethodID: this.paymentMethods[1] ?? PaymentMethod.personal,
    };
    makeAutoObservable<this, 'user' | 'isPrivate' | 'preset' | 'lists'>(
      this,
      {
        info: observableRef,
        paymentMethods: false,
        travelReasonList: observableRef,
        policyReasonList: observableRef,
        travelReasons: false,
        policyReasons: false,
        lists: false,
        user: false,
        isPrivate: false,
        preset: false,
      },
      { autoBind: true },
    );
  }

  edit(values: Partial<BusinessInfo>) {
    this.info = { ...this.info, ...values };
  }

  /** Of a reason of one's own the text is still to be written. */
  chooseTravelPurpose(reason: PickerOption) {
    this.edit({ TravelPurposeID: Number(reason.value), TravelPurpose: textOf(reason) });
  }

  chooseContrReason(reason: PickerOption) {
    this.edit({ ContrReasonID: Number(reason.value), ContrReason: textOf(reason) });
  }

  /** The first employee's cost centre pays, unless another one was chosen. */
  proposeCostCenter({ CostCenterID, CostCenterName }: EmployeeRecord) {
    if (this.isPrivate || this.info.CostCenterID) return;
    this.edit({ CostCenterID, CostCenterInfo: CostCenterName });
  }

  /** Asks for all that the form offers to choose from. What fails stops nobody. */
  async load() {
    if (!this.isPrivate) await Promise.all(this.lists.map((list) => list.reload()));
  }

  /** Asks once more for what has failed. */
  retry() {
    for (const list of this.lists) if (list.failure) void list.reload();
  }

  clear() {
    for (const list of this.lists) list.clear();
  }

  /** Whether a reason is missing only because those of the company are still on their way. */
  get isFillingIn() {
    const { info, isPrivate, travelReasons, policyReasons } = this;
    const lacksPurpose = info.TravelPurposeID === null && travelReasons.status === 'loading';
    const lacksReason =
      !!info.IsContrPolicy && info.ContrReasonID === null && policyReasons.status === 'loading';
    return !isPrivate && (lacksPurpose || lacksReason);
  }

  private async getTravelReasonList(signal?: AbortSignal) {
    const reasons = await this.ask(ReasonInfo.getTravelReasonList, signal).catch((error) => {
      // A reason that is known already needs no list.
      if (this.preset.reason) this.proposePurpose();
      throw error;
    });
    runInAction(() => {
      this.travelReasonList = reasonOptions(reasons.Reasons);
      this.proposePurpose();
    });
    return reasons;
  }

  /** The reason that was given before, or else the company's first one, unless somebody was faster. */
  private proposePurpose() {
    if (this.info.TravelPurposeID !== null) return;
    const { reason } = this.preset;
    const known = this.travelReasonList.find(({ label }) => label === reason);
    if (reason && !known) this.edit({ TravelPurposeID: CUSTOM_REASON, TravelPurpose: reason });
    else this.chooseTravelPurpose(known ?? this.travelReasonList[0]!);
  }

  private async getPolicyReasonList(signal?: AbortSignal) {
    const reasons = await this.ask(ReasonInfo.getPolicyReasonList, signal);
    runInAction(() => {
      this.policyReasonList = reasonOptions(reasons.Reasons);
      if (this.info.IsContrPolicy && this.info.ContrReasonID === null)
        this.chooseContrReason(this.policyReasonList[0]!);
    });
    return reasons;
  }

  /** A travel application names the cost centre by its number only. */
  private async costGetList(signal?: AbortSignal) {
    const { CostCenterID, CostCenterInfo } = this.info;
    if (!CostCenterID || CostCenterInfo) return {};
    const { CostDetails } = await this.ask(CostInfo.getList, signal);
    const chosen = CostDetails.find(({ CostID }) => CostID === CostCenterID);
    if (chosen && this.info.CostCenterID === chosen.CostID)
      this.edit({ CostCenterInfo: chosen.CostName });
    return {};
  }

  private async getLedgerAccountCash(signal?: AbortSignal) {
    if (this.paymentMethods.length === 1) return {};
    const request = { OwnerTypeID: 1, OwnerCode: this.user.CorpCode } as const;
    const { Result } = await answerOf(() => PaymentInfo.getLedgerAccountCash(request, signal));
    const account = (type: number) =>
      Result.LedgerAccountCashs.find(({ AccountTypeID }) => AccountTypeID === type);
    runInAction(() => {
      this.depositAmount = account(1)?.DepositAmount ?? this.depositAmount;
      this.availableBalance = account(2)?.AvailableBalance ?? this.availableBalance;
    });
    return Result;
  }

  /** Whether the company's deposit pays for this, where it is to. */
  async coversDeposit(total: number) {
    if (this.info.PaymentMethodID !== PaymentMethod.cashAccount) return true;
    await this.getLedgerAccountCash();
    return total < (this.depositAmount ?? 0);
  }

  private async ask<Result>(
    list: (
      request: { CompanyCode: string },
      signal?: AbortSignal,
    ) => Promise<RestReply<Result> | null>,
    signal?: AbortSignal,
  ) {
    const { Result } = await answerOf(() => list({ CompanyCode: this.user.CorpCode }, signal));
    return Result;
  }
}

const textOf = ({ value, label }: PickerOption) => (value === CUSTOM_REASON ? null : label);
