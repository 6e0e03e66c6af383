import { hasLatinNames } from '@/booking/common/travellers/certificates';
import { isMobile, isPhone } from '@/components/form/rules';
import { diallingCode } from '@/components/input/phone';
import type { BizAccountRecord } from '@/net/records';
import type {
  ClientMan,
  ClientManRecord,
  EmployeeContact,
  EmployeeMilescard,
  EmployeeProof,
  EmployeeRecord,
} from '@/net/services/EmployeeInfo';
import type { NationalityItem } from '@/net/services/NationalityInfo';

export interface NewClientMan extends ClientMan {
  /** His telephone, then his mail. */
  Annts: [phone: EmployeeContact, mail: EmployeeContact];
  Proofs: EmployeeProof[];
  Milescards: EmployeeMilescard[];
}

export interface NewEmployee extends ClientManRecord {
  ClientMan: NewClientMan;
}

/** Of most employees. */
export const CHINA: NationalityItem = { Code: 'CN', CName: '中国', EName: 'China' };

/** What the form sends of a new employee before anything is filled in. */
export const newEmployee = ({
  Account,
  CorpCode,
}: Pick<BizAccountRecord, 'Account' | 'CorpCode'>): NewEmployee => ({
  RoleID: null,
  ApproveID: null,
  ClientMan: {
    LoginName: null,
    PassWord: null,
    OperateID: Account,
    CompanyCode: CorpCode,
    DepartmentCode: null,
    DepartmentInfo: null,
    WorkGroup: null,
    Name: null,
    Position: null,
    CostCenterID: null,
    CostCenterInfo: null,
    PolicyID: null,
    ThirdPartyID: null,
    LastNameEn: null,
    FirstNameEn: null,
    Nationality: CHINA.Code,
    Sex: null,
    Birthday: null,
    Annts: [
      { Name: 'PHONE', Value: null, CountryAreaCode: '86' },
      { Name: 'Email', Value: null },
    ],
    Addrs: null,
    Proofs: [emptyProof()],
    Milescards: [emptyCard()],
  },
});

export const emptyProof = (): EmployeeProof => ({ Name: '', Value: null, EndDate: null });
export const emptyCard = (): EmployeeMilescard => ({ Name: null, Value: null, EndDate: null });

/** What keyboards and copied texts put around a word is no part of it: tickets go by these names. */
export const trimmed = (record: NewEmployee) =>
  JSON.parse(JSON.stringify(record), (_name, value: unknown) =>
    typeof value === 'string' ? value.trim() : value,
  ) as NewEmployee;

export const needsLatinName = (proofs: readonly EmployeeProof[]) =>
  proofs.some(({ Name }) => hasLatinNames(Name));

/** Of China's numbers any with eleven digits is taken. */
export function isMobileOf(areaCode: EmployeeContact['CountryAreaCode'], phone: string) {
  const code = diallingCode(areaCode);
  return code === '86' ? isPhone(phone) : isMobile(phone, code);
}

/** Whether a colleague on record is the one who was to be created. */
export function isSamePerson({ ClientMan }: NewEmployee, known: EmployeeRecord) {
  const has = <Row extends { Value: string | null }>(rows: readonly Row[], value: string | null) =>
    !!value && rows.some((row) => row.Value === value);
  return (
    known.PersonName === ClientMan.Name &&
    has(known.Annts, ClientMan.Annts[0].Value) &&
    ClientMan.Proofs.every(({ Value }) => has(known.Proofs, Value))
  );
}
