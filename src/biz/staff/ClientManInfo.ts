/*
 * Holds what is typed about a new colleague and sends it in two stages: insertClientManInfo
 * creates the employee and answers his person code, which clientManNoInsert then needs to open his
 * account. Both go through a Creation, which pairs a way to create with a way to find what an
 * unanswered request may have made. The edit methods change just the form in memory. After a stage
 * has made or changed something, refresh tells the opener.
 */
import { makeAutoObservable } from 'mobx';
import { Creation } from '@/components/load/Creation';
import { locale } from '@/i18n/locale';
import { answerOf, changeOrFail, Refused } from '@/net/answers';
import { lookupPublicIp } from '@/net/publicIp';
import type { BizAccountRecord } from '@/net/records';
import {
  EmployeeInfo,
  type EmployeeMilescard,
  type EmployeeProof,
} from '@/net/services/EmployeeInfo';
import type { NationalityItem } from '@/net/services/NationalityInfo';
import { fetchPerson } from '../account/record';
import {
  CHINA,
  emptyCard,
  emptyProof,
  isSamePerson,
  newEmployee,
  trimmed,
  type NewClientMan,
  type NewEmployee,
} from './newEmployee';

/**
 * Starting values of the form. editAccount puts a new object in place instead of writing into this
 * one, so the constant stays as it is.
 */
const noAccount = { isByMail: false, Phone: '', Email: '', PassWord: '', RePassWord: '' };
type AccountForm = typeof noAccount;

interface AccountRequest extends AccountForm {
  PersonCode: string;
}

const loginOf = ({ isByMail, Email, Phone }: AccountForm) => (isByMail ? Email : Phone);

async function findAccount(PersonCode: string) {
  try {
    return (await fetchPerson(PersonCode)).Account.AccountNo;
  } catch (error) {
    // The employee has none.
    if (error instanceof Refused) return undefined;
    // Another failure leaves open whether there is an account. Taking it for "none" could lead to
    // a second one.
    throw error;
  }
}

/** The last one is emptied: there is always one to fill in. */
function remove<Row>(rows: Row[], place: number, empty: Row) {
  if (rows.length > 1) rows.splice(place, 1);
  else rows[0] = empty;
}

/** A new colleague, from the first row of the form to the account that he signs in with. */
export class ClientManInfo {
  info: NewEmployee;
  /** Has the name of what `info` holds the code of. */
  nationality = CHINA;
  /** The account to open for the employee. */
  clientMan = noAccount;

  /**
   * Creates with the first function; the second looks for an employee whose creation got no
   * answer.
   */
  private readonly employee = new Creation(
    async (record: NewEmployee) =>
      (await changeOrFail(() => EmployeeInfo.insertClientManInfo(record))).Result.PersonCode,
    (record) => this.findEmployee(record),
  );
  private readonly account = new Creation(
    async (request: AccountRequest) => {
      // Built at the time of sending, since it waits for the public address.
      const form = await this.accountForm(request);
      return (await changeOrFail(() => EmployeeInfo.establishAccount(form))).Result.Account;
    },
    ({ PersonCode }) => findAccount(PersonCode),
  );

  constructor(
    private readonly userInfo: Pick<BizAccountRecord, 'Account' | 'CorpCode'>,
    /** Told of whatever changed among the company's people. */
    private readonly refresh: () => void,
  ) {
    // Has to be set before makeAutoObservable, which deals with the properties that exist by then.
    this.info = newEmployee(userInfo);
    // The helpers and constructor arguments are no state to draw, so they are left out. autoBind
    // lets a page pass a method such as addProof as a bare handler without losing "this".
    makeAutoObservable<this, 'employee' | 'account' | 'userInfo' | 'refresh'>(
      this,
      { employee: false, account: false, userInfo: false, refresh: false },
      { autoBind: true },
    );
  }

  edit(change: Partial<NewClientMan>) {
    Object.assign(this.info.ClientMan, change);
  }

