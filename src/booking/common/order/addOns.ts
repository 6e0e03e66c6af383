import type { Employee, Passenger } from '../travellers/travellers';

/** Insurance that was chosen for an order; prices are for one traveller and the whole trip. */
export interface InsuranceSelection {
  SubProductCategoryID: number;
  EffectiveStart: string;
  EffectiveEnd: string;
  PassengerIndex: 0;
  ProductCode: string;
  ProductName: string;
  InsuranceCompanyCode: string;
  InsuranceCompanyName?: string;
  InsurancePlanCode: string;
  InsurancePlanName: string;
  VendorInsurancePlanCode?: string;
  DayQty: number;
  AdultPrice: number;
  ChildPrice: number;
  /** What the agency pays; for children the same unless it is told. */
  VendorUnitPrice: number;
  VendorUnitChildPrice?: number;
  CurrencyID: 4;
  VendorCode: string;
  PassengersQty: number;
  GDSCode: string;
}

/** A visa that was chosen for an order. */
export interface VisaSelection {
  ProductCode: string;
  VisaType: string;
  VisaName: string;
  CountryCode: string;
  CostPrice: number;
  /** What a traveller pays; the name is spelt so. */
  UninPrice: number;
  CurrencyID: 4;
  EstimatedWorkday: number;
  ValidDay: number;
  StopMaxDay: number;
  OutCertDate: string;
  PassengersQty: number;
}

/** Somebody on one leg of the trip, counted from 0, and whether insurance was ticked for him. */
export type InsuredTraveller = (Employee | Passenger) & { checked: boolean; group: number };
