import { AccountInfo } from '../AccountInfo';
import { AppVersion } from './AppVersion';
import { ApproveInfo } from './ApproveInfo';
import { BusinessTrip } from './BusinessTrip';
import { CabinInfo } from './CabinInfo';
import { CertificateInfo } from './CertificateInfo';
import { CostInfo } from './CostInfo';
import { DeliveryInfo } from './DeliveryInfo';
import { DepartmentInfo } from './DepartmentInfo';
import { CityDestInfo, DestInfo } from './DestInfo';
import { EmployeeInfo } from './EmployeeInfo';
import { FlightInfo } from './FlightInfo';
import { IM } from './IM';
import { InvoiceInfo } from './InvoiceInfo';
import { Knowledge } from './Knowledge';
import { Log } from './Log';
import { NationalityInfo } from './NationalityInfo';
import { OrderInfo } from './OrderInfo';
import { PassengerInfo } from './PassengerInfo';
import { PaymentInfo } from './PaymentInfo';
import { PermissionInfo } from './PermissionInfo';
import { PolicyInfo } from './PolicyInfo';
import { ProductCategory } from './ProductCategory';
import { ProductInfo } from './ProductInfo';
import { ReasonInfo } from './ReasonInfo';
import { RoleInfo } from './RoleInfo';

/**
 * What the agency's servers can do, by business area. Screens and stores import the one that they need;
 * all together serve the developer's page, which calls each.
 */
export const services = {
  AccountInfo,
  AppVersion,
  ApproveInfo,
  BusinessTrip,
  CabinInfo,
  CertificateInfo,
  CostInfo,
  DeliveryInfo,
  DepartmentInfo,
  CityDestInfo,
  DestInfo,
  EmployeeInfo,
  FlightInfo,
  IM,
  InvoiceInfo,
  Knowledge,
  Log,
  NationalityInfo,
  OrderInfo,
  PassengerInfo,
  PaymentInfo,
  PermissionInfo,
  PolicyInfo,
  ProductCategory,
  ProductInfo,
  ReasonInfo,
  RoleInfo,
};
