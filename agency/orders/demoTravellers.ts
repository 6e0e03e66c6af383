import { citizen, idNumber } from '../data/citizens';
import { employees, type Employee } from '../data/employees';
import { passengers } from '../data/passengers';
import type { Person } from '../data/people';
import { day } from '../dates';

/** Something that is booked; what else it has depends on the product. */
export interface DemoProduct {
  ProductCategoryID: number;
}

export interface DemoTravel {
  products: DemoProduct[];
  /** How many travel: the booker, and then those who are with him. */
  travellers?: number;
  /** The booker stays at home: his colleagues travel, from this one on. */
  others?: number;
  /** Family and friends whom he books for, by their places in his list; they come after the others. */
  friends?: number[];
}

const staff = employees();

/** An identity card is enough at home; abroad everybody shows his passport, and foreigners have no other. */
type Paper = 'ID' | 'PP';

const paperOf = ({ Proofs }: Employee, wanted: Paper) =>
  Proofs.find(({ Name, EndDate }) => Name === wanted && (!EndDate || EndDate > day(0)));

const employee = (one: Employee, CertTypeCode: Paper) => ({
  PassengerCode: one.PersonCode,
  PassengerName: one.PersonName,
  CertTypeCode,
  CertNr: paperOf(one, CertTypeCode)?.Value,
  Birthday: one.Birthday,
  Sex: one.Sex,
  ContactMobile: one.Annts[0]?.Value,
  PassengerTypeCode: 'ADT',
});

function customer({ PersonName, Phone, Sex, UserCode }: Person, wanted: Paper) {
  const CertTypeCode = /^[A-Z]/.test(PersonName) ? 'PP' : wanted;
  const card = idNumber('1988-04-16', Sex, Number(UserCode.slice(-2)));
  return {
    PassengerName: PersonName,
    CertTypeCode,
    CertNr: CertTypeCode === 'ID' ? card : `E30${UserCode}`,
    Sex,
    ContactMobile: Phone,
    PassengerTypeCode: 'ADT',
  };
}

function companion(index: number, CertTypeCode: Paper) {
  const { name, idNumber: card, passport, sex, phone } = citizen(index);
  return {
    PassengerName: name,
    CertTypeCode,
    CertNr: CertTypeCode === 'ID' ? card : passport,
    Sex: sex,
    ContactMobile: phone,
    PassengerTypeCode: 'ADT',
  };
}

function employeesOf(
  company: string,
  booker: Person,
  { travellers = 1, others }: DemoTravel,
  paper: Paper,
) {
  const able = staff.filter((one) => one.CompanyCode === company && paperOf(one, paper));
  const isBooker = ({ PersonCode }: Employee) => PersonCode === booker.PersonCode;
  const colleagues = able.filter((one) => !isBooker(one));
  if (others === undefined) return [...able.filter(isBooker), ...colleagues].slice(0, travellers);
  const start = others % colleagues.length;
  return [...colleagues.slice(start), ...colleagues].slice(0, travellers);
}

const circles = passengers();

function friend(booker: Person, place: number, CertTypeCode: Paper) {
  const one = circles.filter(({ AccountCode }) => AccountCode === booker.UserCode)[place]!;
  return {
    PassengerCode: one.PersonCode,
    PassengerName: one.FullName,
    CertTypeCode,
    CertNr: one.Credentials.find(({ ProofType }) => ProofType === CertTypeCode)?.Number,
    Birthday: one.BirthDay,
    Sex: one.Sex,
    ContactMobile: one.Contacts[0]?.Annt,
    PassengerTypeCode: one.PassengerAgeSection,
  };
}

const ABROAD = 9;

/** Advisers book for their customers, everybody else for himself and those who are with him. */
export function travellersOf(booker: Person, travel: DemoTravel) {
  const { friends = [], travellers = 1 } = travel;
  const paper = travel.products.some((one) => one.ProductCategoryID === ABROAD) ? 'PP' : 'ID';
  const company = booker.OUSubTypeCode === 'INCU' ? 'C5001' : booker.CompanyCode;
  const first = Number(booker.UserCode.slice(-2)) * 3;
  const party = company
    ? employeesOf(company, booker, travel, paper).map((one) => employee(one, paper))
    : [
        customer(booker, paper),
        ...Array.from({ length: travellers }, (_, index) => companion(first + index, paper)),
      ];
  return [...party.slice(0, travellers), ...friends.map((place) => friend(booker, place, paper))];
}
