import type { Data } from '../data';
import type { Person } from '../data/people';
import { refuse } from '../refusal';

/** Somebody as others see him in their chats and contacts. */
export const userOf = (person: Person) => ({
  IMNr: person.IMNr,
  Name: person.PersonName,
  Pinyin: [person.LastNameEN, person.FirstNameEN]
    .map((name) => name.charAt(0) + name.slice(1).toLowerCase())
    .join(''),
  FaceUrlPath: person.UserLogo,
  Phone: person.Phone,
  Email: person.Email,
  UserCode: person.UserCode,
  RoleType: person.OUSubTypeCode,
  CustomerService: { WorkPhone: person.StaffWorkPhone, WorkTel: person.StaffWorkPhone },
});
export type User = ReturnType<typeof userOf>;

const builtIn = (IMNr: string, Name: string, Pinyin: string): User => ({
  IMNr,
  Name,
  Pinyin,
  FaceUrlPath: `/im/${IMNr}.png`,
  Phone: '',
  Email: '',
  UserCode: '',
  RoleType: 'SYSTEM',
  CustomerService: { WorkPhone: '', WorkTel: '' },
});

/** They write by themselves, and nobody writes to them. */
export const builtIns = [
  builtIn('100', '订单助手', 'DingdanZhushou'),
  builtIn('101', '目的地快讯', 'MudidiKuaixun'),
];

/** The known ones of these numbers, in the order asked. */
export function usersOf({ people }: Data, numbers: string[]): User[] {
  const asked = new Set(numbers);
  const found = new Map(
    [...people.filter(({ IMNr }) => asked.has(IMNr)).map(userOf), ...builtIns].map((user) => [
      user.IMNr,
      user,
    ]),
  );
  return [...asked].flatMap((IMNr) => found.get(IMNr) ?? []);
}

export function findUser({ people }: Data, IMNr: string) {
  const person = people.find((one) => one.IMNr === IMNr);
  if (person) return userOf(person);
  return builtIns.find((one) => one.IMNr === IMNr) ?? refuse(`没有 ${IMNr} 这个即时通讯账号`);
}

/** Staff may look into the organisation and at customers. */
export const isStaff = ({ RoleType }: User) => RoleType === 'INCU';
