/*
 * Pins what the traveller and certificate helpers promise to screens: which document is picked,
 * which single line stands below a name, and which age group somebody flies in. The builders at
 * the top make the smallest records the helpers read, so each table varies one fact at a time.
 * Expected texts are written out in Chinese, so a changed translation fails here too. The last
 * test goes through the services with only the transport replaced, and so also covers how raw
 * answers are tidied.
 */
import { RestAPI } from '@/net/RestAPI';
import type { ProofType } from '@/net/services/CertificateInfo';
import { EmployeeInfo, type EmployeeProof } from '@/net/services/EmployeeInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { flightAges } from './ages';
import {
  getDefaultCertificate,
  isCertificateNumber,
  needSupplementCHNName,
  withCertificate,
} from './certificates';
import { shownTraveller, travellerOf, type Employee, type Passenger } from './travellers';

/**
 * The name is the type code and the value the number: proof('PP') is a passport numbered PP1.
 */
const proof = (Name: string, Value = `${Name}1`): EmployeeProof => ({ Name, Value, EndDate: null });
const types = (...codes: string[]): ProofType[] =>
  codes.map((TypeCode) => ({ TypeCode, Name: `type ${TypeCode}`, Invalid: 0 }));

// Columns are title, types held, ticketType, types allowed and the type expected. In the fourth
// row ID drops out as not allowed, and of the rest 11 wins because he holds it before PP; the
// order of the allowed list doesn't count.
test.each([
  ['at home his identity card', ['PP', 'ID'], 0, ['ID', 'PP'], 'ID'],
  ['abroad his passport', ['ID', 'PP'], 1, ['ID', 'PP'], 'PP'],
  ['in a hotel his passport', ['ID', 'PP'], undefined, ['ID', 'PP'], 'PP'],
  ['what the product allows', ['ID', '11', 'PP'], 0, ['PP', '11'], '11'],
  ['his first one, if none is allowed', ['ID', '13'], 1, ['PP'], 'ID'],
  ['his first one, while nothing is known', ['13', 'ID'], 0, undefined, '13'],
  ['nothing without any', [], 0, ['ID'], undefined],
])('somebody travels on %s', (_, held, ticketType, allowed, chosen) => {
  const certificates = held.map((type) => proof(type));
  // An unknown list has to stay undefined: an empty one would mean that nothing is allowed.
  const found = getDefaultCertificate(certificates, ticketType, allowed && types(...allowed));
  expect(found?.Name).toBe(chosen);
});

/**
 * The empty given name makes a passport fail below, and the e-mail stands before the phone so that
 * the search has to pass over it.
 */
const someone = {
  PersonCode: '1',
  FullName: '李雷',
  LastNameEn: 'LI',
  FirstNameEn: '',
  BirthDay: null,
  Contacts: [
    { AnntType: 'EMAIL', Annt: 'a@b.cn' },
    { AnntType: 'Phone', Annt: '138' },
  ],
  Credentials: [],
} as unknown as Passenger;
const on = (ProofType: string) => ({
  ProofType,
  CertificateName: '证件',
  Number: 'N1',
  EndDate: null,
});

// The rows follow the order of the checks in certificateLine: no certificate, then Latin names,
// then the allowed types. Type 10 gets past the names and fails because only ID and PP are
// allowed.
test.each([
  [undefined, '证件不能为空，请补充'],
  [on('PP'), '英文姓或名不能为空，请补充'],
  [on('10'), '没有符合行程的证件信息，请添加'],
  [on('ID'), '证件：N1'],
])('the line below a name says what is missing, else the certificate', (held, text) => {
  const record = { ...someone, defaultCertificate: held };
  // With no given name the Latin name is LI, without a slash.
  expect(shownTraveller(record, types('ID', 'PP'))).toEqual({
    code: '1',
    name: '李雷',
    latinName: 'LI',
    certificate: text,
    isWrong: held?.ProofType !== 'ID',
  });
});

// The last day itself still counts: good until 8 May passes for a trip ending on 8 May, 7 May
// fails even with a time attached, and no end date never runs out.
test.each([
  ['2027-05-08', false],
  ['2027-05-07T00:00:00', true],
  [null, false],
])('a passport good until %s has run out on 8 May: %s', (EndDate, isWrong) => {
  const named = { ...someone, FirstNameEn: 'LEI', defaultCertificate: { ...on('PP'), EndDate } };
  expect(shownTraveller(named, types('PP'), '2027-05-08')).toMatchObject({
    isWrong,
    certificate: isWrong ? '证件在行程结束前到期，请更换' : '证件：N1',
  });
  // Without a last day nothing is compared, so even the passport of 7 May passes.
  expect(shownTraveller(named, types('PP')).isWrong).toBe(false);
});

