/*
 * Builds the accounts of advisers and business travellers, and finds people among them. A record
 * is laid down in layers: shared defaults, then what the employer gives, then the person's own
 * details, so that later values win. Client users start as rows of text and pass through client to
 * clientAccount, which adds company and department. The lookups keep no state and search the list
 * that the caller hands them. At sign-in the result of findByLogin, found or not, is meant for
 * provePassword.
 */
import { day } from '../dates';
import { qrCodePath } from '../gateways/qrCode';
import { refuse } from '../refusal';
import { demoSettings } from '../settings';
import { departmentName, findCompany } from './companies';

/** A person with an account: adviser, business traveller or member. */
export interface Person {
  UserCode: string;
  /**
   * Numbered apart from UserCode: the first adviser is 200001 as a user and 300001 as a person.
   */
  PersonCode: string;
  PersonName: string;
  /** The account name; for staff their staff account. */
  UserName: string;
  password: string;
  Phone: string;
  Email: string;
  /** 1 male, 0 female. */
  Sex: number;
  Birthday: string;
  FirstNameCN: string;
  LastNameCN: string;
  FirstNameEN: string;
  LastNameEN: string;
  PetName: string;
  /** "INCU" marks the agency's own staff. */
  OUSubTypeCode: string;
  /**
   * The letter C and then CompanyNr, as in C5001 and 5001; both are empty for a private member.
   */
  CompanyCode: string;
  CompanyName: string;
  CompanyNr: string;
  DepartmentCode: string;
  DepartmentName: string;
  DepartmentNr: string;
  TeamCode: string;
  TeamName: string;
  CompanyAdminUserCode: string;
  StaffCode: string;
  StaffWorkPhone: string;
  Title: string;
  RoleNr: string;
  IMNr: string;
  ShareCode: string;
  /** Path of the face picture; it begins with a slash. */
  UserLogo: string;
  /** Paths on the poster host: the codes of Douyin and WeChat that an adviser has uploaded. */
  DYOriginalURL: string;
  WXOriginalUrl: string;
  Intro: string;
  Address: string;
  UserRegDate: string;
  UserCommentScore: { AVGScore: number };
  /** Nobody signs in with it any more. */
  isClosed?: boolean;
  UserServiceCount: { CustomerServiceCount: number; FormulaCount: number };
}

/**
 * Spread into both advisers after the defaults. The administrator named here is the first of these
 * advisers.
 */
export const agency = {
  OUSubTypeCode: 'INCU',
  CompanyCode: 'C1001',
  CompanyName: '示范旅行社有限公司',
  CompanyNr: '1001',
  CompanyAdminUserCode: '200001',
  RoleNr: '12',
  Address: '广州市越秀区环市东路 100 号 8 楼',
};

/**
 * Has to be spread first, or its empty values would wipe out real ones. The two nested objects are
 * shared by all accounts that bring none of their own, so give an account a new object instead of
 * changing its old one in place.
 */
export const nobody = {
  password: 'demo1234',
  TeamCode: '',
  TeamName: '',
  StaffCode: '',
  StaffWorkPhone: '',
  Title: '',
  DYOriginalURL: '',
  WXOriginalUrl: '',
  Intro: '',
  UserCommentScore: { AVGScore: 0 },
  UserServiceCount: { CustomerServiceCount: 0, FormulaCount: 0 },
};

/**
 * Users of client companies: in each one somebody who books, and two who approve. The account to sign in
 * with stands behind the name in Latin letters.
 */
const clients = `
500001 陈立群 CHEN LIQUN chenshanglv chen 1985-03-09 1 C5001 D5101 20
500002 林婉清 LIN WANQING linjingli lin.wanqing 1980-08-21 0 C5001 D5101 22
500003 郑伟民 ZHENG WEIMIN zhengzongjian zheng.weimin 1974-12-05 1 C5001 D5300 23
500004 周雨桐 ZHOU YUTONG zhoushanglv zhou.yutong 1992-06-30 0 C5002 D6101 30
500005 何佩珊 HE PEISHAN hejingli he.peishan 1983-01-17 0 C5002 D6101 32
500006 罗启明 LUO QIMING luozongjian luo.qiming 1971-10-11 1 C5002 D6300 33`
  .trim()
  .split('\n');

/**
 * Reads one row by position, so the order of the columns matters and no value may contain a space.
 * The last digit of the user code also makes the other numbers: 500001 gets person 600001,
 * telephone 13900000001 and IM number 10001. Two rows ending in the same digit would share all
 * three.
 */
function client(row: string) {
  const [UserCode = '', PersonName = '', LastNameEN = '', FirstNameEN = '', ...more] =
    row.split(' ');
  // Sex stays text here and becomes a number below; what follows it describes the job.
  const [UserName = '', mail = '', Birthday = '', Sex, ...work] = more;
  const [CompanyCode = '', DepartmentCode = '', RoleNr = ''] = work;
  const number = UserCode.slice(-1);
  return clientAccount({
    UserCode,
    PersonCode: `60000${number}`,
    PersonName,
    UserName,
    password: 'demo1234',
    Phone: `1390000000${number}`,
    Email: `${mail}@example.com`,
    Sex: Number(Sex),
    Birthday,
    FirstNameEN,
    LastNameEN,
    CompanyCode,
    DepartmentCode,
    RoleNr,
    IMNr: `1000${number}`,
    UserRegDate: day(-90),
  });
}

/**
 * What a caller has to bring. clientAccount works out the other fields or takes them from the
 * defaults.
 */
type Given =
  | ('UserCode' | 'PersonCode' | 'PersonName' | 'UserName' | 'password' | 'Phone' | 'Email')
  | ('Sex' | 'Birthday' | 'FirstNameEN' | 'LastNameEN' | 'CompanyCode' | 'DepartmentCode')
  | ('RoleNr' | 'IMNr' | 'UserRegDate');

