/*
 * Takes certificates of passengers and employees into a form and back, so that a field lost or
 * swapped on the way shows.
 */
import { credentialFrom, proofFrom, readCertificate } from './certificateForm';

const dates = { IssuerDate: '2021-08-15', EndDate: '2031-08-14' };
const passenger = {
  ProofType: 'PP',
  Number: 'E1',
  ...dates,
  IssuerplaceName: '公安部',
  IssuerplaceEName: 'MPS',
  BrithplaceName: '广东',
  BrithplaceEName: 'GUANGDONG',
};

test('a form gives back what it was given, to either kind of record', () => {
  const form = readCertificate(passenger);
  expect(credentialFrom(form)).toEqual(passenger);
  // Has no `IssuerDate`, since `proofFrom` passes on only type, number and end.
  const employee = { Name: 'PP', Value: 'E1', EndDate: '2031-08-14' };
  expect(proofFrom(form)).toEqual(employee);
  expect(proofFrom(readCertificate(employee))).toEqual(employee);
});
