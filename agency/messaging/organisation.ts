/*
 * Both exported functions begin with staff, so the unit counts and the search results are drawn
 * from the same people: those whose OUSubTypeCode is INCU.
 */
import type { Data } from '../data';
import { units } from '../data/colleagues';
import type { Person } from '../data/people';
import { finder } from '../data/search';
import { userOf } from './users';

interface Search {
  CompanyCode?: string;
  DepartmentCode?: string;
  TeamCode?: string;
  StaffName?: string;
}

const staff = ({ people }: Data) => people.filter(({ OUSubTypeCode }) => OUSubTypeCode === 'INCU');

/** The agency's companies and departments, with the number of people in each. */
export function organisation(data: Data) {
  const everybody = staff(data);
  return units.map((unit) => ({
    ...unit,
    ScopeTypeID: unit.ParentCode ? 'Department' : 'Company',
    Qty: everybody.filter((one) => [one.CompanyCode, one.DepartmentCode].includes(unit.Code))
      .length,
  }));
}

export function employees(
  data: Data,
  { CompanyCode, DepartmentCode, TeamCode, StaffName }: Search,
) {
  const isMeant = finder(StaffName);
  // A code that is missing or empty sets no limit; the codes that are given must all match, and
  // the name search as well.
  const fits = (one: Person) =>
    (!CompanyCode || one.CompanyCode === CompanyCode) &&
    (!DepartmentCode || one.DepartmentCode === DepartmentCode) &&
    (!TeamCode || one.TeamCode === TeamCode) &&
    isMeant(`${one.PersonName}\n${userOf(one).Pinyin}`);
  return staff(data)
    .filter(fits)
    .map((one) => ({ ...userOf(one), UserLogo: one.UserLogo, TeamName: one.TeamName }));
}
