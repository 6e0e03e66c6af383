/*
 * Builds the accounts with which staff of client companies sign in. One is a fixed administrator;
 * the rest start from a map of account code to person code, which picks records out of a freshly
 * built employee list. The contacts of each record become its login, and accountFor copies the
 * remaining details and fills in what the record leaves open.
 */
import { day } from '../dates';
import { contactOf, employees, findEmployee, type Employee } from './employees';
import { clientAccount, type Person } from './people';

type Login = Pick<Person, 'Phone' | 'Email' | 'password'>;

/** Lets an employee sign in. */
export const accountFor = (employee: Employee, UserCode: string, login: Login) =>
  clientAccount({
    ...login,
    UserCode,
    PersonCode: employee.PersonCode,
    PersonName: employee.PersonName,
    UserName: login.Phone || login.Email,
    Sex: employee.Sex ?? 0,
    Birthday: employee.Birthday ?? '',
    FirstNameEN: employee.PersonFirstNameEN,
    LastNameEN: employee.PersonLastNameEN,
    CompanyCode: employee.CompanyCode,
    DepartmentCode: employee.DepartmentCode,
    RoleNr: String(employee.RoleID ?? ''),
    IMNr: UserCode,
    UserRegDate: day(0),
  });

/** Looks after the company's own settings and is no employee. */
const administrator = () =>
  clientAccount({
    UserCode: '500000',
    PersonCode: '600000',
    PersonName: '超级管理员',
    UserName: 'admin5001',
    password: 'demo1234',
    Phone: '13900000000',
    Email: 'admin@example.com',
    Sex: 1,
    Birthday: '',
    FirstNameEN: '',
    LastNameEN: '',
    CompanyCode: 'C5001',
    DepartmentCode: 'D5000',
    RoleNr: '',
    IMNr: '500000',
    UserRegDate: day(-300),
  });

/** Those with something unusual about them, who are worth signing in as. */
const unusual = { 500011: '610002', 500012: '610006', 500013: '610010' };

export function employeeAccounts(): Person[] {
  // Each call of employees() builds new records and draws new ids, so one list serves all the
  // lookups.
  const everybody = employees();
  const accounts = Object.entries(unusual).map(([UserCode, PersonCode]) => {
    const employee = findEmployee(everybody, PersonCode);
    const Phone = contactOf(employee, 'PHONE');
    const Email = contactOf(employee, 'EMAIL');
    // Without a telephone, contactOf gives an empty text, and accountFor then takes the mail
    // address as UserName.
    return accountFor(employee, UserCode, { Phone, Email, password: 'demo1234' });
  });
  return [administrator(), ...accounts];
}
