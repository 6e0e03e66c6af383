/*
 * Translates between an employee's record and the form that edits him, and builds the record that
 * is sent back. `read` and `write` go through `phoneOf` to the same entry of `Annts`, and what the
 * form doesn't show is carried over by spreading the old record. Frequent-flyer cards aren't in
 * that form: `withCards` merges them by their texts into a record that may be newer.
 */
import { isPhone, trimmed, type Employee } from '@/booking/common/travellers/travellers';
import type {
  ClientManRecord,
  EmployeeMilescard,
  EmployeeProof,
} from '@/net/services/EmployeeInfo';
import { CHINA_CODE, placed, type TravellerShape } from './TravellerForm';

const phoneOf = ({ Annts }: Employee) => Annts?.find(({ Name }) => isPhone(Name));

export const employeeShape: TravellerShape<Employee, EmployeeProof> = {
  read: (employee) => ({
    Name: employee.PersonName,
    FamilyName: employee.PersonLastNameEN,
    FirstName: employee.PersonFirstNameEN,
    Sex: employee.Sex,
    Birth: employee.Birthday,
    Nationality: employee.Nationality,
    Phone: phoneOf(employee)?.Value,
    CountryAreaCode: phoneOf(employee)?.CountryAreaCode || CHINA_CODE,
  }),
  // PersonName stays as the record has it: the form's Name isn't written.
  write: (employee, { Phone, CountryAreaCode, ...form }) => {
    // `placed` replaces by identity, so this has to be the very object in `Annts`. Without one, a
    // new PHONE entry goes behind the others.
    const phone = phoneOf(employee);
    return {
      ...employee,
      PersonLastNameEN: trimmed(form.FamilyName),
      PersonFirstNameEN: trimmed(form.FirstName),
      Sex: form.Sex ?? 0,
      Birthday: form.Birth ?? null,
      Nationality: form.Nationality ?? '',
      Annts: placed(employee.Annts, phone, {
        ...(phone ?? { Name: 'PHONE' }),
        Value: Phone ?? null,
        CountryAreaCode,
      }),
    };
  },
  certificatesOf: ({ Proofs }) => Proofs ?? [],
  withCertificates: (employee, Proofs) => ({ ...employee, Proofs }),
  // Companies know certificates of all countries.
  isNumber: (number) => !!number,
  blank: ({ TypeCode, Name }) => ({
    ProofID: null,
    Name: TypeCode,
    CertificateName: Name,
    Value: null,
    EndDate: null,
  }),
};

/** His record as the server takes it back: always as a whole. */
export const clientManOf = (employee: Employee, Account: string): ClientManRecord => ({
  RoleID: employee.RoleID,
  ApproveID: employee.ApproveID,
  Account,
  Person: employee.PersonCode,
  ClientMan: {
    ...employee,
    Name: employee.PersonName,
    LastNameEn: employee.PersonLastNameEN,
    FirstNameEn: employee.PersonFirstNameEN,
    Sex: employee.Sex === 0 ? 'Female' : 'Male',
    OperateID: Account,
  },
});

type Cards = readonly EmployeeMilescard[];

export const blankCard: EmployeeMilescard = { Name: null, Issuer: null, Value: null };

const cardText = ({ Name, Issuer, Value }: EmployeeMilescard = blankCard) =>
  [Name, Issuer, Value].map(trimmed).join('\n');
const isBlank = (card: EmployeeMilescard) => cardText(card) === cardText(blankCard);

/**
 * The frequent-flyer cards of a record with what the form has changed in them; the very same list when
 * that stands there already. A card of which nothing is left is gone.
 */
export const withCards = (held: Cards, before: Cards, now: Cards): Cards =>
  now.reduce((cards, card, place) => {
    // Without a card this looks for a blank one, so an added card takes the place of a blank one
    // that is stored.
    const has = (one?: EmployeeMilescard) =>
      cards.find((other) => cardText(other) === cardText(one));
    if (cardText(card) === cardText(before[place])) return cards;
    // Sought by its text, not its place, as the newer list may be ordered otherwise.
    const former = has(before[place]);
    if (isBlank(card)) return former ? cards.filter((one) => one !== former) : cards;
    // With A1 changed to A2, a held list of A1, B7 becomes A2, B7. Merged once more, A2 is found
    // and the list comes back untouched.
    return has(card) ? cards : placed(cards, former, card);
  }, held);
