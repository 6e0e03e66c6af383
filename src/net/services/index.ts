import { AccountInfo } from '../AccountInfo';
import { ApproveInfo } from './ApproveInfo';
import { CabinInfo } from './CabinInfo';
import { CertificateInfo } from './CertificateInfo';
import { CostInfo } from './CostInfo';
import { DepartmentInfo } from './DepartmentInfo';
import { EmployeeInfo } from './EmployeeInfo';
import { Log } from './Log';
import { PassengerInfo } from './PassengerInfo';
import { PolicyInfo } from './PolicyInfo';
import { ProductInfo } from './ProductInfo';
import { ReasonInfo } from './ReasonInfo';
import { RoleInfo } from './RoleInfo';

/** What the agency's servers can do, by business area. Screens and stores ask them only here. */
export const services = {
  AccountInfo,
  ApproveInfo,
  CabinInfo,
  CertificateInfo,
  CostInfo,
  DepartmentInfo,
  EmployeeInfo,
  Log,
  PassengerInfo,
  PolicyInfo,
  ProductInfo,
  ReasonInfo,
  RoleInfo,
};
