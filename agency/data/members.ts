import { day } from '../dates';
import { newId } from '../ids';
import { nobody, type Person } from './people';

const PRIVATE = { CompanyCode: '', CompanyName: '个人会员', CompanyNr: '' };

/** A traveller with an account of his own; what he has not told is empty. */
export function member(
  given: Pick<Person, 'UserCode' | 'PersonName' | 'Phone'> & Partial<Person>,
): Person {
  return {
    ...nobody,
    ...PRIVATE,
    PersonCode: `P${given.UserCode}`,
    UserName: `member${given.UserCode}`,
    Email: '',
    Sex: 1,
    Birthday: '',
    FirstNameCN: '',
    LastNameCN: '',
    FirstNameEN: '',
    LastNameEN: '',
    PetName: '',
    OUSubTypeCode: 'US1',
    CompanyAdminUserCode: '',
    DepartmentCode: '',
    DepartmentName: '',
    DepartmentNr: '',
    RoleNr: '',
    IMNr: `2${given.UserCode}`,
    ShareCode: `M${given.UserCode}`,
    UserLogo: '',
    Address: '',
    UserRegDate: day(0),
    ...given,
  };
}

const cai = { PersonName: '蔡会员', Phone: '13600000001', Email: 'cai@example.com', Sex: 0 };
const xie = { PersonName: '谢双全', Phone: '13600000002', Email: 'xie@example.com' };

/** The second has an account of his own and one with the company that he travels for. */
export const members = (): Person[] => [
  member({ ...cai, UserCode: '700001', UserName: 'cai', UserLogo: '/member/700001.png' }),
  member({ ...xie, UserCode: '700002', UserName: 'xie', UserLogo: '/member/700002.png' }),
  member({
    ...xie,
    UserCode: '700003',
    UserName: 'xie.company',
    UserLogo: '/member/700003.png',
    CompanyCode: 'C7001',
    CompanyName: '示范文化传播有限公司',
    CompanyNr: '7001',
  }),
];

/** Opens an account for a telephone number, or for a name on another platform. */
export function addMember(people: Person[], given: Partial<Person>) {
  const UserCode = String(newId());
  const PersonName = given.PersonName || `会员${given.Phone?.slice(-4) ?? UserCode}`;
  const person = member({ Phone: '', ...given, PersonName, UserCode });
  people.push(person);
  return person;
}