/** The account of somebody who works for a client company. */
export function clientAccount(given: Pick<Person, Given>): Person {
  // The first character counts as the surname: 陈立群 becomes 陈 and 立群. Codes lose their letter to
  // give the numbers, D5101 becoming 5101, and user 500001 gets the share code CS0001.
  const { UserCode, PersonName, CompanyCode, DepartmentCode } = given;
  const { CompanyName, CompanyAdminUserCode, Address } = findCompany(CompanyCode);
  return {
    ...nobody,
    ...given,
    FirstNameCN: PersonName.slice(1),
    LastNameCN: PersonName.slice(0, 1),
    PetName: '',
    OUSubTypeCode: 'US4',
    CompanyName,
    CompanyNr: CompanyCode.slice(1),
    CompanyAdminUserCode,
    DepartmentName: departmentName(DepartmentCode),
    DepartmentNr: DepartmentCode.slice(1),
    ShareCode: `CS${UserCode.slice(-4)}`,
    UserLogo: `/member/${UserCode}.png`,
    Address,
  };
}

/**
 * The link leads to the home page of adviser 200001, whoever asks, so it suits that account alone;
 * only the channel varies.
 */
const uploadedCode = (from: string) =>
  qrCodePath(`${demoSettings().domain}homepage/adviserHome/200001?from=${from}`);

/**
 * A function, so that each call makes new records and counts the registration dates afresh. The
 * advisers name no password and so have the default one.
 */
export const people = (): Person[] => [
  {
    ...nobody,
    ...agency,
    UserCode: '200001',
    PersonCode: '300001',
    PersonName: '苏晓雯',
    UserName: 'guwen1',
    Phone: '13800000001',
    Email: 'guwen1@example.com',
    Sex: 0,
    Birthday: '1990-05-18',
    FirstNameCN: '晓雯',
    LastNameCN: '苏',
    FirstNameEN: 'XIAOWEN',
    LastNameEN: 'SU',
    PetName: '小雯',
    DepartmentCode: 'D2001',
    DepartmentName: '商旅服务部',
    DepartmentNr: '2001',
    TeamCode: 'T3001',
    TeamName: '商旅一组',
    StaffCode: 'S0001',
    StaffWorkPhone: '020-88880001',
    Title: '资深旅行顾问',
    IMNr: '1001',
    ShareCode: 'GW0001',
    UserLogo: '/staff/200001.png',
    DYOriginalURL: uploadedCode('douyin'),
    WXOriginalUrl: uploadedCode('wechat'),
    Intro: '从业十年，熟悉欧洲和日本线路。',
    UserRegDate: day(-1200),
    UserCommentScore: { AVGScore: 4.9 },
    UserServiceCount: { CustomerServiceCount: 768, FormulaCount: 36 },
  },
  {
    ...nobody,
    ...agency,
    UserCode: '200002',
    PersonCode: '300002',
    PersonName: '方志远',
    UserName: 'guwen2',
    Phone: '13800000002',
    Email: 'guwen2@example.com',
    Sex: 1,
    Birthday: '1994-11-02',
    FirstNameCN: '志远',
    LastNameCN: '方',
    FirstNameEN: 'ZHIYUAN',
    LastNameEN: 'FANG',
    PetName: '阿远',
    DepartmentCode: 'D2002',
    DepartmentName: '度假产品部',
    DepartmentNr: '2002',
    TeamCode: 'T3002',
    TeamName: '海岛组',
    StaffCode: 'S0002',
    StaffWorkPhone: '020-88880002',
    Title: '旅行顾问',
    IMNr: '1002',
    ShareCode: 'GW0002',
    UserLogo: '/staff/200002.png',
    Intro: '专注海岛度假和亲子行程。',
    UserRegDate: day(-400),
    UserCommentScore: { AVGScore: 4.6 },
    UserServiceCount: { CustomerServiceCount: 213, FormulaCount: 12 },
  },
  ...clients.map(client),
];

/** Account types at sign-in: 1 e-mail, 2 mobile number, 4 anything else. */
export function findByLogin(people: Person[], login: string, type: 1 | 2 | 4) {
  // Only the e-mail address and the staff code are put in lower case for the comparison; a user
  // name has to be stored that way to be found. With type 4, " S0001" becomes "s0001" and finds
  // the first adviser, while types 1 and 2 look at nothing but the address or the telephone
  // number.
  const name = login.trim().toLowerCase();
  // The app takes long mail endings and newer number ranges for "anything else".
  return people.find(
    (person) =>
      !person.isClosed &&
      ((type !== 2 && person.Email.toLowerCase() === name) ||
        (type !== 1 && person.Phone === name) ||
        (type === 4 && [person.UserName, person.StaffCode.toLowerCase()].includes(name))),
  );
}

/**
 * Takes a missing person too, so that callers can pass on a search result unchecked. The second
 * refusal stands without a return: the check relies on refuse not coming back.
 */
export function provePassword(person: Person | undefined, password: string) {
  if (!person) return refuse('账号不存在，请核对后重试');
  if (person.password !== password) refuse('密码不正确，请重新输入');
  return person;
}

/**
 * Finds closed accounts as well, unlike findByLogin, so old records can still name their people.
 */
export const findPerson = (people: Person[], UserCode: string) =>
  people.find((person) => person.UserCode === UserCode) ?? refuse(`账号 ${UserCode} 不存在`);

/** Where the pictures of these accounts stand on the face host. */
export const facesOf = (people: Person[], codes: string[]) =>
  people
    .filter(({ UserCode }) => codes.includes(UserCode))
    .map(({ UserCode, UserLogo }) => ({ Account: UserCode, Path: UserLogo }));