  /**
   * Keeps the name shown and the code sent in step. Changing Nationality through edit alone would
   * leave the old name on the page.
   */
  chooseNationality(nationality: NationalityItem) {
    this.nationality = nationality;
    this.edit({ Nationality: nationality.Code });
  }

  /**
   * These two lie beside ClientMan in the record, not inside it, so edit can't reach them.
   */
  editTerms(change: Partial<Pick<NewEmployee, 'RoleID' | 'ApproveID'>>) {
    Object.assign(this.info, change);
  }

  editContact(place: 0 | 1, change: Partial<NewClientMan['Annts'][0]>) {
    Object.assign(this.info.ClientMan.Annts[place], change);
  }

  editProof(place: number, change: Partial<EmployeeProof>) {
    Object.assign(this.info.ClientMan.Proofs[place]!, change);
  }

  addProof() {
    this.info.ClientMan.Proofs.push(emptyProof());
  }

  removeProof(place: number) {
    remove(this.info.ClientMan.Proofs, place, emptyProof());
  }

  editCard(place: number, change: Partial<EmployeeMilescard>) {
    Object.assign(this.info.ClientMan.Milescards[place]!, change);
  }

  addCard() {
    this.info.ClientMan.Milescards.push(emptyCard());
  }

  removeCard(place: number) {
    remove(this.info.ClientMan.Milescards, place, emptyCard());
  }

  editAccount(change: Partial<AccountForm>) {
    const next = { ...this.clientMan, ...change };
    // Without a password the repeated one is emptied too: after "secret12" is deleted, no old
    // repetition is left in a row that can't be edited.
    this.clientMan = next.PassWord ? next : { ...next, RePassWord: '' };
  }

  /** Creates the employee, or changes him if he is there already. Answers his person code. */
  async insertClientManInfo() {
    const record = trimmed(this.info);
    // "from" is the record that the employee was created with, which may be an earlier one than
    // this call's.
    const { made: Person, from } = await this.employee.run(record);
    try {
      const change = { ...record, Account: this.userInfo.Account, Person };
      // Compared by identity, so a later save sends an update even if nothing was changed. The
      // first save skips it when its own record was the one used.
      if (from !== record) await changeOrFail(() => EmployeeInfo.updateClientManInfo(change));
    } finally {
      // Runs even if the update fails, because the employee exists by now. A failed creation
      // doesn't get here.
      this.refresh();
    }
    return Person;
  }

  /**
   * Searches the company by the first contact's value and lets isSamePerson decide among the
   * matches, as a search may bring up others. Undefined means that he was not among the first 20.
   */
  private async findEmployee(record: NewEmployee) {
    const Condition = record.ClientMan.Annts[0].Value;
    const query = { CompanyCode: this.userInfo.CorpCode, Condition, PageSize: 20, PageCount: 1 };
    const { EmployeeInfos } = (await answerOf(() => EmployeeInfo.getList(query))).Result;
    return EmployeeInfos.find((known) => isSamePerson(record, known))?.PersonCode;
  }

  /** Lets the employee sign in. Answers his user code. */
  async clientManNoInsert(PersonCode: string) {
    // A copy, so typing while the request runs doesn't change what is compared below.
    const request = { ...this.clientMan, PersonCode };
    const { made, from } = await this.account.run(request);
    this.refresh();
    // An account is not changed afterwards, unlike an employee. If it was opened from other
    // entries, say with another phone, the user is told which login it has. The texts can be
    // compared because both objects are built with the same order of keys.
    if (JSON.stringify(from) !== JSON.stringify(request))
      throw new Refused(locale.passengers_accountExists + loginOf(from));
    return made;
  }

  /** Only what was chosen to sign in with: the other may hold something typed by mistake. */
  private async accountForm({ isByMail, Email, Phone, ...form }: AccountRequest) {
    // isByMail itself is not sent; it just decides whether Email or Phone goes along.
    return {
      ...form,
      ...(isByMail ? { Email } : { Phone }),
      IP: await lookupPublicIp(),
      OperateID: this.userInfo.Account,
      OperateId: '',
      LoginName: '',
      MemeberCardNo: '',
    } as const;
  }
}
