/*
 * Translates a role number into the rights and departments that go with it. Roles are tied to
 * names of rights, and permissionOf turns these into entries with their numbers.
 */
import { departments } from './companies';

const ids = {
  Order_Self: 501,
  BookingFor_Custom: 502,
  BookingFor_Organization: 503,
  Employee_Add: 504,
  ProductBooking_DomesticAir: 505,
  ProductBooking_IntlAir: 506,
  Payment_Month: 507,
  Payment_Balance: 508,
};
/**
 * Ties the lists below to the keys of ids, so each right has a number.
 */
type Right = keyof typeof ids;

const flights: Right[] = ['ProductBooking_DomesticAir', 'ProductBooking_IntlAir'];
const bookers: Right[] = [...flights, 'Payment_Month', 'Payment_Balance', 'BookingFor_Custom'];
const approvers: Right[] = [...flights, 'Payment_Month', 'Order_Self'];

/** What the roles of `approvals.ts` let people do. */
const rights: Record<number, Right[]> = {
  20: [...bookers, 'Employee_Add'],
  21: ['ProductBooking_DomesticAir'],
  22: [...approvers, 'BookingFor_Organization'],
  23: approvers,
  24: [...flights, 'BookingFor_Custom'],
  30: [...bookers, 'Employee_Add'],
  31: ['ProductBooking_DomesticAir'],
  32: [...approvers, 'BookingFor_Organization', 'BookingFor_Custom'],
  33: approvers,
};

/**
 * Runs while the module loads, so departments added later don't reach customDepartments.
 */
const all = (company: string) =>
  departments.filter((one) => one.CompanyCode === company && !one.IsInvalid);

/** Whom "BookingFor_Custom" is about. Nobody has chosen a department for role 24 yet. */
const customDepartments: Record<number, string[]> = {
  20: all('C5001').map(({ DepartmentCode }) => DepartmentCode),
  30: all('C5002').map(({ DepartmentCode }) => DepartmentCode),
  32: ['D6102', 'D6103'],
};

/**
 * Role 32 gets D6102 and D6103, each with number 502. Role 24 has the right but no departments,
 * and an unknown role gets two empty lists.
 */
export const permissionOf = (role = 0) => ({
  DataAccessPermissions: (rights[role] ?? []).map((SysKey) => ({
    SysKey,
    ResourcePropertyID: ids[SysKey],
  })),
  AccessOUs: (customDepartments[role] ?? []).map((OUCode) => ({
    ResourcePropertyID: ids.BookingFor_Custom,
    OUCode,
  })),
});
