/*
 * Joins the company and person methods into one table and adds two that work on accounts directly,
 * one to test a telephone number and one to change a profile.
 */
import { findPerson } from '../data/people';
import { date, oneOf, optional, text } from '../fields';
import { rest, type Methods } from '../method';
import { companyMethods } from './Biz3.company';
import { personMethods } from './Biz3.person';

export const Biz3: Methods = {
  ...companyMethods,
  ...personMethods,

  /** `Flag` 0: no account has this number. */
  CheckAccountPhone: rest({ Phone: text }, ({ Phone }, { data }) => ({
    Flag: data.people.some((person) => person.Phone === Phone) ? 1 : 0,
  })),

  AccountUpdate: rest(
    {
      AccountNo: text,
      PetName: optional(text),
      Email: optional(text),
      Birthday: optional(date),
      Sex: optional(oneOf(0, 1)),
    },
    ({ AccountNo, ...changes }, { data }) => {
      const person = findPerson(data.people, AccountNo);
      // Only fields that were given may reach Object.assign, as an undefined one would wipe the
      // stored value. A Sex of 0 still gets through.
      const given = Object.entries(changes).filter(([, value]) => value !== undefined);
      Object.assign(person, Object.fromEntries(given));
      return { AccountNo };
    },
  ),
};
