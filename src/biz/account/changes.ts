import type { BizPerson } from '@/net/records';
import type { EmployeeContact, EmployeeMilescard } from '@/net/services/EmployeeInfo';
import { contactPosition, type ContactKind } from './record';

/** What becomes of a person's record. Made a second time, it leaves the record as it is. */
export type Change = (person: BizPerson) => BizPerson;

/** The entry takes the place of the one at that position, or joins the others where there is none. */
const placed = <Entry>(list: Entry[], position: number, entry: Entry) =>
  list[position] ? list.map((one, index) => (index === position ? entry : one)) : [...list, entry];

export const withInformation =
  (given: Partial<BizPerson['Information']>): Change =>
  (person) => ({ ...person, Information: { ...person.Information, ...given } });

/** The server alone knows the name with the departments above. */
export const withDepartment =
  (DepartmentCode: string, DepartmentName: string): Change =>
  (person) => ({
    ...person,
    Company: { ...person.Company, DepartmentCode, DepartmentName, DepartmentRootName: null },
  });

/** Changes the telephone number, or the mail address, that shows; others stay. */
export const withContact =
  (kind: ContactKind, Value: string): Change =>
  (person) => {
    const Annts = person.Annts ?? [];
    const position = contactPosition(Annts, kind);
    const entry: EmployeeContact = { ...(Annts[position] ?? { Name: kind }), Value };
    // The new number is one of the mainland.
    if (entry.CountryAreaCode && Number(entry.CountryAreaCode) !== 86) entry.CountryAreaCode = '86';
    return { ...person, Annts: placed(Annts, position, entry) };
  };

/** The certificates that have a row of their own; all others share the last one. */
export const proofRows = [
  { type: 'ID', label: 'ID' },
  { type: 'PP', label: 'passport' },
  { type: '12', label: 'mtp' },
  { type: '11', label: 'reentryPermit' },
  { type: '10', label: 'militaryCard' },
  { type: '13', label: 'EEP' },
  { type: 'NI', label: 'other' },
] as const;

const rowOf = (type: string) => (proofRows.some((row) => row.type === type) ? type : 'NI');

/** The position of the certificate that shows in a row; -1 for none. */
export const proofPosition = (proofs: BizPerson['Proofs'], type: string) =>
  (proofs ?? []).findLastIndex(({ Name }) => rowOf(Name) === type);

/** Changes the certificate that shows. With another number it is another one: its dates are gone. */
export const withProof =
  (type: string, Value: string): Change =>
  (person) => {
    const Proofs = person.Proofs ?? [];
    const position = proofPosition(Proofs, type);
    const { Name, Value: before } = Proofs[position] ?? { Name: type };
    if (Value === before) return person;
    return { ...person, Proofs: placed(Proofs, position, { Name, Value, Issuer: '' }) };
  };

/** Adds a frequent-flyer card, or changes the one at a position. */
export const withCard =
  (Issuer: string, Value: string, position = -1): Change =>
  (person) => {
    const cards = person.Milescards ?? [];
    const before = cards[position];
    const isSame = (card: EmployeeMilescard) => card.Issuer === Issuer && card.Value === Value;
    if (before ? isSame(before) : cards.some(isSame)) return person;
    return {
      ...person,
      Milescards: placed(cards, position, { Name: before?.Name, Value, Issuer }),
    };
  };
