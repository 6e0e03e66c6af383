import { ApplicationState, changeState } from '@/booking/common/order/applicationState';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Loading } from '@/components/load/Loading';
import { Toast } from '@/components/Toast';
import { componentTexts } from '@/i18n/componentTexts';
import { locale } from '@/i18n/locale';
import type { Page } from '@/navigation';
import { answerOf, changeOrFail, Refused } from '@/net/answers';
import type { BizAccountRecord } from '@/net/records';
import { EmployeeInfo, type EmployeeRecord } from '@/net/services/EmployeeInfo';
import { Alert } from '@/platform/Alert';
import { decide, fetchApplication } from './application';
import { inOrder, travellersOf } from './bookings';

/** One travel application, and what can be changed about it. Failures are told by the store itself. */
export class BusinessTripApplicationStore {
  /** Who decides. */
  userInfo?: Pick<BizAccountRecord, 'Account'>;
  /** Hears the state of the application after each load. */
  RefreshEvent?: (ID: number, StatusID: number) => void;
  private ID = 0;
  private readonly loading = new Loading((signal) => fetchApplication(this.ID, signal));
  private readonly call: GuardedCall;

  constructor(private readonly page?: Page | null) {
    this.call = new GuardedCall(page);
    page?.onClose(this.loading.clear);
  }

  get detail() {
    return this.loading.result;
  }

  /** Why there is no `detail`. */
  get failure() {
    return this.loading.failure;
  }

  businessTripApplicationByID = async (ID: number) => {
    this.ID = ID;
    await this.loading.reload();
    if (this.detail) this.RefreshEvent?.(ID, this.detail.StatusID);
  };

  /** Answers whether the approver's decision was taken over. */
  async addActuallyApproval(ID: number, IsPass: boolean, Remark: string) {
    const { detail, userInfo } = this;
    if (!detail || !userInfo) return false;
    const isDone = await this.change(
      locale.myApproval,
      () => decide(detail, userInfo.Account, { IsPass, Remark }),
      locale.orderDatail_later,
    );
    if (isDone && this.isRead) Toast.info(IsPass ? locale.approvalPassed : locale.approvalRefused);
    return isDone;
  }

  /** Whether the application is in this state now. Bookings have one of their own marked as used. */
  async BTAUpdateStatus(ID: number, StatusID: number) {
    const isClosing = StatusID === ApplicationState.closed;
    const isDone = await this.change(
      isClosing ? locale.traApplicate_cancel : locale.businessApplication_tripApplicate,
      async () => {
        const reply = await changeOrFail(() => changeState(ID, StatusID));
        const names = isClosing ? { StatusCName: locale.shutDown } : {};
        this.loading.edit((detail) => ({ ...detail, StatusID, ...names }));
        return reply;
      },
      isClosing ? locale.orderDatail_later : undefined,
    );
    if (isDone && isClosing && this.isRead) Alert.alert(locale.approvalClosed);
    return isDone;
  }

  /** The employees with these codes, which are joined by commas. */
  async getEmployeeByMyself(PersonCode: string) {
    const employees: EmployeeRecord[] = [];
    for (let PageCount = 1; ; PageCount++) {
      const request = { PersonCode, CostCenterID: null, PageSize: 20, PageCount };
      const { EmployeeInfos, RowCount } = (await answerOf(() => EmployeeInfo.getList(request)))
        .Result;
      employees.push(...EmployeeInfos);
      if (!EmployeeInfos.length || employees.length >= RowCount) return employees;
    }
  }

  /** The application as it is now, and all who travel, the applicant first; fails when it is used up. */
  async prepareBooking(applicant: string) {
    const detail = await fetchApplication(this.ID);
    if (detail?.StatusID !== ApplicationState.approved) {
      void this.businessTripApplicationByID(this.ID);
      const title = locale.businessApplication_tripApplicate;
      throw new Refused(detail ? `${title}：${detail.StatusCName}` : '');
    }
    const codes = travellersOf(detail, applicant);
    const employees = inOrder(await this.getEmployeeByMyself(codes.join(',')), codes);
    return { detail, employees };
  }

  /** A user who has left the page hears of failures alone. */
  private get isRead() {
    return !this.page || this.page.onTop;
  }

  /** One change at a time. However it ends, what is shown is fresh: somebody may have been faster. */
  private async change(change: string, work: () => Promise<object | null>, loading?: string) {
    if (this.call.isRunning) return false;
    const workAndLook = async () => {
      try {
        return await changeOrFail(work);
      } finally {
        if (this.ID) await this.businessTripApplicationByID(this.ID);
      }
    };
    const options = { change, loading, failure: componentTexts.state_offline };
    return !!(await this.call.run(workAndLook, options));
  }
}
