/*
 * Checks how records of the server become the form's fields, and how these become a request to
 * change or to add a traveller. Since `toMatchObject` overlooks further fields, only the named
 * ones are tested, but arrays must agree in length and order.
 */
import dayjs from 'dayjs';
import type { PassengerCredential, PassengerRecord } from '@/net/services/PassengerInfo';
import { additionOf, changeOf, newPassport, passportInfoOf } from './records';

const card: PassengerCredential = { ProofID: 1, ProofType: 'ID', Number: '990000', EndDate: null };
const passport: PassengerCredential = {
  ProofID: 2,
  ProofType: 'PP',
  Number: 'E1',
  Issuer: 'MPS',
  StartDate: '2020-01-01',
  EndDate: '2030-01-01',
};
const traveller: PassengerRecord = {
  PersonCode: '700001',
  AccountCode: '200001',
  FullName: '王小明',
  LastNameEn: 'WANG',
  FirstNameEn: 'XIAOMING',
  Nationality: 'CN',
  Sex: 1,
  BirthDay: '1990-01-01',
  PassengerAgeSection: 'ADT',
  IsSelf: false,
  Contacts: [],
  Credentials: [card, passport],
  Milescards: [{ MilesCardID: 5, CardType: 'CA', MilesCardNo: '1', Issuer: null }],
};

test('a corrected certificate leaves the others of the traveller as they are', () => {
  // The form has names of its own: No goes back as Number and ExpiryDate as EndDate. The ID card
  // isn't in the form's visible fields, yet has to be sent along unchanged.
  const info = { ...passportInfoOf(traveller, passport), No: 'E2', ExpiryDate: '2031-01-01' };
  expect(changeOf(info)).toMatchObject({
    PassengerCode: '700001',
    Name: '王小明',
    Milescards: traveller.Milescards,
    Credentials: [card, { ...passport, Number: 'E2', EndDate: '2031-01-01' }],
  });
});

test.each([
  [8, 'CHD'],
  [1, 'INF'],
  [30, 'ADT'],
])('who is %i years old travels as %s, new or known', (age, PassengerAgeSection) => {
  // Counted back from today, so that the ages stay true whenever the test runs.
  const Birth = dayjs().subtract(age, 'year').format('YYYY-MM-DD');
  // The record says 'ADT', so 'CHD' and 'INF' can only come from the new Birth.
  const info = { ...passportInfoOf(traveller, passport), Birth };
  expect(changeOf(info)).toMatchObject({ Birthday: Birth, PassengerAgeSection });
  expect(additionOf(info, '200001')).toMatchObject({ Birthday: Birth, PassengerAgeSection });
});

test.each([
  { FamilyName: 'WANG', FirstName: 'XIAOMING' },
  { ELastname: 'WANG', EFirstnames: 'XIAOMING' },
])('Latin names are found under either pair of names', (names) => {
  // No type is given here; 'PP' has to be filled in on the way.
  const addition = additionOf(newPassport({ Name: '王小明', ...names }), '200001');
  expect(addition).toMatchObject({
    LastNameEn: 'WANG',
    FirstNameEn: 'XIAOMING',
    PassportName: '王小明',
    Credentials: [{ ProofType: 'PP' }],
  });
});