test('travellers look alike, whatever record they come from', () => {
  // The space after the name has to be trimmed away, and a birthday far in the future keeps INF
  // true on whatever day the test runs.
  const employee = {
    PersonCode: '2',
    PersonName: '韩梅梅 ',
    PersonLastNameEN: 'HAN',
    PersonFirstNameEN: 'MEIMEI',
    Birthday: '2999-01-01',
    Annts: [{ Name: 'PHONE', Value: '139' }],
    defaultCertificate: proof('PP'),
  } as unknown as Employee;
  // The proof carries no CertificateName, so 护照 has to come from the type code.
  const passport = { type: 'PP', name: '护照', number: 'PP1', endDate: null };
  expect(travellerOf(employee)).toMatchObject({
    code: '2',
    name: '韩梅梅',
    ageGroup: 'INF',
    phone: '139',
    certificate: passport,
  });
  expect(travellerOf(someone)).toMatchObject({
    code: '1',
    name: '李雷',
    ageGroup: 'ADT',
    phone: '138',
    certificate: undefined,
  });
});

// Age counts on the day of departure, 10 March 2027. Born on 10 March 2015 he turns twelve that
// day and is an adult, one day later he is still a child; the same edge lies at two years between
// CHD and INF. An unknown birthday counts as adult.
test.each([
  ['2015-03-10', 'ADT'],
  ['2015-03-11', 'CHD'],
  ['2025-03-10', 'CHD'],
  ['2025-03-11', 'INF'],
  [null, 'ADT'],
])('whoever was born on %s flies as %s', (Birthday, ageGroup) => {
  // PersonName has to be there, since travellerOf knows an employee by that key.
  const child = { PersonName: '韩小梅', Birthday } as Employee;
  expect(travellerOf(child, flightAges('2027-03-10T08:30:00')).ageGroup).toBe(ageGroup);
});

// The replaced one keeps its position in the list; a type not held before goes to the end.
test('an edited certificate takes the place of its own type only', () => {
  const held = [proof('ID'), proof('PP')];
  expect(withCertificate(held, proof('PP', 'new'))).toEqual([held[0], proof('PP', 'new')]);
  expect(withCertificate(held, proof('11'))).toEqual([...held, proof('11')]);
});

test('names and numbers have to be those of the certificate', () => {
  const points = ['·', '•', '・', '‧', '．'].map((point) => `艾力${point}买买提`);
  // The filter keeps the names that are refused. A rare character, a trailing space and five kinds
  // of middle dot have to pass; Latin letters, a space inside and an empty name don't.
  const wrong = ['李雷', '王䶮', '陈立群 ', ...points, 'John', '李 雷', ''].filter((name) =>
    needSupplementCHNName(name, 'ID'),
  );
  expect(wrong).toEqual(['John', '李 雷', '']);
  expect(needSupplementCHNName('John', 'PP')).toBe(false);
  // An identity card takes 15 digits or 17 and an X, but not 16; a passport takes those three and
  // refuses the hyphen.
  const cards = ['1'.repeat(15), '1'.repeat(16), `${'1'.repeat(17)}X`, 'E-1'];
  expect(cards.filter((card) => isCertificateNumber(card, 'ID'))).toEqual([cards[0], cards[2]]);
  expect(cards.filter((card) => isCertificateNumber(card, 'PP'))).toEqual(cards.slice(0, 3));
});

test('somebody of whom the server says hardly anything shows all the same', async () => {
  const lists = { Annts: [null, {}], Proofs: [null, {}], Contacts: [null, {}], Credentials: [{}] };
  // The first two rows have no code and must vanish; the number 7 has to come out as text.
  const rows = [null, {}, { PersonCode: 7, ...lists }, { PersonCode: '8' }];
  const Result = { Passengers: rows, EmployeeInfos: rows };
  // Both services read the same answer, each under its own key.
  jest.spyOn(RestAPI, 'execute').mockResolvedValue({ Code: 0, Result });
  const passengers = await PassengerInfo.getList({ AccountCode: '1' });
  const employees = await EmployeeInfo.getList({ PageSize: 1, PageCount: 1 });
  const shown = [
    ...passengers!.Result.Passengers.map((one) => ({
      ...one,
      defaultCertificate: one.Credentials[0],
    })),
    ...employees!.Result.EmployeeInfos.map((one) => ({
      ...one,
      defaultCertificate: one.Proofs[0],
    })),
  ].map((one) => shownTraveller(one, types()));
  // Row 7 holds a certificate without a type, which fits nothing; row 8 has no lists at all, so
  // its certificate is missing.
  expect(shown.map(({ code, certificate }) => [code, certificate])).toEqual([
    ['7', '没有符合行程的证件信息，请添加'],
    ['8', '证件不能为空，请补充'],
    ['7', '没有符合行程的证件信息，请添加'],
    ['8', '证件不能为空，请补充'],
  ]);
});
